/*
 * Sets up a DynamicLighting with two cameras in the hall and reads the shade it draws, pixel by
 * pixel. Put loads each part as an object of its own and hands back the behaviour, so that the
 * parts can be wired together.
 */
using System.Numerics;
using SkiaSharp;

namespace Lantern.Tests;

public sealed class LightingTests
{
    [Fact]
    public void A_second_camera_turns_the_light_beside_the_room_into_a_shade_that_follows_the_player()
    {
        using var guest = new Robot(Device.Mouse);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        var (eye, player) = (Camera.Main!, GameManager.Instance.Logic.PlayerCharacter!.Object);
        var shade = Put(new SpriteRenderer());
        var light = Put(new SpriteRenderer()).Object;
        Put(
            new DynamicLighting
            {
                Camera2D = eye,
                Camera3D = Put(new Camera { Depth = -1 }),
                Light = light,
                ShadeSprite = shade,
                LightOffset = default,
            }
        );
        // Both places are measured from the eye, which should not move along with the player.
        eye.Get<RoomCamera>()!.Enabled = false;

        foreach (var (x, lit, dark) in new[] { (-5, 35, 125), (5, 125, 35) })
        {
            player.Position = new Vector3(eye.Object.Position.X + x, eye.Object.Position.Y, 0);
            guest.Rest(.1f);
            using var picture = SKBitmap.FromImage(shade.Sprite!.Image);
            // Low alpha is light, high alpha is shade. With the player 5 to the left, pixel 35 is
            // clear and 125 dark; to the right they change places.
            Assert.InRange(picture.GetPixel(lit, 45).Alpha, 0, 20);
            Assert.InRange(picture.GetPixel(dark, 45).Alpha, 200, 240);
        }
        // The second camera must not become the main one.
        Assert.Same(eye, Camera.Main);
    }

    static T Put<T>(T behaviour)
        where T : Behaviour
    {
        var thing = new SceneObject(typeof(T).Name);
        thing.Add(behaviour);
        World.Current.Load(thing);
        return behaviour;
    }
}

/*
 * Checks effects that depend on where the player's character stands or which way he faces: his
 * shadow, his mirror image and the panning of a sound. Each test starts midway in a real room,
 * moves or turns him through the robot or his animator, and compares what the renderers or audio
 * source then hold.
 */
using System.Numerics;

namespace Lantern.Tests;

/// <summary>Shadows, reflections and what is heard where, in the rooms that have them.</summary>
public sealed class ShadowAndMirrorTests : IDisposable
{
    readonly Robot player = new(Device.Mouse);

    static SceneObject Doctor => GameManager.Instance.Logic.PlayerCharacter!.Object;

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("DOOR_ESCAPETHEROOM_ESCAPETHEROOMNIGHTMARE", -1)]
    [InlineData("INT_FURNITURE", 1)]
    public void The_shadow_falls_from_his_feet_away_from_the_lamp(string place, int side)
    {
        player.BeginMidway("ep5_escapeTheRoom");
        player.WalkTo(place);
        var sheet = World.Current.Find<CharacterShadow>()!.Object.GetBelow<MeshRenderer>()!;
        // Subtracting his position makes him the origin, so the lengths and signs below are
        // measured from him.
        Vector3[] corners = [.. sheet.Mesh.Vertices.Select(corner => sheet.Object.PointToWorld(corner) - Doctor.Position)];
        // Corners 0 and 2 form the near edge, 1 and 3 the far one. With side -1 the far edge must
        // lie beyond -1 in x, with side 1 beyond 1. The point .156 of the way along has to fall
        // within .1 of him, so the sheet starts slightly behind his position.
        var (near, far) = ((corners[0] + corners[2]) / 2, (corners[1] + corners[3]) / 2);
        Assert.True(far.X * side > 1 && far.Y < 0, $"it ends at {far}");
        Assert.InRange(Vector3.Lerp(near, far, .156f).Length(), 0, .1f);
        Assert.Same(Doctor.Get<SpriteRenderer>()!.Sprite, sheet.Material.Texture);
    }

    [Fact]
    public void The_mirror_shows_the_face_of_who_turns_his_back()
    {
        player.BeginMidway("ep6_bathroom");
        var (his, reflection) = (Doctor.Get<SpriteRenderer>()!, World.Current.Find<MirrorCharacterOldLady>()!.thisSpriteRenderer!);
        var seen = new Dictionary<float, (Sprite? His, Sprite? Its)>();
        foreach (var away in new float[] { 1, -1 })
        {
            Doctor.Get<Animator>()!.SetFloat("y", away);
            player.Rest(.1f);
            seen[away] = (his.Sprite, reflection.Sprite);
        }
        Assert.NotSame(seen[1].His, seen[-1].His);
        // Turning round must swap the pair: what he shows at 1 the mirror shows at -1, and the
        // reverse. The check before it rules out an empty success with one sprite for both.
        Assert.Equal(seen[1], (seen[-1].Its, seen[-1].His));
        // The reflection must not bring a second player controller into the room.
        Assert.Single(World.Current.FindAll<CharacterPlayerController>());
    }

    [Fact]
    public void The_library_is_heard_from_where_he_stands()
    {
        player.BeginMidway("ep6_library");
        var birds = World.Current.Find<ep6_room_Library_Component>()!.Birds!.Get<AudioSource>()!;
        // Taken before he walks, since the source's pan is expected to change with his position.
        var far = birds.Pan;
        player.WalkTo("DOOR_LIBRARY_BIRDSROOM");
        Assert.True(far > .9f && MathF.Abs(birds.Pan) < .3f, $"from {far} to {birds.Pan}");
    }
}

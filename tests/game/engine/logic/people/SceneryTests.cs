using System.Numerics;

namespace Lantern.Tests;

/// <summary>The small behaviours of scenes, each by itself.</summary>
public sealed class SceneryTests
{
    public SceneryTests()
    {
        TestWorld.Clear();
        GameBootstrap.Open(new Machine());
    }

    [Fact]
    public void A_thing_that_runs_past_jumps_back_by_its_length()
    {
        var strip = new SceneObject("strip");
        var picture = strip.Add(new SpriteRenderer { Sprite = new(new Cut().Box(-540, 0, 1080, 10)) });
        strip.Add(new ScrollController { sprite = picture, speed = 2 });
        World.Current.Load(strip);
        World.Current.Run(4.9f);
        Assert.InRange(strip.Position.X, -9.9f, -9.7f);
        World.Current.Run(.2f);
        Assert.InRange(strip.Position.X, -.3f, 0);
    }

    [Theory]
    [InlineData(0, 10, 2.5f, .25f)]
    [InlineData(10, 0, 7.5f, .25f)]
    [InlineData(10, 0, -3, 1)]
    [InlineData(10, 0, 12, 0)]
    [InlineData(4, 4, 4, 0)]
    public void How_far_something_has_come(float a, float b, float at, float part)
    {
        SceneObject[] points = [Put(a, 0), Put(b, 0), Put(at, 3)];
        var gauge = new PositionInterpolator
        {
            PointA = points[0],
            PointB = points[1],
            TrackedObject = points[2],
        };
        Put(0, 0).Add(gauge);
        World.Current.Frame();
        Assert.Equal(part, gauge.HValue, 5);
    }

    [Fact]
    public void A_hint_shows_while_the_pointer_moves_and_can_then_be_touched()
    {
        var hint = new SceneObject("hint");
        var picture = hint.Add(new SpriteRenderer());
        var spot = hint.Add(new BoxCollider());
        hint.Add(new ShowOnMouseMoving());
        World.Current.Load(hint);
        Assert.Equal((0, false), (picture.Color.A, spot.Enabled));
        World.Current.Devices.Mouse.MoveTo(30, 30);
        World.Current.Run(.7f);
        Assert.False(spot.Enabled);
        World.Current.Run(3);
        Assert.Equal((1, true), (picture.Color.A, spot.Enabled));
        World.Current.Run(2);
        Assert.Equal((0, false), (picture.Color.A, spot.Enabled));
    }

    /// <summary>The view never leaves the room, and follows only when it is worth while.</summary>
    [Fact]
    public void The_camera_goes_after_its_target_as_far_as_the_room_goes()
    {
        var room = Put(0, 0);
        room.Add(new BoxCollider { Size = new(40, 10) });
        var target = Put(0, 0);
        var eye = new SceneObject("eye");
        var camera = eye.Add(new RoomCamera { ScrollXAxis = true, BoundObject = room });
        World.Current.Load(eye);
        Assert.Equal(3000, eye.Position.X);
        World.Current.Run(.1f);
        Assert.Equal(0, eye.Position.X);

        camera.SetTarget(target, immediate: true);
        target.Position = new(1.2f, 0, 0);
        World.Current.Run(1);
        Assert.Equal(new(0, 0, -2), eye.Position);
        target.Position = new(4, 0, 0);
        World.Current.Run(4);
        Assert.InRange(eye.Position.X, 3.2f, 4);
        target.Position = new(19, 0, 0);
        World.Current.Run(9);
        Assert.Equal(20 - 5 * 16 / 9f, eye.Position.X, 3);
    }

    [Theory]
    [InlineData(1024, 768, 0, .125f, 1, .75f)]
    [InlineData(2560, 1080, .125f, 0, .75f, 1)]
    public void The_picture_keeps_its_shape(int width, int height, float x, float y, float partX, float partY)
    {
        (World.Current.Display.Width, World.Current.Display.Height) = (width, height);
        var eye = new SceneObject("eye");
        eye.Add(new RoomCamera());
        World.Current.Load(eye);
        World.Current.Frame();
        var viewport = eye.Get<Camera>()!.Viewport;
        Assert.Equal(
            (x, y, partX, partY),
            (MathF.Round(viewport.X, 3), MathF.Round(viewport.Y, 3), MathF.Round(viewport.Width, 3), MathF.Round(viewport.Height, 3))
        );
    }

    [Fact]
    public void A_camera_that_looks_ahead_lets_go_of_who_turns_back()
    {
        var target = Put(0, 0);
        var eye = new SceneObject("eye");
        eye.Add(new Camera());
        var camera = eye.Add(new FollowForwardCamera { fixedMovement = true, target = target });
        World.Current.Load(eye);
        World.Current.Frame();
        target.Position = new(2, 0, 0);
        World.Current.Frame();
        target.Position = new(1, 0, 0);
        World.Current.Frame();
        Assert.Equal(2, eye.Position.X);
        camera.SetTarget(target, reorientate: true);
        target.Position = new(-3, 0, 0);
        World.Current.Frame();
        Assert.Equal(-3, eye.Position.X);
    }

    [Fact]
    public void A_small_creature_stays_in_its_circle()
    {
        var home = Put(10, 0);
        var range = home.Add(new CircleCollider { Radius = 2 });
        var zividu = new SceneObject("zividu") { Position = new(13, 0, 0) };
        var legs = zividu.Add(new ZividuMovement { range = range });
        zividu.Add(new ZividuWanderBehavior { locomotion = legs, frequencySeconds = .5f });
        World.Current.Load(zividu);
        Assert.Equal(11.98f, zividu.Position.X, 3);

        legs.SetDestination(new(20, 0, 0));
        World.Current.Run(.4f);
        Assert.InRange(zividu.Position.X, 11.9f, 12);
        var least = 12f;
        for (var frame = 0; frame < 3600; frame++)
        {
            World.Current.Frame();
            Assert.InRange(Vector3.Distance(zividu.Position, home.Position), 0, 2.001f);
            least = MathF.Min(least, zividu.Position.X);
        }
        Assert.InRange(least, 8, 11);
        Assert.Empty(TestWorld.Errors);
    }

    static SceneObject Put(float x, float y)
    {
        var thing = new SceneObject("thing") { Position = new(x, y, 0) };
        World.Current.Load(thing);
        return thing;
    }
}

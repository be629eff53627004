using System.Numerics;

namespace Lantern.Tests;

/// <summary>On a floor of ten by four units, with a cupboard in its middle that leaves a way along the upper wall.</summary>
public sealed class WalkTests
{
    readonly List<bool> ended = [];
    readonly PathAgent agent;
    readonly SceneObject cupboard;

    public WalkTests()
    {
        TestWorld.Clear();
        var floor = new SceneObject("floor");
        floor.Add(
            new WalkMap
            {
                Floor =
                [
                    [new(-5, -2), new(5, -2), new(5, 2), new(-5, 2)],
                ],
            }
        );
        cupboard = new SceneObject("cupboard");
        cupboard.Add(new PathObstacle { Points = [new(-1, -3), new(1, -3), new(1, 1), new(-1, 1)] });
        var guest = new SceneObject("guest") { Position = new(-4, -1, 7) };
        agent = guest.Add(new PathAgent { Speed = 5 });
        World.Current.Load(floor, cupboard, guest);
    }

    Vector2 Place => new(agent.Object.Position.X, agent.Object.Position.Y);

    [Fact]
    public void A_walk_goes_round_what_stands_there_and_is_reported_once()
    {
        Go(4, -1);
        var highest = 0f;
        for (var frame = 0; frame < 200; frame++)
        {
            World.Current.Frame();
            highest = MathF.Max(highest, Place.Y);
            Assert.False(MathF.Abs(Place.X) < .99f && Place.Y < .99f, $"{Place} is in the cupboard");
        }
        Assert.InRange(highest, 1, 1.1f);
        Assert.Equal([true], ended);
        Assert.Equal(new Vector3(4, -1, 7), agent.Object.Position);

        Go(4, -1);
        Assert.Equal([true, true], ended);
    }

    [Fact]
    public void Only_the_last_of_several_walks_is_reported()
    {
        Go(4, -1);
        World.Current.Run(.2f);
        Go(-4, 1);
        Assert.Empty(ended);
        agent.Abort();
        Assert.Equal([false], ended);
        agent.Abort();
        World.Current.Run(3);
        Assert.Equal([false], ended);
    }

    /// <summary>He gets as near as he can: in the wall, in the cupboard, and behind it when it shuts off the other half.</summary>
    [Theory]
    [InlineData(-4, 9, -4, 2, false)]
    [InlineData(-.8f, 0, -1, 0, false)]
    [InlineData(4, -1, -1, -1, true)]
    public void Who_cannot_get_there_gets_near(float x, float y, float nearX, float nearY, bool shutsOff)
    {
        if (shutsOff)
            cupboard.Get<PathObstacle>()!.Points = [new(-1, -3), new(1, -3), new(1, 3), new(-1, 3)];
        Go(x, y);
        World.Current.Run(3);
        Assert.Equal([true], ended);
        Assert.InRange(Vector2.Distance(Place, new(nearX, nearY)), 0, .05f);
    }

    [Fact]
    public void The_way_opens_and_shuts_while_he_walks()
    {
        cupboard.Get<PathObstacle>()!.Enabled = false;
        Go(4, -1);
        Assert.Equal(new(4, -1), agent.NextPoint);
        World.Current.Run(.2f);
        cupboard.Get<PathObstacle>()!.Enabled = true;
        World.Current.Frame();
        Assert.NotEqual(new(4, -1), agent.NextPoint);
        World.Current.DestroyNow(cupboard);
        World.Current.Frame();
        Assert.Equal(new(4, -1), agent.NextPoint);
    }

    [Fact]
    public void Who_stands_off_the_floor_steps_onto_it_first()
    {
        agent.Object.Position = new(-4, 3, 0);
        Go(-2, 0);
        Assert.InRange(Vector2.Distance(agent.NextPoint, new(-4, 2)), 0, .05f);
    }

    [Fact]
    public void Without_a_floor_or_legs_nothing_is_ever_reported()
    {
        agent.Enabled = false;
        Assert.False(Go(4, -1));
        agent.Enabled = true;
        Assert.True(Go(4, -1));
        agent.Enabled = false;
        World.Current.Run(3);
        Assert.Equal(new(-4, -1), Place);
        World.Current.DestroyNow(World.Current.Find("floor"));
        agent.Enabled = true;
        Assert.False(Go(4, -1));
        Assert.Empty(ended);
        Assert.Equal(2, TestWorld.Errors.Count);
    }

    bool Go(float x, float y) => agent.SetDestination(new(x, y), ended.Add);
}

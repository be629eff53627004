using static Lantern.Graphs.Act_PlayCharacterAnimation;

namespace Lantern.Tests;

/// <summary>People, in the small house.</summary>
public sealed class CharacterNodeTests : IDisposable
{
    readonly Robot guest = new(Hands.Mouse);
    readonly List<string> heard = [];

    public CharacterNodeTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        Theatre.Errors.Clear();
    }

    static SceneObject Player => GameManager.Instance.Logic.PlayerCharacter!.Object;

    static SceneObject Clock => World.Current.Find("INT_CLOCK")!;

    public void Dispose() => guest.Dispose();

    /// <summary>What follows at once comes before what waits for the spawn, and both within one frame.</summary>
    [Fact]
    public void Somebody_new_stands_at_the_end_of_the_frame()
    {
        var node = new Act_SpawnCharacter();
        node.AfterSpawn += (_, _) => heard.Add("stands");
        node.In("porter", Clock, out var porter);
        heard.Add(porter?.Name ?? "nobody");
        World.Current.Frame();
        Assert.Equal(["porter(Clone)", "stands"], heard);
    }

    [Theory]
    [InlineData("", "stopped")]
    [InlineData("Guest", "stopped")]
    [InlineData("Nobody", "")]
    public void A_walk_that_is_stopped_has_ended(string name, string ends)
    {
        var walk = new Act_MoveCharacter();
        walk.Reached += (_, _) => heard.Add("stopped");
        walk.In("", null, Clock);
        World.Current.Run(.2f);
        new Act_AbortMovement().In(null, name);
        Assert.Equal(ends, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(CharacterOrientation.UpLeft, -1, 1)]
    [InlineData(CharacterOrientation.NormalRight, 1, -1)]
    public void Somebody_unknown_is_complained_about_and_the_player_is_moved(CharacterOrientation facing, float x, float y)
    {
        guest.Dispose();
        new Act_TeleportCharacter().In(null, "Nobody", Clock, facing, reorientate: true);
        var animator = Player.Get<Animator>()!;
        Assert.Equal((Clock.Position, x, y), (Player.Position, animator.GetFloat("x"), animator.GetFloat("y")));
        Assert.Equal(["Character Not Found"], Theatre.Errors);
    }

    [Fact]
    public void Without_a_player_nobody_falls_back_to_him()
    {
        new Act_SetNullPlayer().In();
        new Act_GetPlayerCharacter().In(out var player);
        Assert.Null(player);
        new Act_SetPlayerCharacter().In("Guest", Clock);
        new Act_GetPlayerCharacter().In(out player);
        Assert.NotNull(player);
    }

    /// <summary>There is always one of the two to be seen: the figure at once, the player for a frame more.</summary>
    [Fact]
    public void The_player_climbs_as_a_drawn_figure()
    {
        var hand = Theatre.Load(new Stagehand_Component()).ExposedVariables;
        var ladder = new AnimatorController().Add("Off", new("Off", 1)).Add("Up", new("Up", 1));
        var figure = Props.Place("GFX_CLIMBER", new SpriteRenderer(), new ObjectDeactivable { EnabledAtStartup = false }, new Animator { Controller = ladder });
        figure.Position = Clock.Position;

        _ = hand.Climb("GFX_CLIMBER", "Up", heard);
        Assert.Equal((true, true), (IsSeen(figure), IsSeen(Player)));
        World.Current.Frame();
        World.Current.Frame();
        Assert.Equal((true, false), (IsSeen(figure), IsSeen(Player)));
        World.Current.Run(1.5f);
        Assert.Equal((false, true, Clock.Position), (IsSeen(figure), IsSeen(Player), Player.Position));
        Assert.Equal(["climbed"], heard);
    }

    /// <summary>One a frame, the first at once; the answer comes after the last.</summary>
    [Fact]
    public void What_was_taken_is_not_there_again()
    {
        var hand = Theatre.Load(new Stagehand_Component()).ExposedVariables;
        var cups = new[] { "CUP_1", "CUP_2", "CUP_3" }.Select(name => Props.Place(name, new SpriteRenderer())).ToArray();
        GameManager.Instance.Flags.SetFlagBool("CUP_2_TAKEN", true);
        _ = hand.HideAllTaken(["CUP_1", "CUP_2", "CUP_3"], heard);
        Assert.True(IsSeen(cups[1]));
        World.Current.Run(2 / 60f);
        Assert.Equal([true, false, true], cups.Select(IsSeen));
        Assert.Empty(heard);
        World.Current.Frame();
        Assert.Equal(["hidden"], heard);
    }

    static bool IsSeen(SceneObject thing) => thing.Get<SpriteRenderer>()!.Enabled;
}

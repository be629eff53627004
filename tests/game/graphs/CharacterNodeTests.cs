/*
 * Checks the nodes that spawn, move, turn, animate, replace and remove characters, in a small
 * house where the guest is the player and a porter stands by. Tests call a node and read the
 * outcome from the character itself or from Heard, the list into which the ends of nodes are
 * written. Many cases turn on whom a name means: an empty or unknown one often falls back to the
 * player, but not for every node.
 */
using static Lantern.Graphs.Act_PlayCharacterAnimation;

namespace Lantern.Tests;

/// <summary>People, in the small house.</summary>
public sealed class CharacterNodeTests : NodeTestBase
{
    /// <summary>What follows at once comes before what waits for the spawn, and both within one frame.</summary>
    [Fact]
    public void Somebody_new_stands_at_the_end_of_the_frame()
    {
        var node = new Act_SpawnCharacter();
        node.AfterSpawn += (_, _) => Heard.Add("stands");
        // The new character is handed out within the call, so its name is heard first; AfterSpawn
        // follows with the frame.
        node.In("porter", Clock, out var porter);
        Heard.Add(porter?.Name ?? "nobody");
        World.Current.Frame();
        Assert.Equal(["porter(Clone)", "stands"], Heard);
    }

    [Theory]
    [InlineData("", "stopped")]
    [InlineData("Guest", "stopped")]
    [InlineData("Nobody", "")]
    public void A_walk_that_is_stopped_has_ended(string name, string ends)
    {
        var walk = new Act_MoveCharacter();
        walk.Reached += (_, _) => Heard.Add("stopped");
        walk.In("", null, Clock);
        // Too short to reach the clock: for "Nobody" the walk goes on and no end is heard. An
        // empty name and the player's own both stop it.
        World.Current.Run(.2f);
        new Act_AbortMovement().In(null, name);
        Assert.Equal(ends, string.Join(' ', Heard));
    }

    [Fact]
    public void A_walk_that_cannot_begin_has_ended()
    {
        Player.Get<PathAgent>()!.Enabled = false;
        var walk = new Act_MoveCharacter();
        walk.Reached += (_, _) => Heard.Add("stopped");
        walk.In("", null, Clock);
        // No frame has run, so the end came within the call.
        Assert.Equal(["stopped"], Heard);
    }

    [Theory]
    [InlineData(CharacterOrientation.UpLeft, -1, 1)]
    [InlineData(CharacterOrientation.NormalRight, 1, -1)]
    public void Somebody_unknown_is_complained_about_and_the_player_is_moved(CharacterOrientation facing, float x, float y)
    {
        new Act_TeleportCharacter().In(null, "Nobody", Clock, facing, reorientate: true);
        var animator = Player.Get<Animator>()!;
        // UpLeft stands for (-1, 1) and NormalRight for (1, -1), so the vertical value is negative
        // for a figure that faces the viewer's side.
        Assert.Equal((Clock.Position, x, y), (Player.Position, animator.GetFloat("x"), animator.GetFloat("y")));
        Assert.Equal(["Character Not Found"], TestWorld.Errors);
    }

    [Fact]
    public void Without_a_player_nobody_falls_back_to_him()
    {
        new Act_SetNullPlayer().In();
        new Act_GetPlayerCharacter().In(out var player);
        Assert.Null(player);
        // The name alone has to find the guest here, since there is no player to fall back to.
        new Act_SetPlayerCharacter().In("Guest", Clock);
        new Act_GetPlayerCharacter().In(out player);
        Assert.NotNull(player);
    }

    /// <summary>There is always one of the two to be seen: the figure at once, the player for a frame more.</summary>
    [Fact]
    public void The_player_climbs_as_a_drawn_figure()
    {
        var ladder = new AnimatorController().Add("Off", new("Off", 1)).Add("Up", new("Up", 1));
        var figure = NodeFixtures.Place(
            "GFX_CLIMBER",
            new SpriteRenderer(),
            new ObjectDeactivable { EnabledAtStartup = false },
            new Animator { Controller = ladder }
        );
        figure.Position = Clock.Position;

        _ = Hand.Climb("GFX_CLIMBER", "Up", Heard);
        Assert.Equal((true, true), (IsSeen(figure), IsSeen(Player)));
        World.Current.Frame();
        World.Current.Frame();
        Assert.Equal((true, false), (IsSeen(figure), IsSeen(Player)));
        World.Current.Run(1.5f);
        // The clip lasts one second, so after 1.5 it is over: the figure is hidden again and the
        // player stands where the figure was placed.
        Assert.Equal((false, true, Clock.Position), (IsSeen(figure), IsSeen(Player), Player.Position));
        Assert.Equal(["climbed"], Heard);
    }

    /// <summary>One a frame, the first at once; the answer comes after the last.</summary>
    [Fact]
    public void What_was_taken_is_not_there_again()
    {
        var cups = new[] { "CUP_1", "CUP_2", "CUP_3" }.Select(name => NodeFixtures.Place(name, new SpriteRenderer())).ToArray();
        // What is taken is told by a flag made of the object's name and "_TAKEN".
        GameManager.Instance.Flags.SetFlagBool("CUP_2_TAKEN", true);
        _ = Hand.HideAllTaken(["CUP_1", "CUP_2", "CUP_3"], Heard);
        // The call itself deals with the first cup alone, so the second is still seen.
        Assert.True(IsSeen(cups[1]));
        // Two frames at 60 a second bring the second and third cups; the answer needs one frame
        // more.
        World.Current.Run(2 / 60f);
        Assert.Equal([true, false, true], cups.Select(IsSeen));
        Assert.Empty(Heard);
        World.Current.Frame();
        Assert.Equal(["hidden"], Heard);
    }

    [Theory]
    [InlineData("", "Guest")]
    [InlineData("Nobody", "Guest")]
    [InlineData("Porter", "Porter")]
    public void Whoever_is_not_found_is_turned_as_the_player(string name, string turned)
    {
        new Act_CharacterLookAtDirection().In(name, null, Act_CharacterLookAtDirection.LookAtDirections.UpRight);
        // UpRight makes y positive, so this lists whoever was turned, and a second person turned
        // by mistake would show.
        Assert.Equal([turned], new[] { "Guest", "Porter" }.Where(one => Game.Characters.Find(one)!.Get<Animator>()!.GetFloat("y") > 0));
    }

    [Fact]
    public void Every_common_movement_comes_to_its_end()
    {
        var node = Hand.Take(new Act_PlayCharacterAnimation());
        node.AnimationFinished += Hear("end");
        foreach (var action in Enum.GetValues<AnimationActionStates>())
        {
            // Cleared before the call, as a movement that ended within it would otherwise lose its
            // end and the wait would not be met.
            Heard.Clear();
            node.In("", null, action, default, backToIdle: true, 0);
            TestWorld.Run(() => Heard.Count == 1);
        }
    }

    [Fact]
    public void A_player_who_is_destroyed_is_nobody()
    {
        new Act_DestroyCharacter().In("Guest");
        // The destruction gets a frame to take effect before the player is asked for.
        World.Current.Frame();
        new Act_GetPlayerCharacter().In(out var player);
        Assert.Null(player);
    }
}

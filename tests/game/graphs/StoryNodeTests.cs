/*
 * Runs the nodes that change rooms, save and load the game, begin episodes and grant achievements,
 * and reads the result back through other nodes where there is one. Begun starts a node and
 * Outputs gives the names of what it fired, which the tests compare as text. Guest and
 * World.Current move time on where a change takes a while.
 */
using static Lantern.AchievementsManager.AchievementIds;
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

/// <summary>Rooms, saved games, episodes and achievements.</summary>
public sealed class StoryNodeTests : NodeTestBase
{
    /// <summary>Each once, and in between the names of the rooms on both sides are known.</summary>
    [Fact]
    public void The_steps_of_a_room_are_heard()
    {
        var steps = World.Current.Find<Node_RoomEvents>()!;
        // The room is already awake when this is added, so hearing it would mean that the event
        // came a second time.
        steps.OnAwake += (_, _) => Heard.Add("awake again");
        steps.OnExit += (_, _) => Heard.Add("exit");
        new Act_CutsceneStart().In();
        new Act_LoadRoom().In("house_pantry", fadeOut: true);
        // Asked between LoadRoom and the arrival, while the old room is fading out: the next room
        // is known by now. After the arrival its name is empty again.
        Assert.Equal("Equal", Outputs(Begun<Node_CondNextRoom>(node => node.In("house_pantry"))));
        Guest.Enter("house_pantry");
        new Act_GetPreviousRoom().In(out var previous);
        new Act_getCurrentRoom().In(out var current);
        new Act_getNextRoom().In(out var next);
        Assert.Equal(["exit", "house_hall", "house_pantry", ""], [.. Heard, previous, current, next]);
    }

    [Fact]
    public void A_game_is_saved_read_again_and_cleared()
    {
        new Act_FlagStringSet().In("WEATHER", "rain");
        new Act_Savegame().In();
        // Changes the flag after saving, so that "rain" can come back only from the saved game.
        new Act_FlagStringSet().In("WEATHER", "fog");
        new Act_LoadSavegame().In();
        new Act_FlagStringGet().In("WEATHER", out var weather);
        Assert.Equal(("rain", "Yes"), (weather, Outputs(Begun<Act_HasSavegameEpisode>(node => node.In("house")))));
        new Act_ClearSavegame().In();
        Assert.Equal("No", Outputs(Begun<Act_HasSavegame>(node => node.In())));
    }

    /// <summary>The room that asks is gone before the other begins.</summary>
    [Fact]
    public void Another_episode_begins_in_the_dark()
    {
        new Act_FlagBoolSet().In("TRUNK_OPEN", true);
        new Act_EpisodeNewGame().In("ep1");
        World.Current.Run(.9f);
        // At .9 seconds the old episode is still the current one, as the fade has to finish first.
        Assert.Equal("HOUSE", Game.CurrentEpisodePrefix);
        TestWorld.Run(() => World.Current.ActiveScene.StartsWith("ep1_"));
        Assert.False(Game.Flags.Exists("TRUNK_OPEN"));
    }

    [Fact]
    public void An_achievement_is_granted_when_told_and_not_for_being_checked()
    {
        new Act_AchCheck().In(ACHIEVEMENT_05);
        new Act_AchGrant().In(ACHIEVEMENT_03);
        // Achievement 05 was merely checked and must still answer "No", while 03 was granted.
        Assert.Equal(["Yes", "No"], new[] { ACHIEVEMENT_03, ACHIEVEMENT_05 }.Select(id => Outputs(Begun<Act_AchIsGranted>(node => node.In(id)))));
    }

    [Fact]
    public void Without_a_host_page_no_translation_comes()
    {
        new Act_InvokeLocUrl().In();
        new Act_DebugTestLocUrl().In();
        Guest.Rest(1);
        // After a second without an answer the node must still report that no translation was
        // processed.
        Assert.Equal("No", Outputs(Begun<Act_CustomLocProcessed>(node => node.In())));
    }
}

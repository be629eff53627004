/*
 * Drives the hub through whole room changes in a small world of test rooms and checks which room
 * is current, what is saved and what survives. The constructor starts a temporary save folder and
 * then builds four rooms: a plain one, one whose graph has to be answered by hand, one that is not
 * persistent, and the start room of a second episode. Tests ask the hub for a room, let frames run
 * until the room reaches a state, and compare the names the hub holds. Hub and Room are looked up
 * anew at each use, because the current room changes under a test.
 */
namespace Lantern.Tests;

/// <summary>From room to room, and from episode to episode.</summary>
public sealed class RoomTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    public RoomTests()
    {
        lodging.Start();
        PlainRoom.Build("ep9_hall");
        PlainRoom.Build("ep9_slow", waits: true);
        PlainRoom.Build("ep9_dream", persistent: false);
        PlainRoom.Build("ep10_startoptions");
    }

    /// <summary>
    /// Read through the instance at each use, so a test that opens a second world or switches
    /// episode does not hold on to the old hub.
    /// </summary>
    static GameManager Hub => GameManager.Instance;
    static Room Room => Hub.CurrentRoom!;

    public void Dispose() => lodging.Dispose();

    [Fact]
    public void The_first_room_starts_the_game_and_waits_for_it()
    {
        // The world made by the constructor is cleared and a new one opened, so the hub has not
        // been initialised when the scene loads. The hall is therefore built once more before it
        // is loaded.
        TestWorld.Clear();
        GameBootstrap.Open(new Machine());
        PlainRoom.Build("ep9_hall");
        World.Current.LoadScene("EP9_HALL");
        World.Current.Frame();
        // After one frame the room is already current, under its lower-case name although the
        // scene was asked for in capitals, but it has to wait until the hub is ready.
        Assert.Equal((false, "ep9_hall", Room.RoomStates.WAITING_INIT), (Hub.Ready, Hub.CurrentRoomName, Room.CurrState));
        Assert.NotNull(Hub.Characters);
        TestWorld.Run(() => Room.CurrState == Room.RoomStates.PLAYING);
        // Playing begins while the cover is still opening, so PLAYING alone does not mean that the
        // fade is over.
        Assert.True(Hub.WaitingForFinishFade);
        TestWorld.Run(() => !Hub.WaitingForFinishFade);
    }

    [Fact]
    public void A_room_goes_on_only_when_its_graph_answers_the_step_it_is_in()
    {
        EnterSlowRoom();
        // Both answers come in the awake step and belong to other steps, so they must change
        // nothing. If they were remembered, the room would run on as soon as the awake step is
        // answered.
        Room.GraphStartDone();
        Room.GraphExitDone();
        Assert.Equal(Room.RoomStates.GRAPH_AWAKE, Room.CurrState);
        Room.GraphAwakeDone();
        Assert.Equal(["awake", "start"], Room.Get<PlainRoom>()!.Heard);

        // The start step has been heard but not answered, and the room can be left all the same.
        Hub.LoadRoom("ep9_hall", doFadeOut: false);
        Assert.Equal((Room.RoomStates.GRAPH_EXIT, "ep9_hall"), (Room.CurrState, Hub.RoomBeingLoaded));
        // Five seconds pass without an answer and the old room stays current. The change then
        // happens within GraphExitDone itself, with no frame in between.
        World.Current.Run(5);
        Assert.Equal("ep9_slow", Hub.CurrentRoomName);
        Room.GraphExitDone();
        Assert.Equal(("ep9_hall", "ep9_slow", ""), (Hub.CurrentRoomName, Hub.PreviousRoom, Hub.RoomBeingLoaded));
    }

    /// <summary>It is drawn while its graph still prepares it, and then comes out of the colour in which the last one has gone.</summary>
    [Fact]
    public void No_room_is_seen_before_its_own_fade()
    {
        TestWorld.Enter("ep9_hall");
        Hub.LoadRoom("ep9_slow", doFadeOut: false);
        // The slow room stays in its awake step for these twenty frames, so a cover that opened
        // too early would show here.
        for (var frame = 0; frame < 20; frame++)
        {
            Assert.Equal(Color.Black, Hub.GameUI.FaderColor);
            World.Current.Frame();
        }
        // White is set while black still covers the screen. The fade that the answer starts has to
        // come out of the black, or the screen would jump from one colour to the other.
        Hub.GameUI.SetFadeColor(Color.White);
        Room.GraphAwakeDone();
        Assert.Equal(Color.Black, Hub.GameUI.FaderColor);
    }

    /// <summary>A dream is not worth keeping; nor is a room that is left for another episode.</summary>
    [Fact]
    public void Only_persistent_rooms_are_saved_and_not_on_the_way_to_another_episode()
    {
        TestWorld.Enter("ep9_dream");
        // This leaves the dream, which was built as not persistent, so no record may appear.
        Go("ep9_hall");
        Assert.False(Hub.EpisodeHasSavegame("EP9"));
        // The hall is persistent, but after the switch leaving it must not save, even though the
        // episode switched to is the same one.
        Hub.SwitchEpisode("EP9");
        Go("ep9_dream");
        Assert.False(Hub.EpisodeHasSavegame("EP9"));
        // Going to a room straight after the switch leaves one logged error. A switch followed by
        // NewGame leaves none, as the test of another episode checks.
        Assert.Single(TestWorld.Errors);
        Go("ep9_hall");
        // The hall is left for itself, which is a full change: it is saved on the way out and
        // becomes its own previous room.
        Go("ep9_hall");
        Assert.True(Hub.EpisodeHasSavegame("EP9"));
        Assert.Equal("ep9_hall", Hub.PreviousRoom);
    }

    [Fact]
    public void A_room_that_nobody_built_is_not_entered()
    {
        TestWorld.Enter("ep9_hall");
        // A cutscene state and a closed cover are set up first, since the failed change has to
        // undo both. Otherwise the player would sit in the dark without control.
        Hub.Logic.StartCutscene();
        Hub.GameUI.FadeOut(.1f);
        World.Current.Run(.5f);
        Hub.LoadRoom("ep9_nowhere", doFadeOut: true);
        World.Current.Run(1.5f);
        Assert.Equal(("", 0, LogicManager.LogicStates.Interactive), (Hub.RoomBeingLoaded, Hub.GameUI.FaderColor.A, Hub.Logic.CurrentState));
        // Entering a room that exists shows that the failed request has not blocked the hub.
        Go("ep9_dream");
    }

    [Theory]
    [InlineData("ep9_hall", "ep9_hall")]
    [InlineData("ep10_neither", "ep10_startoptions")]
    public void A_saved_game_that_leads_nowhere_goes_on_where_it_can(string before, string then)
    {
        TestWorld.Enter("ep9_dream");
        lodging.Write("EP10.json", $$"""{"current_room":"ep10_nowhere","previous_room":"{{before}}"}""");
        Hub.SwitchEpisodeAndContinueGame("ep10", doFadeOut: false);
        // OrNull is used because there may be no room at all while one gives way to the next.
        TestWorld.Run(() => Hub.CurrentRoomName == then && Room.OrNull()?.CurrState == Room.RoomStates.PLAYING);
    }

    /// <summary>Whichever way it is switched; what carries the mark stays with all below it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Another_episode_leaves_nothing_of_the_old_one_but_the_player(bool atOnce)
    {
        EnterSlowRoom();
        var kept = new SceneObject("kept") { StaysAcrossScenes = true };
        var gone = new SceneObject("gone") { StaysAcrossScenes = true };
        // Both objects stay across scenes, but just one is handed to the hub below. This tells
        // apart what survives a room change from what survives a change of episode.
        World.Current.Load(kept, gone);
        Hub.SetObjectPersistantBetweenChapters(kept);
        Hub.Flags.SetFlagBool("DOOR.OPEN", true);
        Hub.Stats.SetStatBool("SECRET", true);
        var logic = Hub.Logic;
        // A room change is already under way, and the slow room is never told to answer it. The
        // switch has to prevail over this request.
        Hub.LoadRoom("ep9_hall", doFadeOut: false);

        if (atOnce)
        {
            Hub.SwitchEpisode("ep10");
            Hub.NewGame(doFadeOut: true);
        }
        else
            Hub.SwitchEpisodeAndNewGame("ep10", doFadeOut: true);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep10_startoptions" && Room.CurrState == Room.RoomStates.PLAYING);
        Assert.Equal("EP10", Hub.CurrentEpisodePrefix);
        Assert.Equal((true, false), (World.Current.Find("kept") != null, World.Current.Find("gone") != null));
        // Flags belong to the episode and are gone, while stats belong to the player and stay. The
        // logic manager is a new object, so a reference kept from before the switch is out of
        // date.
        Assert.Equal((false, true), (Hub.Flags.Exists("DOOR.OPEN"), Hub.Stats.GetStatBool("SECRET")));
        Assert.NotSame(logic, Hub.Logic);
        Assert.Empty(TestWorld.Errors);
    }

    /// <summary>Its sounds still fade when the old room leads on by itself, and that room never gets to answer.</summary>
    [Fact]
    public void A_room_that_leads_on_while_the_episode_is_left_does_not_hold_the_next_one_back()
    {
        EnterSlowRoom();
        TestWorld.StubSounds(5, "SFX_RAIN");
        Hub.Audio.PlaySfx("SFX_RAIN");
        Hub.SwitchEpisodeAndNewGame("ep10", doFadeOut: true);
        // The request comes after the switch and would wait for an exit answer that nobody gives.
        // The new episode has to start regardless.
        Hub.LoadRoom("ep9_hall", doFadeOut: false);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep10_startoptions" && Room.CurrState == Room.RoomStates.PLAYING);
    }

    /// <summary>The first one's scene is on its way already, and the old room is over.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_two_rooms_asked_for_in_one_frame_the_last_is_entered(bool fades)
    {
        TestWorld.Enter("ep9_hall");
        // Kept before the change, because Room gives the new room afterwards and the old one's
        // list could no longer be reached.
        var left = Room.Get<PlainRoom>()!;
        Hub.LoadRoom("ep9_slow", doFadeOut: false);
        Hub.LoadRoom("ep9_dream", fades);
        TestWorld.Run(() => Room.OrNull()?.CurrState == Room.RoomStates.PLAYING && !Hub.WaitingForFinishFade);
        // The previous room is the hall and not ep9_slow, so the room that was asked for first
        // does not count as visited. The hall has heard its exit once, despite two requests.
        Assert.Equal(("ep9_dream", "ep9_hall", ""), (Hub.CurrentRoomName, Hub.PreviousRoom, Hub.RoomBeingLoaded));
        Assert.Single(left.Heard, "exit");
        Go("ep9_hall");
    }

    static void EnterSlowRoom()
    {
        // Loads the scene directly instead of asking the hub, and stops in the awake step, where
        // the room stays until a test calls GraphAwakeDone.
        World.Current.LoadScene("ep9_slow");
        World.Current.Frame();
        TestWorld.Run(() => Room.CurrState == Room.RoomStates.GRAPH_AWAKE);
    }

    /// <summary>
    /// Changes rooms and returns once the new one plays. The name is compared at the end because
    /// the state alone would also fit a room that had not been left.
    /// </summary>
    static void Go(string room)
    {
        Hub.LoadRoom(room, doFadeOut: false);
        World.Current.Frame();
        TestWorld.Run(() => Room.CurrState == Room.RoomStates.PLAYING);
        Assert.Equal(room, Hub.CurrentRoomName);
    }
}

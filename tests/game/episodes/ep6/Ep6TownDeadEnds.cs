namespace Lantern.Tests;

public sealed class Ep6TownDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The window that was slammed is reached from the pub, and gives flowers once", "ep6_square", "", StartleThenComeRound),
            new("The dark turns him back every time", "ep6_basement", "INV_MATCHES", TryTheDarkTwice),
            new("After the fall the basement has its doors again", "ep6_basement", "INV_MATCHES", FallAndClimbOut),
            new("The inn can be left again after its first scene", "ep6_innRoom", "", ReturnToTheInn),
            new("The view through the telescope is gone when he is back", "ep6_cliff", "EP6_START INV_TELESCOPE DLG_FISHERMAN_ONCE", GiveTheTelescope),
            new("The tide does not take the necklace back while the bosun talks", "ep6_port", "NECKLACE_IN_PORT DRUNK_LEAVE_PUB", HearTheBosunOut),
            new("The fisherman is greeted first, and then has the telescope", "ep6_cliff", "EP6_START INV_TELESCOPE", player =>
                OfferTooEarly(player, "INV_TELESCOPE", "CMB_FISHERMAN", "Good luck")
            ),
            new("The bosun is asked first, and then has the bell", "ep6_pub", "EP6_START INV_RUSTYBRONZEBELL", player =>
                OfferTooEarly(player, "INV_RUSTYBRONZEBELL", "CMB_DRUNK", "Carry on")
            ),
            new("The pastor keeps the photograph until the cliff house was seen", "ep6_church", "", AskTooEarly),
            new("The third answer is back when he does not wait for it", "ep6_hypnosis", "", LeaveTheFogAtOnce),
            new("Stepping before the stone digs it up", "ep6_graveyard", "INV_COMPASS", StepBeforeTheStone),
            new("Whoever only passes the stone keeps the compass", "ep6_graveyard", "INV_COMPASS", PassTheStone),
            new(
                "Manor and graveyard each have their music, whichever he comes from",
                "ep6_frontyard",
                "FRONTYARD_INITIAL_CTS EP6_START RIZADAVU_GET_ILL EP6_MUSIC_RIZADAVU_ILL EP6_MUSIC_BASEMENT_FIRST_TIME",
                ListenInBothPlaces
            ),
            new("The maze still ends when he has left its last room after the look back", "ep6_maze", "MAZE_ROOM_INDEX=10", LeaveAfterTheLookBack),
        ];

    static void StartleThenComeRound(Robot player)
    {
        GameManager.Instance.Flags.SetFlagBool("EP6_START", true);
        player.WalkTo("GFX_ALBINO");
        player.AwaitControl();
        Assert.True(player.Sees("INT_CLOSED_WINDOW") && !player.Knows("EP6_ALBINO_CAUGHT"));
        player.GoTo("ep6_port");
        new Ep6Walkthrough(player).ComeOutBehindHim();
        player.Tap("ACT_ALBINO");
        player.AwaitControl();
        Assert.True(player.IsIn("ep6_square") && player.Has("INV_FLOWERS"));
    }

    static void TryTheDarkTwice(Robot player)
    {
        for (var time = 0; time < 2; time++)
        {
            player.MakeFor("TRG_NOMOREMATCHES");
            player.AwaitControl();
        }
        Assert.False(player.Knows("STOP_MATCHES"));
    }

    static void FallAndClimbOut(Robot player)
    {
        new Ep6Walkthrough(player).FetchTheLantern();
        Assert.True(player.Sees("INT_HIDDEN_LEVER") && player.Sees("DOOR_BASEMENT_DEADEND"));
        player.GoTo("ep6_kitchen");
    }

    static void ReturnToTheInn(Robot player)
    {
        player.Arrive("ep6_map");
        player.GoTo("ep6_innRoom");
        player.GoTo("ep6_square");
    }

    static void HearTheBosunOut(Robot player)
    {
        player.SetOutFor("ACT_DRUNK_PORT");
        player.Rest(50);
        player.AwaitControl();
        player.Tap("LOVERNECKLACE");
        player.AwaitControl();
        Assert.True(player.Has("INV_LOVERNECKLACE"));
    }

    static void GiveTheTelescope(Robot player)
    {
        player.Use("INV_TELESCOPE", "CMB_FISHERMAN");
        player.ReadUntil(() => player.Knows("ALREADY_AREA_UNLOCKED"), "the way back from the map");
        player.AwaitControl();
        Assert.False(player.Shows("CliffHouseTelescope"));
    }

    static void AskTooEarly(Robot player)
    {
        player.Tap("ACT_PASTOR");
        player.Say("forty-first", "your sums");
        player.AwaitControl();
        Assert.False(player.Has("INV_PICTURE"));
    }

    static void LeaveTheFogAtOnce(Robot player)
    {
        player.Say("the trees", "further in", "the white");
        player.Settle();
        Assert.False(player.CanSay("And then"));
        player.Say("Go back", "the water", "the shore", "falling water", "behind it", "the piano", "the brick");
        player.Arrive("ep6_innRoom");
        Assert.Null(GameManager.Instance.Audio.GetPlayingSfx("SFX_HYPNO_CRIATURE"));
    }

    static void StepBeforeTheStone(Robot player)
    {
        player.WalkTo("TRG_TOMB");
        player.AwaitControl();
        Assert.True(player.Has("INV_HALF2") && !player.Has("INV_COMPASS"));
    }

    static void PassTheStone(Robot player)
    {
        player.Tap("INT_BURIAL");
        player.Tap("INT_DECO_GRAVE3");
        player.GoTo("ep6_cliff");
        Assert.True(player.Has("INV_COMPASS"));
    }

    static void ListenInBothPlaces(Robot player)
    {
        var audio = GameManager.Instance.Audio;
        foreach (var (room, music) in new[] { ("ep6_graveyard", "PLAYLIST_GRAVEYARD"), ("ep6_frontyard", "PLAYLIST_MANSION_2") })
        {
            player.JumpTo("ep6_map");
            player.JumpTo(room);
            player.Rest(5);
            Assert.Equal((music, true), (audio.CurrentPlaylistDef?.Id, audio.IsPlayingMusic));
        }
    }

    static void LeaveAfterTheLookBack(Robot player)
    {
        player.Tap("INT_ARCHWAY_NOTES");
        player.Tap("arch_door_right");
        player.ComeBack();
        player.MakeFor("TRG_FINAL_SCENE");
        player.Arrive("ep6_credits");
        Assert.False(player.Knows("MONSTER_CAUGHT_ZIZUVURAZ"));
    }
}

namespace Lantern.Tests;

public sealed class Ep2SchoolDeadEnds : DeadEndTests
{
    const string SecondVisit = "MONSIGNOR_PLAY_CUTSCENE EP2_MONSIGNOR_ROOM_VISITED VERARE_MET";

    protected override DeadEnd[] Table =>
        [
            new("A penance left halfway begins anew", "ep2_monsignorIntro", "", PenanceBeginsAnew),
            new("A tap into the dark does not walk him into a vision", "ep2_corridorHpn", "", TapsInTheDark),
            new("A memory left halfway begins anew", "ep2_monsignorCorridorRmb", "", MemoryBeginsAnew),
            new("Who won't pray at once can be asked again", "ep2_monsignor", "", PraysLater),
            new("A step while he listens is caught once, and the next visit is fair", "ep2_monsignor", SecondVisit, CaughtListening),
            new("Who comes too near is caught once", "ep2_monsignor", SecondVisit, CaughtNear),
            new("Who stands still is never caught", "ep2_monsignor", SecondVisit, StandsStill),
            new("Driftwood on razor will do as well", "ep2_firstFloorCorridor", "INV_RAZOR INV_TIDELOG", CutsTheOtherWay),
            new("Ziridur is in the cellar though he has left the ward", "ep2_basement", "THE_GOOD_DOCTOR INV_MORPHINE", HelpWithdrawn),
            new("Ziridur waits while the morphine is fetched", "ep2_basement", "NIGHTMARE_FINISHED", HelpOfferedLate),
        ];

    static void PenanceBeginsAnew(Robot player)
    {
        player.Tap("INT_MONSIGNORHANGER");
        player.Tap("INT_WHIP");
        player.Tap("INT_SHRINE");
        player.ComeBack();
        player.AwaitControl();
        Assert.True(player.Sees("INT_WHIP") && player.Sees("INT_MONSIGNORHANGER"));
        Assert.False(player.Sees("INT_SHRINE") || player.Sees("INT_MONSIGNORPUNISHING"));
    }

    static void TapsInTheDark(Robot player)
    {
        player.AwaitControl();
        Assert.Equal(Room.RoomStates.PLAYING, GameManager.Instance.CurrentRoom!.CurrState);
    }

    static void MemoryBeginsAnew(Robot player)
    {
        player.Tap("ACT_RORO");
        player.Tap("ACT_RORO");
        player.Tap("INT_DOOR_TO_MONSIGNOR");
        player.ComeBack();
        player.Tap("INT_DOOR_TO_MONSIGNOR");
        player.Tap("DOOR_MONSIGNORCORRIDORRMB_MONSIGNORRMB");
        player.Enter("ep2_monsignorCorridor");
    }

    static void PraysLater(Robot player)
    {
        player.Say("Leave him");
        player.Tap("INT_MONSIGNOR");
        player.Tap("ACT_MONTSIGNOR_1");
        player.Say("dormitory", "Who was waiting");
        player.Enter("ep2_monsignorCorridor");
        Assert.True(player.Knows("CRUCIFIX3_FLOOR"));
    }

    static void CaughtListening(Robot player)
    {
        player.When(() => player.Sees("trigger_got_caught"), "his listening").SetOutFor("INT_RAZOR");
        AssertTurnedOutOnce(player);
        player.GoThrough("ep2_monsignor");
        Ep2Walkthrough.AsHeSpeaks(player).Tap("INT_RAZOR");
        player.AwaitControl();
        Assert.True(player.Has("INV_RAZOR"));
    }

    static void CaughtNear(Robot player)
    {
        player.Tap("INT_MONSIGNOR");
        Ep2Walkthrough.AsHeSpeaks(player).Tap("INT_RAZOR");
        Ep2Walkthrough.AsHeSpeaks(player).SetOutFor("ACT_MONTSIGNOR_1");
        AssertTurnedOutOnce(player);
    }

    static void AssertTurnedOutOnce(Robot player)
    {
        player.Enter("ep2_monsignorCorridor");
        Assert.True(player.Knows("VERARE_HAS_CAUGHT"));
        Assert.False(player.Knows("VERARE_HAS_CAUGHT_TWICE") || player.Knows("MONSIGNOR_CORRIDOR_HINT"));
    }

    static void StandsStill(Robot player)
    {
        player.Rest(120);
        Ep2Walkthrough.AsHeSpeaks(player);
        Assert.False(player.Knows("VERARE_HAS_CAUGHT"));
    }

    static void CutsTheOtherWay(Robot player)
    {
        player.Use("INV_TIDELOG", "INV_RAZOR");
        player.Use("INV_CUTTER", "CMB_TAPESTRY");
        player.ComeBack();
        Assert.True(player.Sees("DOOR_FIRSTFLOORCORRIDOR_STUDENTSBEDROOM") && !player.Shows("secret-room-closed"));
    }

    static void HelpWithdrawn(Robot player)
    {
        ObjectDeactivable.SetEnabledInFlag("ACT_ZIRIDUR", false);
        player.Say("What can I do", "say nothing");
        player.ComeBack();
        player.Use("INV_MORPHINE", "CMB_ZIRIDUR");
        player.AwaitControl();
        Assert.True(player.Shows("ACT_ZIRIDUR") && player.Knows("ZIRIDUR_IS_DEAD") && player.Has("INV_MORPHINE"));
    }

    static void HelpOfferedLate(Robot player)
    {
        player.Say("What can I do", "shall have");
        player.GoTo("ep2_classroom");
        player.JumpTo("ep2_nunsBedroom");
        player.Tap("INT_MORPHINE2");
        player.JumpTo("ep2_classroom");
        player.Tap("INT_TRAPDOOR_WITH_CARPET");
        player.Enter("ep2_basement");
        player.Use("INV_MORPHINE", "CMB_ZIRIDUR");
        player.AwaitControl();
        Assert.True(player.HasEarned("ACHIEVEMENT_24"));
    }
}

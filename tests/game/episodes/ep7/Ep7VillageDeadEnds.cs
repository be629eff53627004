namespace Lantern.Tests;

public sealed class Ep7VillageDeadEnds : DeadEndTests
{
    const string MirrorIsKnown = "ZIZUVURAZ_ARRIVAL MANOR_FIRST_TIME LAKESHORE_VISITED DRAGON_EVENTS HAS_BURIED_MIRROR_INFO";

    protected override DeadEnd[] Table =>
        [
            new("What the chase shuts is open again afterwards", "ep7_wellSt", MirrorIsKnown, ComeBackFromTheMill),
            new("He can turn round in the alley while the dragon waits there", "ep7_wellSt", MirrorIsKnown, TurnRoundInTheAlley),
            new("The dragon can be met from the alley's side, and leaves no armed area behind", "ep7_wellSt", MirrorIsKnown, MeetFromTheAlley),
            new("The graveyard stays shut until he has been to the lake", "ep7_wellSt", "ZIZUVURAZ_ARRIVAL", TryTheGateAgain),
            new("The wolf and the vigil end", "ep7_wellSt", "LAKESHORE_VISITED", WatchTheRehearsal),
        ];

    static void DigUpTheMirror(Robot player)
    {
        player.GoTo("ep7_graveyard");
        player.Tap("INT_DECO_BURIED_MIRROR");
    }

    static void ComeBackFromTheMill(Robot player)
    {
        DigUpTheMirror(player);
        player.GoTo("ep7_wellSt");
        new Ep7Walkthrough(player).FollowTheDragon();
        player.GoTo("ep7_playRoom");
        player.Tap("INT_LEVER_PLAYROOM");
        player.GoTo("ep7_alley");
        player.GoThrough("ep7_graveyard");
        player.GoThrough("ep7_wellSt");
        Assert.True(player.Sees("DOOR_WELLST_GRAVEYARD") && !player.Knows("PLAYROOM_ON"));
    }

    static void TurnRoundInTheAlley(Robot player)
    {
        DigUpTheMirror(player);
        player.GoThrough("ep7_alley");
        player.GoThrough("ep7_wellSt");
        GameManager.Instance.Flags.SetFlagString("DRAGON_LOCATION", "ep7_alley");
        player.GoThrough("ep7_alley");
        player.GoThrough("ep7_wellSt");
        Assert.Equal("ep7_alley", GameManager.Instance.Flags.GetFlagString("DRAGON_LOCATION"));
    }

    static void MeetFromTheAlley(Robot player)
    {
        DigUpTheMirror(player);
        player.GoThrough("ep7_wellSt");
        player.GoThrough("ep7_graveyard");
        player.JumpTo("ep7_alley");
        player.GoThrough("ep7_graveyard");
        player.WalkTo("trg_dragon_spawn1");
        player.GoThrough("ep7_wellSt");
        Assert.True(player.Shows("GFX_DRAGON_WELLST"));
    }

    static void TryTheGateAgain(Robot player)
    {
        player.GoThrough("ep7_map");
        player.JumpTo("ep7_wellSt");
        player.Tap("INT_FAKE_DOOR_GRAVEYARD");
        Assert.False(player.Sees("DOOR_WELLST_GRAVEYARD"));
    }

    static void WatchTheRehearsal(Robot player)
    {
        player.GoTo("ep7_graveyard");
        player.WalkTo("TRG_WOLF_CTS");
        player.Tap("INT_DECO_MAUSOLEUM");
        player.GoThrough("ep7_alley");
        Assert.True(player.Knows("WOLF_CTS_DONE") && player.Knows("MAUSOLEUM_INSPECTED_2"));
    }
}

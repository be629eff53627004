namespace Lantern.Tests;

public sealed class Ep7VillageDeadEnds : DeadEndTests
{
    const string MirrorIsKnown = "ZIZUVURAZ_ARRIVAL MANOR_FIRST_TIME LAKESHORE_VISITED DRAGON_EVENTS HAS_BURIED_MIRROR_INFO";

    protected override DeadEnd[] Table =>
        [
            new("What the chase shuts is open again afterwards", "ep7_wellSt", MirrorIsKnown, ComeBackFromTheMill),
            new("He can turn round in the alley while the dragon waits there", "ep7_wellSt", MirrorIsKnown, TurnRoundInTheAlley),
            new("The dragon can be met from the alley's side, and leaves no armed area behind", "ep7_wellSt", MirrorIsKnown, MeetFromTheAlley),
            new("The dragon takes his reflection with him", "ep7_wellSt", MirrorIsKnown, LookIntoTheFlood),
            new("The graveyard stays shut until he has been to the lake", "ep7_wellSt", "ZIZUVURAZ_ARRIVAL", TryTheGateAgain),
            new("The wolf and the vigil end", "ep7_wellSt", "LAKESHORE_VISITED", WatchTheRehearsal),
            new("The mirror can still be dug up at a second visit", "ep7_graveyard", MirrorIsKnown, DigLater),
            new("The blackboard and the empty mausoleum let him go", "ep7_school", MirrorIsKnown, LookCloser),
            new("What the teacher leaves behind answers", "ep7_school", "DIARY_READ TEACHER_GONE", player => player.Tap("INT_TEACHER_CHAIR")),
            new("The parlour does not take him in again", "ep7_yard", MirrorIsKnown, TryTheParlour),
            new("The cog wheel is no screw", "ep7_millExt", "INV_GEAR INV_SCREW", TryTheCogFirst),
            new("The invitation can be read again, and leads nowhere", "ep7_schoolSt", "ZIZUVURAZ_ARRIVAL", ReadTheInvitationAgain),
        ];

    static void ReadTheInvitationAgain(Robot player)
    {
        player.GoThrough("ep7_quay");
        player.ReadUntil(() => player.Knows("AFTER_MESSENGER_FIRST_TIMES_QUAY"), "the quay after the map");
        player.AwaitControl();
        player.Click("INV_INVITATION");
        player.AwaitControl();
        Assert.True(player.IsIn("ep7_quay") && player.Has("INV_INVITATION"));
    }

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

    static void LookIntoTheFlood(Robot player)
    {
        DigUpTheMirror(player);
        player.GoTo("ep7_wellSt");
        new Ep7Walkthrough(player).FollowTheDragonThroughTheAlley();
        var seen = World.Current.FindAll<WaterImage>().Where(image => image.Get<SpriteRenderer>()!.Enabled);
        Assert.Equal(["Zizuvuraz"], seen.Select(image => image.CharacterName));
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
        player.Tap("INT_DECO_BURIED_MIRROR");
        player.Tap("INT_DECO_MAUSOLEUM");
        player.GoThrough("ep7_alley");
        Assert.True(player.Knows("WOLF_CTS_DONE") && player.Knows("MAUSOLEUM_INSPECTED_2"));
    }

    static void DigLater(Robot player)
    {
        player.GoThrough("ep7_wellSt");
        DigUpTheMirror(player);
        player.GoThrough("ep7_schoolSt");
        player.GoThrough("ep7_school");
        Assert.True(player.Knows("SPAWN_DRAGON"));
    }

    static void LookCloser(Robot player)
    {
        player.Tap("INT_BLACKBOARD");
        player.GoTo("ep7_graveyard");
        player.Tap("INT_DECO_MAUSOLEUM_2");
        player.GoThrough("ep7_wellSt");
    }

    static void TryTheParlour(Robot player)
    {
        player.Tap("DOOR_YARD_PARLOUR");
        player.Tap("DOOR_YARD_PARLOUR");
        player.GoThrough("ep7_map");
        Assert.False(player.HasBeenIn("ep7_parlour"));
    }

    static void TryTheCogFirst(Robot player)
    {
        player.Use("INV_GEAR", "CMB_DECO_DINAMO");
        player.Use("INV_SCREW", "CMB_DECO_DINAMO");
        player.AwaitControl();
        Assert.True(player.Has("INV_GEAR") && !player.Has("INV_SCREW"));
    }
}

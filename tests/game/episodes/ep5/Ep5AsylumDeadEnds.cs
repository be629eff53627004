namespace Lantern.Tests;

public sealed class Ep5AsylumDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The table takes the mask though Vezir was never spoken to", "ep5_recreationWard", "INV_THING", CoinThenMask),
            new("The coin can be taken after the talk has calmed him", "ep5_recreationWard", "", TalkThenCoin),
            new("The iron door stays shut before the fight", "ep5_backyard", "", TryTheIronDoor),
            new("The bed is not pushed on a guess", "ep5_holeRoom", "", LookAtTheBed),
            new("The guard sends him back, and can still be spoken to", "ep5_hall", "", WalkPastTheGuard),
            new("The tile stops him on the way to something else", "ep5_sealedRoom", "INV_WEDGEWOOD", CrossTheTile),
            new("The wedge lifts a tile that nobody has stepped on", "ep5_sealedRoom", "INV_WEDGEWOOD", TakeTheWedgeToTheTile),
            new("The beat of the march goes on when it changes", "ep5_soldierTale", "", MarchToTheSecondBeat),
        ];

    static void CoinThenMask(Robot player)
    {
        player.Tap("INT_COIN");
        player.Use("INV_THING", "CMB_TABLE");
        player.AwaitControl();
        Assert.True(player.Knows("VEZIR_FIGHT_DONE") && !player.Sees("INT_PATIENT_BEINGCALM"));
        player.GoTo("ep5_gallery");
    }

    static void TalkThenCoin(Robot player)
    {
        player.Tap("FAKE_DOOR_RECREATIONWARD_MIRRORROOM");
        player.Tap("ACT_STARINGPATIENT");
        player.AwaitControl();
        Assert.True(player.Knows("STARING_PATIENT_SEQUENCE"));
        player.GoTo("ep5_mirrorRoom");
        player.GoTo("ep5_recreationWard");
        player.Tap("INT_COIN");
        player.AwaitControl();
        Assert.True(player.Has("INV_CLEANCOIN"));
    }

    static void TryTheIronDoor(Robot player)
    {
        player.Tap("SCN_DOOR_BACKYARD_GALLERY");
        player.Tap("DOOR_BACKYARD_GALLERY");
        player.AwaitControl();
        Assert.True(player.IsIn("ep5_backyard"));
    }

    static void CrossTheTile(Robot player)
    {
        player.SetOutFor("INT_BRICKS_INSIDE");
        player.Watch(() => player.Knows("TILE_PUSHED_ONCE"), "the tile");
        Assert.Null(GameManager.Instance.Logic.PendingInspect);
        player.AwaitControl();
        player.Use("INV_WEDGEWOOD", "CMB_TILE");
        player.AwaitControl();
        Assert.True(player.Sees("INT_TILE2"));
    }

    static void TakeTheWedgeToTheTile(Robot player)
    {
        player.Use("INV_WEDGEWOOD", "INT_TILE_AT_REST");
        player.ReadUntil(() => player.Sees("INT_TILE2"), "the lifted tile");
        player.AwaitControl();
        player.Tap("INT_TILE2");
        player.AwaitControl();
        Assert.True(player.Has("INV_CRYSTALEYE"));
    }

    static void MarchToTheSecondBeat(Robot player)
    {
        player.WalkTo("TRG_TALE_THIRD");
        player.Rest(1);
        Assert.True(GameManager.Instance.Audio.GetPlayingSfx("FX_TALE_BEAT_2")!.Source.IsPlaying);
    }

    static void LookAtTheBed(Robot player)
    {
        player.Tap("INT_PUSHABLE_BED");
        player.Tap("INT_PUSHABLE_BED");
        player.AwaitControl();
        Assert.False(player.Sees("DOOR_HOLEROOM_SEALEDROOM"));
    }

    static void WalkPastTheGuard(Robot player)
    {
        player.Tap("DOOR_HALL_ARCHIVE_FAKE");
        player.AwaitControl();
        Assert.True(player.IsIn("ep5_hall"));
        new Ep5Walkthrough(player).GreetTheGuard();
        Assert.True(player.Knows("ep5_hallguard_after_first_conversation"));
    }
}

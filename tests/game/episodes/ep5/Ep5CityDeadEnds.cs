namespace Lantern.Tests;

public sealed class Ep5CityDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The chapel leads to the mask, and the woman leaves it afterwards", "ep5_street", "", FetchTheMask),
            new("The open safe takes all papers, also those that still lie about", "ep5_brickeduphouse", "INV_CANDLE", GatherPapers),
            new("The crow opens the chapel too, and the bush wants the candle", "ep5_chapel", "", FollowTheCrow),
            new("Out by the steps, he is not behind the planks", "ep5_corridor", "INV_CANDLE PRAYER_SCENE_DONE", ComeUpTheSteps),
            new("The torn copy gives the numbers too", "ep5_brickeduphouse", "INV_CANDLE INV_CYPHER_LEFT INV_CYPHER_RIGHT", JoinTheHalves),
            new("The one-eyed man still takes the eye on a second visit", "ep5_darkStreet", "INV_CRYSTALEYE", KeepHimWaiting),
            new("The flashback ends", "ep5_hideout", "HIDEOUT_SECRET_SEQUENCE", player => Assert.True(player.HasEarned("SECRET_01"))),
            new("A game saved at the captain's bedside goes on", "ep5_privateRoom", "TALKTO_CAPTAIN", LeaveTheBedside),
            new("The dark street leads to the credits", "ep5_darkStreet", "INV_CRYSTALEYE INV_PHOTO INV_PENDANT", player =>
                new Ep5CityWalkthrough(player).Play()
            ),
        ];

    static void FetchTheMask(Robot player)
    {
        new Ep5CityWalkthrough(player).FetchTheMask();
        Assert.True(player.Has("INV_THING") && player.Sees("PRAYING_WOMAN"));
        player.GoTo("ep5_chapel");
        Assert.False(player.Sees("INT_PRAYER_3") || player.Shows("SCN_PRAYER"));
    }

    static void GatherPapers(Robot player)
    {
        foreach (var paper in new[] { "SCN_CYPHER", "INT_FIREPLACE", "INT_CYPHER_RIGHT" })
        {
            player.WalkTo(paper);
            player.Tap(paper);
        }
        player.Use("INV_CANDLE", "INV_CYPHER");
        player.AwaitControl();
        Assert.True(player.Knows("PAPER_ILUMINATED"));
        new Ep5CityWalkthrough(player).OpenTheSafe();
        Assert.True(player.Knows("PUZZLE_SAFEBOX_SOLVED_SEQUENCE"));
        Assert.DoesNotContain(["INV_CYPHER", "INV_CYPHER_LEFT", "INV_CYPHER_RIGHT"], player.Has);
        Assert.False(player.Sees("INT_EMPTY_CYPHER"));
    }

    static void LeaveTheBedside(Robot player)
    {
        player.Tap("DOOR_PRIVATEROOM_OPIUMDEN");
        player.Arrive("ep5_opiumDenNightmare");
        Assert.True(player.Knows("TALKTO_CAPTAIN_LASTPART"));
    }

    static void FollowTheCrow(Robot player)
    {
        player.Hold("SCN_CHAPEL_CROW");
        player.When(() => player.Knows("PRAYER_SCENE_DONE"), "the far end").Tap("DOOR_CHAPEL_BUSH");
        player.AwaitControl();
        Assert.True(player.IsIn("ep5_chapel"));
        player.Tap("INT_CHAPEL_CANDLES");
        player.Tap("INT_CHAPEL_CANDLES");
        player.Use("INV_CANDLE", "DOOR_CHAPEL_BUSH");
        player.Arrive("ep5_brickeduphouse");
    }

    static void ComeUpTheSteps(Robot player)
    {
        player.GoTo("ep5_chapel");
        Assert.True(player.Sees("DOOR_CHAPEL_BRICKEDUPHOUSE") && !player.Sees("INT_CHAPEL_PLANKS"));
    }

    static void JoinTheHalves(Robot player)
    {
        player.Use("INV_CANDLE", "INV_CYPHER_RIGHT");
        player.Use("INV_CYPHER_LEFT", "INV_CYPHER_RIGHT_BURNT");
        player.AwaitControl();
        Assert.True(player.Has("INV_CYPHER") && player.Knows("PAPER_ILUMINATED"));
    }

    static void KeepHimWaiting(Robot player)
    {
        player.WalkTo("TRG_SINISTERMAN1");
        player.AwaitControl();
        player.JumpTo("ep5_street");
        player.JumpTo("ep5_darkStreet");
        player.MakeFor("INT_STREET_MOON");
        player.Watch(() => GameManager.Instance.Logic.CustceneEnabled, "the hand in his way");
        player.Use(InventoryItem.Lens, "CMB_SINISTERMAN");
        player.Use("INV_CRYSTALEYE", "CMB_SINISTERMAN");
        player.GoTo("ep5_opiumDen");
    }
}

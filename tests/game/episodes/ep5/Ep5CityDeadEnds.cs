namespace Lantern.Tests;

public sealed class Ep5CityDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The chapel leads to the mask, and the woman leaves it afterwards", "ep5_street", "", FetchTheMask),
            new("The open safe takes all papers, also those that still lie about", "ep5_brickeduphouse", "INV_CANDLE", GatherPapers),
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
}

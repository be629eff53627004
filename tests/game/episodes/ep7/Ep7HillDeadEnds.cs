namespace Lantern.Tests;

public sealed class Ep7HillDeadEnds : DeadEndTests
{
    const string AfterWalk = "LORD_TAKE_A_WALK LORD_LAKESHORE_DONE LAKESHORE_VISITED";

    protected override DeadEnd[] Table =>
        [
            new("The drawing can be left, and is shut after the map", "ep7_rocksHill", $"{AfterWalk} INV_PICTURE", LookTwice),
            new("The ribbon is on the shore though he outran it", "ep7_rocksHill", $"{AfterWalk} DIARY_READ", OutrunTheRibbon),
            new("A second ribbon waits in the lighthouse", "ep7_lightHouseExt", "INV_GONG INV_OIL INV_GEAR", SpendBothRibbons),
            new("The lamp may be lit before the machinery is mended", "ep7_lightRoom", "INV_BATTERYCHARGED INV_RIBBON INV_OIL INV_GEAR", LightFirst),
            new("The rock shows nothing without the light", "ep7_tombEntrance", "INV_COIN", player => Assert.False(player.Sees("INT_TOMB_SPOTLIGHT"))),
            new("The altars open the way to the end", "ep7_gateHill", "LIGHTHOUSE_WORKING INV_COIN INV_CLAPBOARD4", GoToTheEnd),
        ];

    static void LookTwice(Robot player)
    {
        player.Use("INV_PICTURE", "CMB_ARTISTKID");
        player.Tap("INT_PICTURE_EXIT");
        player.GoTo("ep7_holeHill");
        new Ep7Walkthrough(player).ShowThePicture();
        player.GoTo("ep7_rocksHill");
        Assert.True(player.Knows("HAS_BURIED_MIRROR_INFO") && !player.Sees("INT_PICTURE_EXIT"));
    }

    static void OutrunTheRibbon(Robot player)
    {
        player.GoTo("ep7_lakeshore");
        player.Tap("INT_RIBBON_LAKESHORE");
        player.GoTo("ep7_rocksHill");
        Assert.False(player.Sees("INT_STICK_ROCKSHILL"));
        player.GoTo("ep7_ravine");
    }

    static void SpendBothRibbons(Robot player)
    {
        var way = new Ep7Walkthrough(player);
        way.OpenTheLighthouse();
        way.MendTheMachinery();
        way.TakeTheBattery();
        Assert.True(player.Knows("MACHINERY_FIXED"));
    }

    static void LightFirst(Robot player)
    {
        var way = new Ep7Walkthrough(player);
        way.LightTheLamp();
        way.MendTheMachinery();
        Assert.True(player.Knows("LIGHTHOUSE_WORKING"));
    }

    static void GoToTheEnd(Robot player)
    {
        var way = new Ep7Walkthrough(player);
        way.PayTheFace();
        way.SortTheBoards();
        way.GoDown();
    }
}

namespace Lantern.Rooms;

/// <summary>The butcher's shop, full of flies: four levers on the wall pull by chains at one iron plate.</summary>
public sealed class ep3_butcherShop : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(1100, 350, 1100);
        Floor(Ground.Tiles);
        Wall(Cover.Plain, 150);
        ServiceDoor<ep3_butcherEntrance>(220);
        At(700, 660, Table(200, 130)).Hotspot("INT_BUTCHER_BLOCK");

        // it hangs halfway down the floor; the area is the strip before it
        var meat = Hang(480, 0, Ep3Streets.Meat(), "meat-foreground_AP").OverPeople().NotSaved();
        var behind = Hang(480, 0, Ep3Streets.Meat(), "meat-foreground_BP").Hidden().NotSaved();
        Spot("340,180 620,180 620,380 340,380").Hotspot("INT_BUTCHER_MEAT").Highlights(meat).Highlights(behind);
        Area("", 480, 800, 460, 80, new ep3_butcherShop_trigger_meat_Component()).TriggeredOnlyBy("Player");

        // 2, 3 and 4, once each in any order, bring all four down; every position can be solved
        Lever(1, "LEVER1", "LEVER2", "LEVER3");
        Lever(2, "LEVER2", "LEVER4");
        Lever(3, "LEVER3", "LEVER4");
        Lever(4, "LEVER4", "LEVER1");
        Hang(1450, 380, Note().Sized(1.6f)).Hotspot("INT_BUTCHER_BILL", new ep3_inspect_paper_Component { Paper = "BUTCHER_BILL" });
        Stand(1680, Archway(190, 240), "DOOR_BUTCHERSHOP_DISTILLERY")
            .Hidden()
            .LeadsTo<ep3_distillery>(graphs: new ep3_butcherShop_door_butcherShop_distillery_Component { Next_room = nameof(ep3_distillery) });
        Stand(1680, Ep3Streets.IronPlate(), "INT_METAL_PLATE").Hotspot();
        Runs(new ep3_room_butcherShop_Component { Spawpoints = Spawns });
    }

    void Lever(int number, params string[] moves)
    {
        var x = 780 + number * 130;
        Hang(x, 420, Ep3Streets.Lever(up: true), $"INT_LEVER{number}_ON").Hotspot(new ep3_butcherShop_lever_Component { LEVERS_TO_SWITCH = [.. moves] });
        Hang(x, 420, Ep3Streets.Lever(up: false), $"INT_LEVER{number}_OFF")
            .Hidden()
            .Hotspot(new ep3_butcherShop_lever_Component { LEVERS_TO_SWITCH = [.. moves] });
    }
}

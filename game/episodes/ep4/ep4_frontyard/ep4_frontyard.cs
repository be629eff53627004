namespace Lantern.Rooms;

/// <summary>The yard before the house, with a barred greenhouse on one side and the gate to the back on the other.</summary>
public sealed class ep4_frontyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Width = 2600;
        Backlight(900, 250, 1400, .8f);
        Stand(1500, Facade(1100, 640));
        Meadow();
        FloorMaterial = "FS_GRAVEL";
        LeftEdge.LeadsTo<ep4_forest>();
        Greenhouse();

        // the open door takes the place of the shut one when he has knocked
        Stand(1500, FrontDoor(open: true), "DOOR_FRONTYARD_HALL").Hidden().LeadsTo<ep4_hall>().StandsOpen();
        Stand(1500, FrontDoor(), "house-door").Hotspot("INT_HOUSE_DOOR", new ep4_frontyard_hall_door_react_Component());
        Hang(1850, 330, SashWindow()).Hotspot("INT_LIT_WINDOW");
        At(1100, 720, Pedestal(70, 150)).Hotspot("INT_SUNDIAL");

        Stand(2320, GateWings()).LeadsTo<ep4_backyard>(GateWings(open: true), Locked("FRONTYARD_GATE_LOCKED"));
        Runs(new ep4_room_frontyard_Component { Spawpoints = Spawns });
    }

    void Greenhouse()
    {
        Stand(560, FanWindow(520, 560));
        var opening = Stand(560, PlankDoor(open: true));
        var door = Stand(560, PlankDoor(), "greenhouse-door");
        const string Doorway = "490,300 630,300 630,615 490,615";
        Spot(Doorway).LeadsTo<ep4_greenHouse>(null, new ep4_frontyard_greenhouse_disableClosedGfx_Component()).Highlights(opening).Hidden();
        Hang(560, 470, Beam(240, 24), "wood-closed");
        Spot(Doorway).Hotspot("INT_GREENHOUSE_DOOR", new ep4_frontyard_greenhouse_door_react_Component()).Highlights(door);

        // the lifted bar keeps clear of the door, or its hot spot would cover the way in
        Stand(730, new Cut().Box(-12, 0, 24, 240), "wood-open").Hidden().Hotspot("INT_GREENHOUSE_DOOR_2");
    }
}

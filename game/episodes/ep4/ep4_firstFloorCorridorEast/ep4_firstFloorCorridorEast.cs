namespace Lantern.Rooms;

/// <summary>The landing at the head of the stairs, with the doors of dark room and office, and a chest of stage properties.</summary>
public sealed class ep4_firstFloorCorridorEast : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Width = 2400;
        Backlight(1200, 300, 1400);
        Floor();
        Wall(Cover.Paper, 150);
        Stand(520, Archway()).LeadsTo<ep4_hall>().StandsOpen();
        LeftEdge.LeadsTo<ep4_firstFloorCorridorWest>();
        Doorway<ep4_office>(950);
        Chest();
        Hang(1780, 420, Scratches()).Hotspot("INT_HEIGHT_MARKS");
        ServiceDoor<ep4_darkRoom>(2100);
        Runs(new ep4_room_firstFloorCorridorEast_Component { Spawpoints = Spawns });
    }

    void Chest()
    {
        var chest = At(1420, 660, Crate(200));
        chest.On(0, Beam(210, 24), "wardrobe_closed");
        chest.On(0, new Cut().Lift.Box(-100, 0, 200, 110), "wardrobe_open").Hidden();

        // he stands to its left, and reaches in to the right; so does his double
        ObjectBuilder Lid() => Spot("1340,500 1500,500 1500,660 1340,660").UsedFrom(1300, 690);
        Lid().Hotspot("INT_CHEST_1", new ep4_firstFloorCorridorEast_chest_1_react_Component()).Highlights(chest);
        Lid().Hotspot("INT_CHEST_2", new ep4_firstFloorCorridorEast_chest_2_react_Component()).Highlights(chest).Hidden();
        Lid().Hotspot("INT_CHEST_3", new ep4_firstFloorCorridorEast_chest_3_inspect_Component()).Highlights(chest).Hidden().TakesTurns();
        Point(1300, 690, "RP_CHEST_1");
        Double(1300, 690, Ep4Cast.varaza, "fakeVaraza-chest", Facing.Right, Ep4Moves.HeavesLid);
    }
}

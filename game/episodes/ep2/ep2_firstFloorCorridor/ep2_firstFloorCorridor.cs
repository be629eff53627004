namespace Lantern.Rooms;

/// <summary>The corridor of the first floor: three doors, and a tapestry where the fourth was.</summary>
public sealed class ep2_firstFloorCorridor : Ep2UpperCorridor
{
    protected override void Build()
    {
        Furnish();
        Stand(StairsX, Archway()).LeadsTo<ep2_hall>().StandsOpen();
        Doorway<ep2_nunsBedroom>(SistersX);
        Doorway<ep2_bathroom>(BathroomX);
        Hang(1950, 380, Rail()).Hotspot("INT_CORRIDOR_PEGS");

        var tapestry = Stand(DormitoryX, Ep2School.Tapestry(), "secret-room-closed");
        tapestry.Hotspot("INT_TAPESTRY");
        tapestry.AcceptsItems(
            "CMB_TAPESTRY",
            ("INV_RAZOR", "RAZOR_ON_TAPESTRY"),
            ("INV_NAILTOOL", "NAILTOOL_ON_TAPESTRY"),
            ("INV_MIRRORPIECE", "MIRRORPIECE_ON_TAPESTRY"),
            ("INV_TIDELOG", "TIDELOG_ON_TAPESTRY"),
            ("INV_ROCK", "ROCK_ON_TAPESTRY")
        );
        Stand(DormitoryX, PanelDoor(open: true), "DOOR_FIRSTFLOORCORRIDOR_STUDENTSBEDROOM")
            .Hidden()
            .LeadsTo<ep2_studentsBedroom>(null, new ep2_firts_floor_corridor_door_to_students_bedroom_open_logic_Component())
            .StandsOpen();
        Stand(DormitoryX, Ep2School.CutTapestry(), "secret-room-open").Hidden();

        // the runner, and then the runner with the fallen cloth at its end
        Rug(1450, 750, 1600, 110);
        Carpet("trigger_steps_carpet1", 1450, 1600);
        Carpet("trigger_steps_carpet2", 1700, 2100).Hidden();

        Flash();
        Runs(new ep2_room_firstFloorCorridor_Component { Spawpoints = Spawns });
    }

    ObjectBuilder Carpet(string name, float x, float width) =>
        Area(name, x, 750, width, 110, new QEV_change_floor_steps_Component { FLOOR_MATERIAL_IN = "FS_CARPET", FLOOR_MATERIAL_OUT = FloorMaterial });
}

namespace Lantern.Rooms;

/// <summary>A crossing above the sewer's mouth, with a signpost, a bench, and a bolted gate to the street of the bookshops.</summary>
public sealed class ep3_sewerEntrance : TownStreet
{
    protected override void Build()
    {
        Width = 2600;
        Houses(80);
        WalkOffstage();

        // sewer and gate lie between the two areas
        LeftEdge.LeadsTo<ep3_fortuneTellerStreet>();
        EndOfStreet("NavObstacleLeft", left: true);
        Corner("left-wall", left: true);
        WaitingMan(300, 700, Ep3Cast.misteriousManLeft, Facing.Right, "gfx_MysteriousManLeft");
        Sighting(
            "trigger_mysteriousManLeft",
            680,
            new ep3_sewerEntrance_trigger_mysteriousManLeft_Component { wp_mysteriousManLeft = Point(20 - Offstage, 700) }
        );

        At(560, 650, Bench()).Hotspot("INT_SEWER_BENCH");
        At(800, 680, Ep3Items.WhiskeyBottle().Sized(.7f)).Flat().PickUp("INV_WHISKEYBOTTLE_EMPTY", "BOTTLE_FOUND");
        Stand(1050, Archway()).LeadsTo<ep3_sewerPipes>().StandsOpen();
        Hang(1280, 520, Grating()).Hotspot("INT_SEWER_GRATING");
        Stand(1560, GateWings()).LeadsTo<ep3_bookstoreEntrance>(GateWings(open: true), NoWay("SEWER_GATE_1", "SEWER_GATE_2"));
        At(1800, 650, StationSign()).Hotspot("INT_SEWER_SIGNPOST");

        Sighting(
            "trigger_mysteriousManRight",
            1980,
            new ep3_sewerEntrance_trigger_mysteriousManRight_Component { wp_mysteriousManRight = Point(2600 + Offstage - 20, 700) }
        );
        WaitingMan(2320, 700, Ep3Cast.misteriousManRight, Facing.Left, "gfx_MysteriousManRight");
        Corner("right-wall", left: false);
        EndOfStreet("NavObstacleRight", left: false);
        RightEdge.LeadsTo<ep3_fogEntrance>();
        Runs(new ep3_room_sewerEntrance_Component { Spawpoints = Spawns });
    }
}

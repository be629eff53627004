namespace Lantern.Rooms;

/// <summary>A bare hilltop with a stack of rocks, where two children play and a woman dresses a wicker man.</summary>
public sealed class ep7_rocksHill : Ep7HillRoom
{
    protected override void Build()
    {
        OpenCountry(500);
        Hang(520, 640, Rock(420, 400, 3));
        Doors(RightEdge.LeadsTo<ep7_holeHill>(), LeftEdge.LeadsTo<ep7_lakeshore>());
        AddSights();
        AddChildren();
        AddRibbon();
        AddDrawing();
        Runs(
            new ep7_room_rocksHill_Component
            {
                SpawnPoints = Spawns,
                lord_spawnpoint = Point(1560, 770),
                zizuvuraz_walk_with_lord_spawnpoint = Point(1760, 790),
                move_1_lord = Point(800, 770),
                move_1_zizuvuraz = Point(1020, 790),
                move_2_lord = Point(110, 770),
                move_2_zizuvuraz = Point(280, 790),
                kid_spawnpoint = Point(940, 740),
            }
        );
    }

    // The drawing shuts them while it is open, and the game can be left then.
    static void Doors(params ObjectBuilder[] doors) => Array.ForEach(doors, door => door.NotSaved());

    // Whatever can be touched here at all times belongs to HILL_SIGHTS, or it would be touched through the drawing.
    void AddSights()
    {
        var decorator = Bystander(1560, 690, Ep7HillsCast.Decorator, Facing.Right, name: "GFX_DECORATOR").Speaks();
        Group("DECORATOR", decorator);
        Stand(1730, Ep7Hills.WickerMan().Sized(.8f));
        Group(
            "HILL_SIGHTS",
            Spot("1500,380 1620,380 1620,690 1500,690")
                .UsedFrom(1430, 720)
                .Talks("ACT_DECORATOR", "ep7_decorator", new ep7_rocksHill_actor_decorator_Component())
                .NotSaved(),
            Spot("1660,330 1800,330 1800,600 1660,600").Hotspot("INT_HILL_WICKERMAN").NotSaved(),
            Spot("400,450 620,450 620,630 400,630").UsedFrom(740, 700).Hotspot("INT_HILL_ROCKS").NotSaved()
        );
    }

    void AddChildren()
    {
        var (girl, boy) = (People.Girl, People.Boy);
        var wren = At(1080, 690, girl.Draw(Pose.Reach), "GFX_ARTISTKID")
            .Flat()
            .States(("Children", girl.Draw(Pose.Reach)), ("ChildrenStickDrop", girl.Draw(Pose.Idle)))
            .Speaks("Wren", new(.98f, .8f, .6f));
        var tam = At(1260, 690, boy.Draw(Pose.Reach), "GFX_ARTISTKID2")
            .Flat()
            .Flip()
            .States(("Child2", boy.Draw(Pose.Reach)), ("Child2StickDrop", boy.Draw(Pose.Idle)))
            .Speaks("Tam", new(.7f, .84f, .98f));
        const string AroundWren = "1020,470 1140,470 1140,690 1020,690";
        Group(
                "ARTISTKID",
                wren,
                tam,
                Spot(AroundWren).UsedFrom(940, 710).Talks("ACT_ARTISTKID", "ep7_artistkid", new ep7_rocksHill_actor_artistkid_Component()),
                Spot(AroundWren).UsedFrom(940, 710).AcceptsItems("CMB_ARTISTKID", ("INV_SCREW", "WRONG_SCREW_WREN"), ("INV_DISH", "WRONG_DISH_WREN")),
                Spot("1200,470 1320,470 1320,690 1200,690").UsedFrom(1390, 720).Talks("ACT_ACTORKID", "ep7_actorkid")
            )
            .Hidden();
        At(1170, 780, Items.Page().Sized(.5f), "INT_DECO_PICTURE_GROUND").Flat().Hidden().Hotspot();
    }

    // The area lies across the way to the shore, and beyond the place from which the stick is used. The ribbon flies towards the shore.
    void AddRibbon()
    {
        Ribbon(540, 300, "GFX_RIBBON", -700).With(new ObjectStates { States = ["None", "Idle", "Disabled"] });
        Group(
                "STICK_ROCKSHILL",
                Spot("480,200 600,200 600,320 480,320").UsedFrom(740, 700).Hotspot("INT_RIBBON_ROCKSHILL"),
                At(860, 680, Ep7Hills.Stick(), "INT_STICK_ROCKSHILL").Flat().UsedFrom(740, 700).Hotspot(new ep7_rocksHill_stick_react_Component()),
                At(900, 800, Ep7Hills.Stick(), "INT_STICK2_ROCKSHILL").Flat().Flip().Hotspot()
            )
            .Hidden();
        Double(740, 700, SecondSeasonCast.zizuvuraz, "fake_zizuvuraz_grab_ribbon_rockshill", Facing.Left, Ep7HillsCast.Stretch("Catch"));
        Area("TRG_RIBBON_ROCKSHILL", 560, 120, new ep7_rocksHill_trigger_ribbon_Component()).Hidden().TriggeredOnlyBy("Player");
    }

    // The places lie over their parts of the picture. In a room that scrolls they would have to hang under the camera too.
    void AddDrawing()
    {
        Hang(960, 540, Ep7Hills.ChildsDrawing(), "KID_DRAWING").FixedToCamera().Hidden().NotSaved();
        Group(
                "PICTUREPOINTS",
                Place(520, 300, "INT_PICTURE_MANOR", "ep7_picture_manor"),
                Place(520, 620, "INT_PICTURE_GRAVEYARD", "ep7_picture_graveyard"),
                Place(960, 560, "INT_PICTURE_LAKE", "ep7_picture_lake"),
                Place(1420, 300, "INT_PICTURE_BURNTHOUSE", "ep7_picture_burntHouse"),
                Spot("30,660 140,660 140,790 30,790")
                    .Hotspot("INT_PICTURE_EXIT", new ep7_rocksHill_inspect_picture_exit_Component())
                    .WithoutWalking()
                    .NotSaved()
            )
            .Hidden()
            .TakesTurns();
    }

    ObjectBuilder Place(int x, int y, string name, string talk) =>
        Spot($"{x - 130},{y - 110} {x + 130},{y - 110} {x + 130},{y + 110} {x - 130},{y + 110}")
            .Hotspot(name, new ep7_rocksHill_inspect_picture_reference_Component { ArtistDialog = talk })
            .WithoutWalking()
            .NotSaved();
}

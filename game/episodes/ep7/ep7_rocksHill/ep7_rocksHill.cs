namespace Lantern.Rooms;

/// <summary>A tor like a pile of loaves stands over the lake in a straw-coloured wind; small people play and work along the skyline.</summary>
public sealed class ep7_rocksHill : Ep7HillRoom
{
    protected override void Build()
    {
        PaintHill();
        Doors(RightEdge.LeadsTo<ep7_holeHill>(), LeftEdge.LeadsTo<ep7_lakeshore>());
        AddSights();
        AddChildren();
        AddRibbon();
        AddDrawing();
        Runs(
            new ep7_room_rocksHill_Component
            {
                SpawnPoints = Spawns,
                lord_spawnpoint = Point(1300, 770),
                zizuvuraz_walk_with_lord_spawnpoint = Point(1460, 790),
                move_1_lord = Point(780, 770),
                move_1_zizuvuraz = Point(1020, 790),
                move_2_lord = Point(110, 770),
                move_2_zizuvuraz = Point(280, 790),
                kid_spawnpoint = Point(930, 750),
            }
        );
    }

    void PaintHill()
    {
        Mood = Ep7Moor.Straw;
        Depth(back: 690, far: .56f, near: .64f, tone: .06f);
        Heavens(1100, 600, .42f, 1);
        Billows(.9f, "700,420 860,300 1060,290 1140,170 1360,120 1500,200 1700,90 2000,60 2000,560 700,560", low: .8f, puff: 56);
        Billows(.7f, "1340,520 1480,430 1640,420 1760,300 2000,260 2000,600 1340,600", low: .9f, puff: 40);
        Gleam(1100, 560, 1500, 500, .8f);
        Mass(.62f, "-9,540 ~200,510 ~700,570 ~1000,586 ~1400,570 1929,590 1929,620 -9,620", low: .76f);
        Mass(.98f, "-9,604 1929,604 1929,740 -9,740", low: .8f);
        Mass(.34f, "-9,724 ~300,696 ~900,684 ~1500,686 1929,704 1929,1090 -9,1090", low: .16f);
        Mass(.72f, "-9,750 ~500,744 ~1000,732 ~1500,744 1929,738 1929,790 ~1400,800 ~900,786 -9,806", low: .6f);
        foreach (var x in new[] { 130, 860, 1380, 1800 })
            Paste(x, x < 200 ? 716 : 698, Grasses(300, 36, x, wind: -.6f), .2f);
        Paste(430, 706, Ep7Moor.Tor(), .1f, 1.08f);
        Paste(1440, 704, Ep7Moor.Workbasket(), .08f, .6f);
        Paste(470, 146, Crow(), .04f, .6f);
        Murk(1100, 480, 1500, .5f);
        (Walk, FloorMaterial) = ("40,730 700,722 1880,716 1880,830 40,830", "FS_GRASS");
    }

    // The drawing shuts them while it is open, and the game can be left then.
    static void Doors(params ObjectBuilder[] doors) => Array.ForEach(doors, door => door.NotSaved());

    // Whatever can be touched here at all times belongs to HILL_SIGHTS, or it would be touched through the drawing.
    void AddSights()
    {
        var decorator = Bystander(1560, 704, Ep7HillsCast.Decorator, Facing.Right, name: "GFX_DECORATOR")
            .Does(Ep7Habits.Sews, new Move("turn-to-him", .3f, Pose.Idle) { Facing = Facing.Left })
            .Speaks();
        Group("DECORATOR", decorator);
        Stand(1730, Ep7Wicker.Man(Understudy.HalfMade));
        Group(
            "HILL_SIGHTS",
            Spot("1500,490 1620,490 1620,704 1500,704")
                .UsedFrom(1430, 744)
                .Talks("ACT_DECORATOR", "ep7_decorator", new ep7_rocksHill_actor_decorator_Component())
                .Refuses(("INV_PICTURE", "PICTURE_WITH_DECORATOR"))
                .NotSaved(),
            Spot("1670,420 1800,420 1800,690 1670,690").UsedFrom(1856, 740).Hotspot("INT_HILL_WICKERMAN").NotSaved(),
            Spot("1396,630 1484,630 1484,708 1396,708").UsedFrom(1350, 740).Hotspot("INT_HILL_BASKET").NotSaved(),
            Spot("230,200 560,200 560,680 230,680")
                .UsedFrom(790, 730)
                .Hotspot("INT_HILL_ROCKS")
                .Refuses(("INV_DISH", "DISH_WITH_TWIG"), ("INV_GONG", "WRONG_GONG_HILL"), ("INV_RIBBON", "WRONG_RIBBON_HILL"))
                .NotSaved(),
            Spot("562,372 760,372 760,462 562,462")
                .UsedFrom(790, 730)
                .Hotspot("INT_HILL_TWIG")
                .Refuses(("INV_DISH", "DISH_WITH_TWIG"), ("INV_GONG", "WRONG_GONG_HILL"), ("INV_RIBBON", "WRONG_RIBBON_HILL"))
                .NotSaved()
        );
    }

    void AddChildren()
    {
        var (girl, boy, holding) = (Ep7HillFolk.Wren, Ep7HillFolk.Tam, Ep7HillFolk.HoldingStick);
        var turnedToHim = new Cut().Put(girl.Draw(Pose.Idle), size: 1.1f, flip: true).Put(Ep7Moor.Stick(), 50, -86, .7f, 4);
        var wren = At(1060, 706, girl.Draw(holding).Sized(1.1f), "GFX_ARTISTKID")
            .Flat()
            .Tone(.03f)
            .States(("Children", girl.Draw(holding).Sized(1.1f)), ("ChildrenStickDrop", turnedToHim))
            .Speaks("Wren", new(.98f, .8f, .6f));
        var beingATree = Pose.Idle with { NearHand = new(110, 60), FarHand = new(-110, 50) };
        var tam = At(1250, 706, boy.Draw(holding), "GFX_ARTISTKID2")
            .Flat()
            .Tone(.03f)
            .Flip()
            .States(("Child2", boy.Draw(holding)), ("Child2StickDrop", boy.Draw(beingATree).Put(Ep7Moor.Stick(), -30, -92, .7f, -5)))
            .Speaks("Tam", new(.7f, .84f, .98f));
        const string AroundWren = "1000,520 1130,520 1130,706 1000,706";
        Group(
                "ARTISTKID",
                wren,
                tam,
                Spot(AroundWren).UsedFrom(940, 730).Talks("ACT_ARTISTKID", "ep7_artistkid", new ep7_rocksHill_actor_artistkid_Component()),
                Spot(AroundWren).UsedFrom(940, 730).AcceptsItems("CMB_ARTISTKID", ("INV_SCREW", "WRONG_SCREW_WREN"), ("INV_DISH", "WRONG_DISH_WREN")),
                Spot("1190,520 1310,520 1310,706 1190,706")
                    .UsedFrom(1150, 730)
                    .Talks("ACT_ACTORKID", "ep7_actorkid")
                    .Refuses(("INV_PICTURE", "PICTURE_WITH_ACTOR"))
            )
            .Hidden();
        At(1170, 780, Ep7Moor.SheetUnderStone(), "INT_DECO_PICTURE_GROUND").Flat().Hidden().Hotspot();
    }

    // The area lies across the way to the shore, and beyond the place from which the stick is used. The ribbon flies towards the shore.
    void AddRibbon()
    {
        Ribbon(750, 386, "GFX_RIBBON", -900).With(new ObjectStates { States = ["None", "Idle", "Disabled"] });
        Group(
                "STICK_ROCKSHILL",
                Spot("640,330 780,330 780,450 640,450").UsedFrom(790, 730).Hotspot("INT_RIBBON_ROCKSHILL").Refuses(("INV_HOOK", "HOOK_WITH_RIBBON")),
                At(690, 752, Ep7Moor.Stick(), "INT_STICK_ROCKSHILL").Flat().UsedFrom(790, 730).Hotspot(new ep7_rocksHill_stick_react_Component()),
                At(690, 752, Ep7Moor.Stick(), "INT_STICK2_ROCKSHILL").Flat().UsedFrom(790, 730).TakesTurns().Hotspot()
            )
            .Hidden();
        Double(790, 730, SecondSeasonCast.zizuvuraz, "fake_zizuvuraz_grab_ribbon_rockshill", Facing.Left, Fishing());
        Area("TRG_RIBBON_ROCKSHILL", 560, 120, new ep7_rocksHill_trigger_ribbon_Component()).Hidden();
    }

    static Move Fishing()
    {
        var (low, high) = (Ep7HillFolk.HoldingStick, Ep7HillFolk.HoldingStick with { Nod = -20, NearHand = new(70, 80), Rise = 10 });
        return new("Catch", 2.8f, Pose.Pick with { Holds = low.Holds }, low, high, high, low, Pose.Pick, Pose.Idle);
    }

    // The places lie over their parts of the picture. In a room that scrolls they would have to hang under the camera too.
    void AddDrawing()
    {
        Card("KID_DRAWING", Ep7Crayon.Drawing()).With(new CoversSpeakers()).HeldUp();
        Group(
                "PICTUREPOINTS",
                Place(350, 140, 710, 420, "INT_PICTURE_MANOR", "ep7_picture_manor"),
                Place(230, 530, 710, 820, "INT_PICTURE_GRAVEYARD", "ep7_picture_graveyard"),
                Place(750, 460, 1210, 720, "INT_PICTURE_LAKE", "ep7_picture_lake"),
                Place(1360, 60, 1610, 390, "INT_PICTURE_BURNTHOUSE", "ep7_picture_burntHouse"),
                Place(1330, 550, 1590, 760, "INT_PICTURE_CHILDREN", "ep7_picture_children"),
                Spot("30,660 140,660 140,790 30,790")
                    .Hotspot("INT_PICTURE_EXIT", new ep7_rocksHill_inspect_picture_exit_Component())
                    .WithoutWalking()
                    .LeadsBack()
                    .NotSaved()
            )
            .Hidden()
            .TakesTurns();
    }

    ObjectBuilder Place(int left, int top, int right, int bottom, string name, string talk) =>
        Spot($"{left},{top} {right},{top} {right},{bottom} {left},{bottom}")
            .Hotspot(name, new ep7_rocksHill_inspect_picture_reference_Component { ArtistDialog = talk })
            .WithoutWalking()
            .NotSaved();
}

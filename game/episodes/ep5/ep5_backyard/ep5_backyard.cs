namespace Lantern.Rooms;

/// <summary>A walled yard on a golden morning: one great tree with ink blots pegged under it, their painter on his stool, and the black wing of the lower wards.</summary>
public sealed class ep5_backyard : RoomScene
{
    static readonly Pose drawing = Pose.Seated with { Nod = 20, Lean = 12, NearHand = new(76, -44), FarHand = new(70, -76), FarHolds = new(Ep5Wards.Sketch) };

    static readonly Pose bending = drawing with { Nod = 34, Lean = 34, NearHand = new(96, -118) };
    static readonly Pose offering = drawing with
    {
        Nod = 0,
        Lean = 0,
        NearHand = new(116, -30),
        Holds = new(() => new Cut().Put(Items.Key().Sized(.9f), 10, -24)),
    };

    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 690, far: .6f, near: .76f, tone: .08f);
        Heavens(1080, 480, .56f, .98f);
        Paste(1080, 300, new Cut().Tone(1).Oval(0, 0, 96), 1);
        Clouds(200, .8f, 2, 4);
        Paste(1000, 560, Hamlet(24, 3), .7f, .8f);
        Mass(.52f, "-9,520 1500,520 1500,690 -9,690", low: .7f, Cover.Stone);
        Paste(740, 524, Fence(3000, 80), .46f, .5f);
        Paving(Ground.Cobbles, "0,690 1920,690 1920,1080 0,1080", .68f, .24f);
        var tree = Tree(900, 12, .12f, 7, .3f);
        Shadow(420, 700, tree, 1, -.4f, lean: -.4f, depth: .6f);
        Paste(1400, 694, Ep5Wards.Wing(), .07f);
        Gleam(1600, 560, 520, 520, .4f, warm: true);
        Murk(950, 400, 1400, .6f);
        Paste(420, 704, tree, .04f);
        Paste(915, 700, new Cut().Taper(12, 7, "0,0 -8,350").Line(5, "-8,330 12,364"), .04f);
        Paste(670, 520, Ep5Wards.BlotLine(hung: false), .04f);
        foreach (var x in new[] { 400, 900, 1380 })
            Paste(x, 704, Grasses(220, 50, x), .05f);
        Walk = "20,712 1840,712 1840,835 20,835";
        LeftEdge.LeadsTo<ep5_frontyard>();
        Stand(272, Ep5Hill.Wicket()).LeadsTo<ep5_map>(Ep5Hill.Wicket(open: true));

        Stand(1620, Ep5Cells.IronDoor(), "SCN_DOOR_BACKYARD_GALLERY")
            .Hotspot(new ep5_backyard_door_inspect_Component { InspectInventorySentence = "GALLERY_DOOR_DESC" })
            .AcceptsItems("CMB_DOOR_BACKYARD_GALLERY", ("INV_LOCKERKEY", "GALLERY_DOOR_WITH_KEY"));
        Stand(1620, Ep5Cells.IronDoor(), "DOOR_BACKYARD_GALLERY").Hidden().LeadsTo<ep5_gallery>(Ep5Cells.IronDoor(open: true), Locked("GALLERY_DOOR_LOCKED"));

        var blots = Hang(670, 520, Ep5Wards.BlotLine(hung: true), "SCN_RORSCHACHPAPERS").Size(1 / .6f).Tone(.04f);
        During("TakesBlotsDown", 6, blots.Cue.Vanishes(.9f));
        blots
            .UsedFrom(640, 730)
            .Hotspot(
                "INT_RORSCHACH",
                new ep5_backyard_rorschach_inspect_Component(),
                new ep5_backyard_rorschach_react_Component { FLOATING_TEXT = Text(1225, 440, 44, autohide: true) }
            );

        At(1156, 736, Stool()).Flat();
        At(1250, 746, Ep5Wards.InkPot()).Flat().UsedFrom(1340, 770).Hotspot("INT_INK_POT");
        var painter = Bystander(1140, 740, Ep5Cast.Painter, Facing.Left, drawing, "SCN_DRAWINGPATIENT")
            .Keeps(
                new("patient_drawing", 1.4f, drawing, drawing with { Nod = 26, NearHand = new(50, -50) }) { Loops = true },
                new("patient_talking", .4f, drawing with { Nod = 0, Lean = 0 }),
                // the key was in his shoe
                new("patient_giving_key", 2, drawing, bending, bending, offering, offering, offering)
            );
        painter.Talks("ACT_DRAWINGPATIENT", "ep5_talking_patient", new ep5_backyard_act_drawingpatient_Component());
        painter.AcceptsItems("CMB_DRAWINGPATIENT", ("INV_LOCKERKEY", "KEY_WITH_PAINTER"));

        Point(1140, 740).With(new PainterShowsDrawing_Component { Photo = FullImage(Ep5AsylumItems.TallMan()) });
        Runs(new ep5_room_backyard_Component { Spawn_Points = Spawns, GetableObjectsList = ["INT_RORSCHACH"] });
    }
}

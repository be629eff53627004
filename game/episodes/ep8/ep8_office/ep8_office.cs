namespace Lantern.Rooms;

/// <summary>The lynx's great shadow is a board on two wires, and the ladder leads to a hatch that has no ceiling.</summary>
public sealed class ep8_office : Ep8HouseSet
{
    protected override void Build()
    {
        BlackStage(Ep8HouseMoods.Amber, 690, .72f, .9f, light: 1000);
        Boards(.56f);
        Flat("330,690 330,250 520,250 520,150 760,150 760,50 1400,50 1400,690", .7f, .9f, Cover.Panels);
        Murk(1050, 420, 1150, .8f);
        Ray("1580,-10 1700,-10 1850,760 1450,760", .6f, .8f);
        Gleam(1640, 750, 560, 140, .9f);
        Black(1060, 590, ManorStudy.SnarlingLynx(), 1.85f);
        Black(1090, 300, Ep8Rigging.Flown(new Cut(), 330));
        Paste(560, 400, ManorStudy.Cuttings().Muted(), .42f, .55f);
        Dim(1408, 690, Ep8Rigging.Brace(420, 60));
        Dim(330, 0, Ep8Rigging.Rope(430, -50, 90));
        Dim(200, 0, Ep8Rigging.Sandbag(140));
        Gleam(250, 580, 460, 560, .55f);
        Footlights();

        Doorway<ep8_corridor>(170).UsedFrom(370, 716);
        var desk = At(600, 730, Desk().Put(ManorStudy.Manuscript(), -80, 164).Put(TableLamp().Unlit(), 110, 164));
        desk.UsedFrom(810, 750).Hotspot("INT_OFFICE_DESK");
        Spot("900,150 1370,90 1370,470 900,470").UsedFrom(850, 770).Hotspot("INT_OFFICE_SHADOW");
        At(1120, 770, Pedestal(220, 40));
        var touch = new ep8_office_touch_lynx_Component { BreakLynxSfx = Clips("SFX_LYNX_BREAK")[0] };
        At(1120, 771, Wax(Lynx()), "INT_LYNX")
            .State("Breaks", 1, [.. Enumerable.Repeat(Wax(Lynx()), 5), Wax(Ep8HouseProps.JawlessLynx())])
            .Flat()
            .UsedFrom(1340, 780)
            .Hotspot(touch);
        At(1120, 771, Wax(Ep8HouseProps.JawlessLynx()), "INT_BROKEN_LYNX")
            .Flat()
            .UsedFrom(1340, 780)
            .Hidden()
            .Hotspot("INT_BROKEN_LYNX")
            .Refuses(("INV_GOLDENKEY", "KEY_WITH_LYNX"), ("INV_JAW", "JAW_WITH_LYNX"));
        LeavingShadow();
        WayUp(1640);

        Point(220, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Walk = "160,704 1800,704 1800,835 160,835";
        Runs(new ep8_room_office_Component { SpawnPoints = Spawns });
    }

    static Cut WayToHatch(bool open) => Ladder(640).Put(Ep8HouseFlats.FlownHatch(open), 0, 650);

    /// <summary>Paler than her shadow, and on her stand.</summary>
    static Cut Wax(Cut lynx) => lynx.Darker(-.42f).Raised(40);

    /// <summary>Somebody was here until the doctor came in. He goes along the wall, from the desk to the end of the light.</summary>
    void LeavingShadow()
    {
        const float Size = 1.5f;
        const float Pace = 330;
        Cut[] steps = [.. Enumerable.Range(0, 8).Select(step => People.Zavavir.Draw(Pose.Walk(step / 8f)).Silhouette())];
        var shadow = Hang(660, 690, steps[0], "GFX_LEAVING_SHADOW").TrueSize(Size).Tone(.05f).NotSaved();
        shadow.Prop!.Edge = 0;
        shadow.State(
            "Leaves",
            3,
            [
                shadow
                    .Cue.Looks(time => steps[(int)(time * Pace / (4 * Pose.Stride * Size) * 8) % 8])
                    .Goes(time => new(420 + time * Pace, 690))
                    .Fades(time => .5f * (Easing.Between(time, .5f, 1) - Easing.Between(time, 2.3f, 3))),
            ]
        );
    }

    /// <summary>The double, the marker and the place to stand are all at the ladder's foot.</summary>
    void WayUp(float x)
    {
        Cut shut = WayToHatch(open: false),
            open = WayToHatch(open: true);
        Stand(x, shut, "GFX_ATTIC_LADDER")
            .State("Unlocked", 3, shut, shut, shut, shut, open)
            .Within($"{x - 110},170 {x + 110},170 {x + 50},690 {x - 50},690")
            .UsedFrom(x, 712)
            .LeadsTo<ep8_attic>(null, new ep8_office_attic_door_locked_Component(), new ep8_office_attic_door_open_Component())
            .AcceptsItems("CMB_DOOR_OFFICE_ATTIC", ("INV_JAW", "HATCH_WITH_JAW"));
        Point(x, 712, "GFX_FAKE_LADDER_POS");
        var (up, down) = (StandardMoves.ClimbUp, StandardMoves.ClimbDown);
        Move[] climbs =
        [
            up with
            {
                Name = "Ladder-up",
            },
            up with
            {
                Name = "Ladder-up-closed",
            },
            down with
            {
                Name = "Ladder-down",
            },
            down with
            {
                Name = "Ladder-down-closed",
            },
            new("Off", .1f),
        ];
        Double(x, 712, SecondSeasonCast.zizuvuraz, "GFX_FAKE_LADDER_ZIZUVURAZ", Facing.AwayRight, climbs);
        var boards = Hang(x, 250, Ep8HouseFlats.DoneWith(), "INT_ATTIC_STRUCK").UsedFrom(x - 120, 730).Hotspot("INT_ATTIC_STRUCK");
        Group("WAY_BLOCKED_ATTIC", boards).TakesTurns().Hidden();
    }
}

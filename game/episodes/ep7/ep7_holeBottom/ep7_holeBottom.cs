namespace Lantern.Rooms;

/// <summary>
/// From the hole in the hill one ray falls through a whole theatre of boxes, with a coffin in each for an audience, down to the red one that lies on the stage.
/// </summary>
public sealed class ep7_holeBottom : RoomScene
{
    const int Turf = -1080;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Height, Haze) = (Moods.Tallow, 2600, 0);
        Depth(back: 690, far: .68f, near: .76f, tone: .08f);
        Glare = .1f;
        Shaft();
        Earth();
        Paste(180, 700, Lancet(), .1f, .56f).UsedFrom(190, 730).LeadsTo<ep7_passage>().StandsOpen();
        Walk = "140,712 1780,712 1780,826 140,826";
        AddCoffins();
        Hang(850, 340, Ep7Depths.SeatingPlan().Sized(1.3f), "DECO_SYMBOL_CIRCLES")
            .UsedFrom(940, 720)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SYMBOL_CIRCLES_DESC" });
        Hang(1510, 380, Ep7Depths.SunFromMemory().Sized(1.3f), "DECO_SUN_SYMBOL")
            .UsedFrom(1430, 730)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SUN_SYMBOL_DESC" });
        Stand(1660, Ep7Depths.Burrow(), "DECO_COFFIN_HOLE")
            .UsedFrom(1520, 730)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "COFFIN_HOLE_DESC" });
        AddMainCoffin();
        Particles(1140, -200, Weather.Motes(300, 1700));
        CameraObject.State("VerticalScroll", 9, [CameraObject.Cue.Goes((0, 960, -970), (1, 960, -970), (8.8f, 960, 540))]);
        Runs(new ep7_room_holeBottom_Component { SpawnPoint = Spawns[0], Camera = CameraObject });
    }

    void Shaft()
    {
        Backlight(1140, 500, 1400, .7f);
        Outside(Ep7FrameMoods.Straw, () =>
        {
            Mass(.5f, $"-9,-1530 1929,-1530 1929,{Turf + 200} -9,{Turf + 200}", low: 1);
            Billows(.4f, "-60,-1580 1980,-1580 1980,-1460 1300,-1480 700,-1400 -60,-1320", low: .6f, puff: 50);
        });
        Mass(.26f, $"1000,{Turf + 30} 1280,{Turf + 30} 1800,-900 1900,690 20,690 300,-900", low: .62f, cover: Cover.Stone);
        for (var tier = 0; tier < 3; tier++)
            Paste(1060, -70 - tier * 270, Ep7Depths.Boxes(1560 - tier * 130, 30 + tier * 26, tier), .3f);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", .56f, .36f);
        Shadow("0,0 1920,0 1920,250 ~1140,150 0,250", .5f);
        Paste(1060, 70, Theatre.Dimmed(Valance(1800, 130, 9)), .2f);
        Ray($"1060,{Turf} 1220,{Turf} 1440,770 ~1320,806 ~1140,816 ~960,806 840,770", .8f, .85f, warm: true);
        Gleam(560, 620, 900, 620, .8f, warm: true);
        Gleam(1640, 620, 420, 500, .4f);
        Gleam(1140, 780, 1100, 170, .6f, warm: true);
        Paste(1140, -760, new Cut().Put(Chandelier(260, lit: false), turn: 3), .04f, 1.2f);
        Paste(1140, -760, new Cut().Line(4, "0,0 -90,300").Line(4, "0,0 100,300"), .04f);
    }

    void Earth()
    {
        Mass(
            .03f,
            $"-9,-920 ~400,-990 ~800,-1070 1060,{Turf} 1040,-1010 ~760,-930 ~470,-740 ~330,-400 250,-60 300,0 900,10 930,40 880,104 ~420,130 ~130,260 50,690 -9,900"
        );
        Mass(
            .03f,
            $"1929,-980 ~1560,-1060 1220,{Turf} 1240,-1010 ~1460,-930 ~1680,-740 ~1790,-400 1850,-60 1800,0 1400,10 1370,44 1420,104 ~1700,150 ~1840,300 1880,690 1929,900"
        );
        Paste(850, Turf + 10, Furniture.Bench(), .03f, .5f);
        Paste(1520, -1056, Tree(330, 9, .5f), .03f);
        Paste(1250, Turf + 2, Crow(Bird.Pecks), .03f).Flip();
        foreach (var (x, y) in new[] { (620, -1030), (1380, -1070), (980, -1076) })
            Paste(x, y, Grasses(150, 36, x, .4f), .03f);
        foreach (var (x, y) in new[] { (760, -950), (1480, -940) })
            Paste(x, y, new Cut().Put(Tree(240, x, forks: 5), turn: 180), .03f);
    }

    void AddCoffins()
    {
        for (var number = 1; number <= 3; number++)
        {
            var (name, x) = ($"GFX_COFFIN{number}", 170 + 200 * number);
            var shut = Ep7Depths.Coffin(number, open: false);
            Stand(x, shut, name)
                .States(("Closed", shut), ("Opened", Ep7Depths.Coffin(number, open: true)))
                .UsedFrom(x + 100, 730)
                .Hotspot(
                    $"DECO_COFFIN{number}",
                    new ep7_deco_coffin_inspect_Component { Object_Name = name, Opened = number == 3 ? "COFFIN_FORTY_OPENED" : "DECO_COFFIN_OPENED" },
                    new ep7_deco_coffin_react_Component { Object_Name = name }
                );
        }
    }

    /// <summary>Lower than the captions; what falls down the shaft gets darker under it.</summary>
    ObjectBuilder SlabOverShaft()
    {
        var shade = Paste(1140, 812, new Cut().Tone(-1).Shape("-302,40 ~-180,4 ~0,-6 ~180,4 302,40 228,652 -228,652"), 0).OverPeople();
        shade.Prop!.Edge = 0;
        var slab = Paste(640, 164, Ep7Depths.Slab(), .44f).Called("PLATE");
        return slab.State(
            "platemoving",
            4.4f,
            [slab.Cue.Goes(time => new(640 + 500 * Easing.Between(time, 0, 1.3f), 164)), shade.Cue.Fades(time => .6f * Easing.Between(time, .5f, 1.3f))]
        );
    }

    /// <summary>While the screen is dark, the lid is seen to slide off the light.</summary>
    void LidDrags()
    {
        var stairs = OverTheDark("GFX_LIGHT_UNDER_LID", Ep7Depths.StairsInside());
        var lid = OverTheDark("", Ep7Depths.LidFromAbove().Sized(1.12f), black: true);
        stairs.State(
            "Opens",
            5,
            [
                stairs.Cue.Seen(.1f, 4.9f, .05f),
                lid
                    .Cue.Fades(time => time < 4.95f ? 1 : 0)
                    .Goes((0, 960, 540), (.4f, 960, 540), (1.8f, 1090, 552), (2.6f, 1104, 552), (4.2f, 1330, 580), (5, 1380, 584)),
            ]
        );
    }

    // The double stands where the coffin is opened from.
    void AddMainCoffin()
    {
        const string Lid = "990,630 1330,630 1330,770 990,770";
        var shut = Ep7Depths.Trap(open: false);
        var coffin = At(1160, 760, shut, "GFX_MAIN_COFFIN").States(("Closed", shut), ("Opened", Ep7Depths.Trap(open: true)));
        Cut[] lifting = [.. Enumerable.Range(0, 9).Select(step => Ep7Depths.Trap(open: false, lifted: step * 1.4f))];
        coffin.State("Lifted", 1.8f, [coffin.Cue.Looks(time => lifting[(int)(8 * Easing.Between(time, .5f, 1.7f))])]);
        LidDrags();
        At(1170, 762, new Cut().Put(Items.Page(), -20, 160, turn: 70).Put(Items.Page(), 10, 166, turn: 50), "GFX_PAPER_HOLEBOTTOM").Flat();
        var open = new ep7_holeBottom_main_coffin_react2_Component
        {
            Sprite = Card("GFX_COFFIN_INSIDE", Ep7Depths.Inside()).HeldUp(),
            PLATE = SlabOverShaft(),
            Time_to_start_plate_animation = 4.9f,
            End_Pause = .3f,
        };
        Spot(Lid).UsedFrom(930, 780).Hotspot("INT_MAIN_COFFIN", new ep7_holeBottom_main_coffin_React_Component()).Highlights(coffin);
        Spot(Lid).UsedFrom(930, 780).Hotspot("INT_MAIN_COFFIN2", open).Highlights(coffin).Hidden();
        AddDouble();
    }

    /// <summary>He starts back, looks round at the noise, and goes down into the coffin. Its front is nearer than he is.</summary>
    void AddDouble()
    {
        const float Seconds = 5;
        Cut[] steps = [.. Enumerable.Range(0, (int)Seconds * 12 + 1).Select(step => Ep7Depths.IntoTrap(step / 12f))];
        var doctor = At(930, 780, steps[0], "GFX_ZIZUVURAZ_FAKE_STEPPING_BACK").Above(750).Hidden().NotSaved();
        doctor.Prop!.IsPerson = true;
        doctor.State("SteppingBack", Seconds, [doctor.Cue.Looks(time => steps[(int)(time * 12)])]);
    }
}

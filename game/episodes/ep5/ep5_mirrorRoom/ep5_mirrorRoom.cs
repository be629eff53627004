namespace Lantern.Rooms;

/// <summary>A glass curtained like a stage. While the window is open it is a mirror, and shows far more seats than the room has; once that is shut it is a lit cell in a dark house.</summary>
public sealed class ep5_mirrorRoom : RoomScene
{
    // the size at which a thing on the wall is as large as it was cut
    const float Pixels = 1 / .7f;

    protected override void Build()
    {
        Depth(back: 660, far: .7f, near: .86f, tone: .1f);
        Shell(daylight: true);
        PictureGroup("background_closed", () => Shell(daylight: false)).Hidden();
        Stand(150, PanelDoor()).LeadsTo<ep5_recreationWard>(PanelDoor(open: true));
        Hang(335, 470, Clippings(), "SCN_CLIPPINGS").UsedFrom(260, 700).Hotspot("INT_CLIPPINGS", new ep5_mirrorroom_int_clippings_Component());
        Walk = "90,672 1850,672 1850,835 90,835";
        Stages();
        Glass();
        Hang(1020, 600, Ep5Wards.Proscenium(), "SCN_GLASS_FRAME").Size(Pixels).Tone(.04f);
        Chairs();

        var open = Ep5Wards.ShutteredWindow();
        var window = Hang(1730, 500, open, "INT_WINDOW")
            .Size(1.2f)
            .UsedFrom(1610, 690)
            .States(("window_open", open), ("window_closed", Ep5Wards.ShutteredWindow(1)))
            .State("Swings", .5f, [.. Enumerable.Range(0, 5).Select(step => Ep5Wards.ShutteredWindow(step * .2f))]);
        window.Hotspot(new ep5_mirrorroom_window_Component());
        window.AcceptsItems("CMB_MIRROR_WINDOW");
        Obstacle("MIRRORROOM_OBSTACLE", "900,668 1140,668 1140,690 900,690");
        Point(960, 700, "PlayerTint-MirrorRoom1");
        Point(960, 700, "PlayerTint-MirrorRoom2").Hidden();
        Runs(new ep5_room_mirrorRoom_Component { Spawn_Points = Spawns });
    }

    void Shell(bool daylight)
    {
        Mood = Moods.Frost;
        Backlight(1700, 300, 1300, .1f);
        WallAlong("1920,660 0,660", 980, daylight ? .26f : .1f, daylight ? .26f : .1f, Cover.Stripes, wainscot: 110);
        Paving(Ground.Tiles, "0,660 1920,660 1920,1080 0,1080", daylight ? .6f : .26f, .2f, turn: 45);
        Gleam(200, 480, 620, 760, daylight ? .7f : .3f);
        Outside(Moods.Plush, () => Curtains(daylight ? .6f : .36f));
        if (daylight)
        {
            Gleam(1740, 340, 700, 900, .6f, warm: true);
            Ray("1660,160 1800,490 1400,850 760,850", .6f, .5f, warm: true);
        }
        Ray("590,660 1450,660 1750,900 290,900", .5f, .1f);
        Murk(1100, 400, 1500, .65f);
    }

    void Curtains(float tone)
    {
        Mass(tone - .24f, "480,-9 1560,-9 1560,660 480,660");
        Paste(440, -10, Drape(420, 680, red: false), tone - .1f);
        Paste(1600, -10, new Cut().Put(Drape(420, 680, red: false), flip: true), tone - .1f);
        Paste(1020, -6, Pelmet(860, 5), tone, 1.4f);
    }

    /// <summary>For each stage the lit cell, and the man in it. He keeps to the right of what can be touched of the mirror.</summary>
    void Stages()
    {
        Pose[] poses =
        [
            Pose.Seated with
            {
                Lean = 12,
                Nod = -14,
            },
            Pose.Idle with
            {
                Nod = -10,
                NearHand = new(44, 44),
                FarHand = new(10, 50),
            },
            Pose.Idle with
            {
                Lean = 6,
                Nod = -8,
                NearHand = new(78, -14),
                FarHand = new(84, 6),
            },
            Pose.SittingOnFloor with
            {
                Nod = -6,
                NearHand = new(96, -50),
            },
        ];
        foreach (var (stage, pose) in poses.Index())
        {
            Hang(1020, 600, Ep5Wards.WatchedCell(stage), $"STATE{stage}")
                .Size(Pixels)
                .Fades("Invisible", .1f, 0, 0)
                .Fades("Fading", .15f, 0, 1)
                .Fades("background_fadein", .15f, 0, 1)
                .Fades("Visible", .1f, 1, 1)
                .With(new ObjectStates { States = ["Invisible", "Fading", "Visible"] })
                .Hidden();
            var look = (stage == 0 ? new Cut().Put(Chair(), -16) : new Cut()).Put((stage == 3 ? Ep5Inmates.WinkingWatcher : Ep5Inmates.Watcher).Draw(pose));
            var man = Hang(1180, 556, look, $"SCN_STATE{stage}").Size(1.1f).Tone(.04f).UsedFrom(940, 720).Flip().Hidden().TakesTurns();
            if (stage % 2 == 0)
                man.States(("Idle", look), ($"state{stage}", look));
            man.Hotspot(
                stage == 0
                    ? new ep5_mirror_patient_state0_Component { LookAt = man }
                    : new ep5_mirror_patient_inspect_Component
                    {
                        DoLookAt = true,
                        FIRST_TIME_PATIENT = $"MAD_STATE{stage}_FIRST",
                        NOT_FIRST_TIME_PATIENT = $"MAD_STATE{stage}_AGAIN",
                    }
            );
        }
    }

    void Glass()
    {
        var glass = Hang(1020, 600, Ep5Wards.Glass(), "mirror-cristal")
            .Size(Pixels)
            .Fades("Visible", .1f, .96f, .96f)
            .Fades("Fading", .15f, .96f, 0)
            .Fades("Invisible", .1f, 0, 0);
        glass.With(new ObjectStates { States = ["Visible", "Fading", "Invisible"] });
        ReflectionOf("Zizuvuraz", glass, 70, 110).Called("MIRROR_CHARACTER").Fades("Idle", .1f, .55f, .55f).Fades("mirror_character_fadeout", .6f, .55f, 0);
        var left = Spot("610,170 1060,170 1060,590 610,590").UsedFrom(830, 710);
        left.Hotspot("INT_MIRROR").Highlights(glass);
        Spot("690,400 880,400 880,480 690,480").UsedFrom(950, 716).Hotspot("INT_DARK_HEADS").Hidden();
        Spot("610,170 1430,170 1430,590 610,590")
            .UsedFrom(950, 716)
            .AcceptsItems("CMB_CLEAR_GLASS", ("INV_WEDGEWOOD", "WEDGE_WITH_GLASS"), ("INV_CRYSTALEYE", "EYE_WITH_GLASS"))
            .Hidden();
        left.AcceptsItems("CMB_MIRROR");
    }

    /// <summary>Each comes in two copies; the areas before them swap these.</summary>
    void Chairs()
    {
        ObjectBuilder[] Pair(float x, string name, Cut? cut = null) =>
            [At(x, 750, cut ?? Ep5Wards.StallSeat(), name + "_AP").Flat(), At(x, 750, cut ?? Ep5Wards.StallSeat(), name + "_BP").Flat().Hidden()];
        var row = new Cut().Put(Ep5Wards.StallSeat(), -70 / Picture.SizeAt(750)).Put(Ep5Wards.StallSeat(), 70 / Picture.SizeAt(750));
        Group(
            "chairsWindowOpened",
            [.. Pair(560, "chair_opened_1"), .. Pair(700, "chair_opened_4"), .. Pair(1340, "chair_opened_2"), .. Pair(1480, "chair_opened_3")]
        );
        Group("chairsWindowClose", [.. Pair(630, "chair2", row), .. Pair(1410, "chair1", row)]).Hidden();
        Area("", 630, 800, 300, 90, new ep5_mirrorroom_trigger_chair1_Component());
        Area("", 1410, 800, 300, 90, new ep5_mirrorroom_trigger_chair2_Component());
    }
}

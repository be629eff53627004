namespace Lantern.Rooms;

/// <summary>Chairs before a wall of glass: a mirror while the window is open, and a view into a cell once it is shut.</summary>
public sealed class ep5_mirrorRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        Backlight(1600, 300, 1300);
        Floor();
        Wall(Cover.Plaster, 130);
        Doorway<ep5_recreationWard>(180);
        Hang(440, 400, Clippings()).Hotspot("INT_CLIPPINGS", new ep5_mirrorroom_int_clippings_Component());
        Hang(1020, 570, Ep5Asylum.Pane(800, 520).Darker(.6f), "background_closed").Hidden();
        Stages();
        Glass();
        Chairs();

        var window = Hang(1640, 430, OpenSash(), "INT_WINDOW")
            .States(("window_open", OpenSash().Put(Ep5AsylumItems.Wedge(), 40, 0, .6f)), ("window_closed", SashWindow()));
        window.Hotspot(new ep5_mirrorroom_window_Component());
        window.AcceptsItems("CMB_MIRROR_WINDOW");
        Obstacle("MIRRORROOM_OBSTACLE", "900,625 1140,625 1140,645 900,645");
        Point(960, 700, "PlayerTint-MirrorRoom1");
        Point(960, 700, "PlayerTint-MirrorRoom2").Hidden();
        Runs(new ep5_room_mirrorRoom_Component { Spawn_Points = Spawns });
    }

    /// <summary>For each stage the lit cell, and the man in it. He keeps to the right of what can be touched of the mirror.</summary>
    void Stages()
    {
        Pose[] poses = [Pose.Seated, Pose.Reach, Pose.Praying, Pose.SittingOnFloor];
        foreach (var (stage, pose) in poses.Index())
        {
            Hang(1020, 560, Ep5Asylum.Pane(760, 480), $"STATE{stage}")
                .Fades("Invisible", .1f, 0, 0)
                .Fades("Fading", .15f, 0, 1)
                .Fades("background_fadein", .15f, 0, 1)
                .Fades("Visible", .1f, 1, 1)
                .With(new ObjectStates { States = ["Invisible", "Fading", "Visible"] })
                .Hidden();
            var look = Ep5Inmates.Watcher.Draw(pose);
            var man = Hang(1200, 550, look, $"SCN_STATE{stage}").Flip().Hidden().TakesTurns();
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
        var glass = Hang(1020, 560, Ep5Asylum.Pane(760, 480), "mirror-cristal")
            .Fades("Visible", .1f, .8f, .8f)
            .Fades("Fading", .15f, .8f, 0)
            .Fades("Invisible", .1f, 0, 0);
        glass.With(new ObjectStates { States = ["Visible", "Fading", "Invisible"] });
        Hang(820, 550, People.Zizuvuraz.Draw(Pose.Idle), "MIRROR_CHARACTER").Fades("mirror_character_fadeout", .6f, .5f, 0);
        var left = Spot("740,220 1040,220 1040,540 740,540");
        left.Hotspot("INT_MIRROR").Highlights(glass);
        left.AcceptsItems("CMB_MIRROR");
    }

    /// <summary>Each comes in two copies; the areas before them swap these.</summary>
    void Chairs()
    {
        ObjectBuilder[] Pair(float x, string name) => [At(x, 740, Chair(), name + "_AP").Flat(), At(x, 740, Chair(), name + "_BP").Flat().Hidden()];
        Group(
            "chairsWindowOpened",
            [.. Pair(560, "chair_opened_1"), .. Pair(700, "chair_opened_4"), .. Pair(1340, "chair_opened_2"), .. Pair(1480, "chair_opened_3")]
        );
        Group("chairsWindowClose", [.. Pair(630, "chair2"), .. Pair(1410, "chair1")]).Hidden();
        Area("", 630, 790, 300, 90, new ep5_mirrorroom_trigger_chair1_Component());
        Area("", 1410, 790, 300, 90, new ep5_mirrorroom_trigger_chair2_Component());
    }
}

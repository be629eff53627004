namespace Lantern.Rooms;

/// <summary>Three tall windows lay their light on rows of empty desks, and the teacher sits under a blackboard too large for her.</summary>
public sealed class ep7_school : StreetRoom
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Depth(back: 600, far: .6f, near: .92f, vanishing: 800, tone: .12f);
        Backlight(600, 420, 1100, .1f);
        Paving(Ground.Boards, "-60,600 1980,600 1980,1080 -60,1080", .66f, .36f);
        Mass(.5f, "200,-9 1120,-9 1120,600 200,600", low: .86f, Cover.Planks);
        WallAlong("200,600 -160,720", 1100, .2f, .06f, Cover.Planks);
        var windows = WallAlong("1120,600 1990,800", 1100, .34f, .12f, Cover.Planks, wainscot: 150);
        Gleam(560, 440, 900, 600, .5f, warm: true);
        Murk(820, 480, 1400, .7f);
        foreach (var along in new[] { .11f, .33f, .55f })
        {
            Hang(windows, along, 220, SashWindow(190, 500).Unlit());
            Shine(windows, along, 220, SashWindow(190, 500), power: .7f);
        }
        foreach (var (x, y) in new[] { (850, 630), (1050, 630), (900, 668), (1130, 668) })
            At(x, y, Ep7School.Desk()).Flat().Tone(.24f - (y - 630) * .002f);
        Doorway<ep7_schoolSt>(windows, .79f).UsedFrom(1600, 780);
        Walk = "220,690 1380,700 1800,810 1800,835 120,835";

        var board = new ep7_school_blackboard_inspect_Component
        {
            BB = Large(FadingView(Ep7School.Blackboard(written: false).Sized(2), "GFX_BLACKBOARD_NEAR")),
            FT_BB = ViewText(960, 450, 56),
        };
        Paste(660, 370, Ep7School.Blackboard(written: true), .1f, .98f).UsedFrom(700, 710).Hotspot("INT_BLACKBOARD", board);

        var chair = At(370, 660, Chair()).Flat();
        Spot("320,440 420,440 420,660 320,660").UsedFrom(560, 704).Hotspot("INT_TEACHER_CHAIR").Highlights(chair).Hidden();
        At(500, 668, Ep7School.Lectern()).Flat();
        var teacher = Bystander(382, 664, Ep7Cast.Teacher, Facing.Right, Pose.Seated, "GFX_TEACHER")
            .Does(
                Ep7Habits.Marks,
                StandardMoves.StandUp with
                {
                    Name = "stand-up",
                },
                StandardMoves.SitDown with
                {
                    Name = "sit-down",
                },
                new("sit", .2f, Pose.Seated) { Then = "Idle" }
            )
            .Raises("Idle", 8.4f, "PLAY_SCRIBBLE_SFX")
            .UsedFrom(630, 704);
        var talk = teacher.Talks("ACT_TEACHER", "ep7_teacher", new ep7_school_actor_teacher_Component());

        // she stands up to speak
        talk.Object.Get<DialogActor>()!.GlobePosition = Point(382, 362).Object;
        teacher.AcceptsItems("CMB_TEACHER", ("INV_SCREW", "TEACHER_WITH_SCREW"), ("INV_LINK", "RING_WITH_TEACHER"));

        At(250, 770, Ep7School.Bin(searched: false), "INT_BIN")
            .Flat()
            .UsedFrom(170, 800)
            .Hotspot(new ep7_school_bin_react_Component { Drawing = FullImage(Ep7VillageItems.TornDrawing()) });
        At(250, 770, Ep7School.Bin(searched: true), "INT_BIN2").Flat().UsedFrom(170, 800).Hidden().Hotspot();
        var open = new ep7_school_desk_react_Component
        {
            Sentence = "DESK_OPEN",
            Pre_image_delay = 1,
            Post_image_delay = .5f,
            Sprite = Large(NearView(Ep7School.OpenDesk(), "GFX_DESK_NEAR")).HeldUp(),
        };
        Large(NearView(Ep7School.ScrewInDesk(), "GFX_SCREW_IN_DESK")).HeldUp();
        At(1130, 790, Ep7School.Desk(ajar: true), "INT_DESK")
            .UsedFrom(990, 796)
            .Hotspot(new ep7_school_desk_inspect_Component { DESK_INSPECT = "DESK_INSPECT" }, open);
        At(1130, 790, Ep7School.Desk(), "INT_DESK2").UsedFrom(990, 796).Hidden().Hotspot();
        Runs(new ep7_room_school_Component { SpawnPoints = Spawns, teacher_audio_source = SoundSource(346, 600, "teacher_audio_source") });
    }
}

namespace Lantern.Rooms;

/// <summary>The village classroom, with a teacher and no class.</summary>
public sealed class ep7_school : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Backlight(1000, 400, 1300);
        Floor();
        Doorway<ep7_schoolSt>(1700);
        var board = new ep7_school_blackboard_inspect_Component
        {
            BB = FadingView(Ep7Village.Blackboard().Sized(2.4f), "GFX_BLACKBOARD_NEAR"),
            FT_BB = ViewText(960, 480, 46),
        };
        Hang(800, 480, Ep7Village.Blackboard()).Hotspot("INT_BLACKBOARD", board);

        At(330, 696, Chair()).Flat();
        var teacher = Bystander(346, 700, Ep7Cast.Teacher, Facing.Right, Pose.Seated, "GFX_TEACHER")
            .Does(StandardMoves.StandUp with { Name = "stand-up" }, StandardMoves.SitDown with { Name = "sit-down" }, new("sit", .2f, Pose.Seated))
            .UsedFrom(560, 740);
        teacher.Talks("ACT_TEACHER", "ep7_teacher", new ep7_school_actor_teacher_Component());
        teacher.AcceptsItems("CMB_TEACHER", ("INV_SCREW", "TEACHER_WITH_SCREW"));
        Every(14, "PLAY_SCRIBBLE_SFX");

        At(760, 800, Basket(), "INT_BIN").Flat().Hotspot(new ep7_school_bin_react_Component { Drawing = FullImage(Ep7VillageItems.TornDrawing()) });
        At(760, 800, Basket(), "INT_BIN2").Flat().Hidden().Hotspot();
        var open = new ep7_school_desk_react_Component
        {
            Sentence = "DESK_OPEN",
            Pre_image_delay = 1,
            Post_image_delay = .5f,
            Sprite = NearView(Ep7Village.OpenDesk(), "GFX_DESK_NEAR").Hidden(),
        };
        At(1250, 720, SchoolDesk(), "INT_DESK").Hotspot(new ep7_school_desk_inspect_Component { DESK_INSPECT = "DESK_INSPECT" }, open);
        At(1250, 720, SchoolDesk(), "INT_DESK2").Hidden().Hotspot();
        Runs(new ep7_room_school_Component { SpawnPoints = Spawns, teacher_audio_source = SoundSource(346, 600, "teacher_audio_source") });
    }
}

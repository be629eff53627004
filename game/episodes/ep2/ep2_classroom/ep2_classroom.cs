namespace Lantern.Rooms;

/// <summary>Black desks shrink from a wall of ninety-nine lines, and the moon points at a carpet where no classroom has one.</summary>
public sealed class ep2_classroom : Ep2Classroom
{
    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Slate;
        var (windows, board) = Furnish();
        Hang(board, .35f, 330, Ep2Lessons.Blackboard())
            .UsedFrom(1040, 690)
            .Hotspot("INT_BLACKBOARD", new ep2_classroom_blackboard_inspect_Component { DoLookAt = true });
        Hang(windows, .63f, 0, Ep2Lobby.GlazedDoor())
            .UsedFrom(320, 800)
            .LeadsTo<ep2_patientsCorridor>(Slanted(windows, .63f, 0, Ep2Lobby.GlazedDoor(open: true)));
        Hang(windows, .63f, 760, Ep2Lessons.WallClock()).UsedFrom(330, 810).Hotspot("INT_CLASSROOM_CLOCK").Refuses(("INV_LUCKYCOIN", "COIN_ON_CLOCK"));
        At(706, 765, Ep2Dream.Page().Unlit().Sized(.7f).Raised(146))
            .Flat()
            .UsedFrom(820, 790)
            .Hotspot("INT_KID_DESK_NOTE", new ep2_classroom_kid_desk_note_inspect_Component());

        var desk = At(1400, 730, Ep2Lessons.MastersDesk());
        At(desk.X, desk.Y + 1, Ep2Lessons.Diary().Raised(200))
            .Flat()
            .UsedFrom(1250, 730)
            .Hotspot("INT_TEACHER_DESK_NOTE", new ep2_classroom_teacher_desk_note_inspect_Component());
        Hang(960, 760, Ep2Lessons.ClassPhotograph().Sized(1.2f), "gfx_studentsPicture").FixedToCamera().HeldUp();

        // among the confiscated toys
        Hang(board, .705f, 300, Ep2Lessons.Confiscated())
            .UsedFrom(1580, 770)
            .Hotspot("INT_CONFISCATED")
            .Refuses(("INV_MONSIGNORKEY", "KEY_ON_CONFISCATED"), ("INV_MUSICBOX", "MUSICBOX_ON_CONFISCATED"));
        At(1720, 756, Stool())
            .On(0, Ep2Items.MusicBox().Sized(.8f))
            .UsedFrom(1620, 776)
            .PickUp("INV_MUSICBOX", "MUSICBOX_TAKEN")
            .Refuses(("INV_LUCKYCOIN", "COIN_ON_MUSICBOX"));

        // after the nightmare the trapdoor takes over from the carpet
        var carpet = Laid(TrapdoorX, TrapdoorY, Ep2Lessons.Carpet());
        carpet
            .Hotspot("INT_CLASSROOM_CARPET")
            .UsedFrom(TrapdoorX - 250, TrapdoorY)
            .Refuses(("INV_NAILTOOL", "NAILTOOL_ON_CARPET"), ("INV_CUTTER", "CUTTER_ON_CARPET"));
        Laid(TrapdoorX, TrapdoorY + 1, Ep2Lessons.BaredTrapdoor(), "INT_TRAPDOOR_WITH_CARPET")
            .Hidden()
            .Hotspot(new ep2_classroom_react_trapdoor_open_Component())
            .UsedFrom(TrapdoorX - 250, TrapdoorY);
        Laid(TrapdoorX, TrapdoorY + 2, Ep2Lessons.OpenTrapdoor(), "GFX_TRAPDOOR_OPEN").Hidden().NotSaved();
        Point(TrapdoorX - 60, TrapdoorY, "wp_steps_down");
        Spawn<ep2_basement>(TrapdoorX - 250, TrapdoorY, Left);
        Point(TrapdoorX, TrapdoorY, "SecretAudio").AudibleWithin();

        Runs(new ep2_room_classroom_Component { Spawpoints = Spawns });
    }
}

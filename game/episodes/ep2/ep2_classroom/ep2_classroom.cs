namespace Lantern.Rooms;

/// <summary>Varaza's old classroom, with a carpet where no classroom has one.</summary>
public sealed class ep2_classroom : Ep2Classroom
{
    protected override void Build()
    {
        Furnish().Hotspot("INT_BLACKBOARD", new ep2_classroom_blackboard_inspect_Component { DoLookAt = true });
        Doorway<ep2_patientsCorridor>(200);
        Hang(880, 260, Clock().Sized(.4f)).Hotspot("INT_CLASSROOM_CLOCK");
        At(795, 661, Note().Raised(150)).Flat().Hotspot("INT_KID_DESK_NOTE", new ep2_classroom_kid_desk_note_inspect_Component());

        var desk = At(1450, 700, Desk());
        desk.On(0, Items.Book().Sized(.6f)).Hotspot("INT_TEACHER_DESK_NOTE", new ep2_classroom_teacher_desk_note_inspect_Component());
        Hang(960, 740, Ep2School.ClassPhotograph(), "gfx_studentsPicture").FixedToCamera().Hidden().NotSaved();

        // among the confiscated toys
        Hang(1760, 250, Shelf()).Hotspot("INT_CONFISCATED");
        At(1790, 720, Stool()).On(0, Ep2Items.MusicBox().Sized(.7f)).PickUp("INV_MUSICBOX", "MUSICBOX_TAKEN");

        // the trapdoor is drawn over the carpet, and takes over from it
        var carpet = At(TrapdoorX, TrapdoorY, new Cut().Shape("-190,0 190,0 150,80 -150,80").Accent.Shape("-172,8 172,8 142,72 -142,72")).Flat();
        carpet.Hotspot("INT_CLASSROOM_CARPET").UsedFrom(TrapdoorX - 250, TrapdoorY);
        At(TrapdoorX, TrapdoorY + 1, Trapdoor().Raised(8), "INT_TRAPDOOR_WITH_CARPET")
            .Flat()
            .Hidden()
            .Hotspot(new ep2_classroom_react_trapdoor_open_Component())
            .UsedFrom(TrapdoorX - 250, TrapdoorY);
        Spawn<ep2_basement>(TrapdoorX - 250, TrapdoorY, Left);
        Point(TrapdoorX, TrapdoorY, "SecretAudio").AudibleWithin();

        Runs(new ep2_room_classroom_Component { Spawpoints = Spawns });
    }
}

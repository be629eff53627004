namespace Lantern.Graphs;

/// <summary>A confiscated diary, and the photograph that lies behind its last page.</summary>
public sealed class ep2_classroom_teacher_desk_note_inspect : Graph
{
    public ep2_classroom_teacher_desk_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await LeafThrough("KID_DIARY_PAGE_1", "KID_DIARY_PAGE_2", "KID_DIARY_PAGE_3", "KID_DIARY_PAGE_4", "KID_DIARY_PAGE_5", "KID_DIARY_PAGE_6");
        await LookAtPhotograph();
        StatBoolSet("NOTE_2_1", true);
        CutsceneEnd();
        InspectDone();
    }

    async Chain LookAtPhotograph()
    {
        HoldUp("gfx_studentsPicture");
        PlaySound("FX_FEAR_OLDPICTURE");
        await Think("STUDENTS_PICTURE_1");
        await Think("STUDENTS_PICTURE_2");
        await Think("STUDENTS_PICTURE_3");
        await Think("STUDENTS_PICTURE_4");
        await PutAway("gfx_studentsPicture");
    }
}

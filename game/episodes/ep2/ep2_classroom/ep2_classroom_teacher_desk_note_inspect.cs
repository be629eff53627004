namespace Lantern.Graphs;

/// <summary>A confiscated diary, and the photograph that lies behind its last page.</summary>
public sealed class ep2_classroom_teacher_desk_note_inspect : Graph
{
    const int Pages = 6;

    public ep2_classroom_teacher_desk_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        for (var page = 1; page <= Pages; page++)
            await ShowPaperUI("KID_DIARY_PAGE_" + page, page == 1 ? PaperSound.Take : PaperSound.Passing, hideOnSkip: page == Pages);
        await LookAtPhotograph();
        StatBoolSet("NOTE_2_1", true);
        CutsceneEnd();
        InspectDone();
    }

    async Chain LookAtPhotograph()
    {
        EnableObject("gfx_studentsPicture");
        PlaySound("FX_FEAR_OLDPICTURE");
        await Think("STUDENTS_PICTURE_1");
        await Think("STUDENTS_PICTURE_2");
        await Think("STUDENTS_PICTURE_3");
        await Think("STUDENTS_PICTURE_4");
        DisableObject("gfx_studentsPicture");
    }
}

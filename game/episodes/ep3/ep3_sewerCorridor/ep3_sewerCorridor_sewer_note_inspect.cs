namespace Lantern.Graphs;

/// <summary>He reads the report that lies on the ledge.</summary>
public sealed class ep3_sewerCorridor_sewer_note_inspect : Graph
{
    public ep3_sewerCorridor_sewer_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("DECO_FLOOR_NOTE");
        await PlayCharacterAnimation("VarazaLamp", Crouch);
        await ShowPaperUI("FLOOR_NOTE_TEXT");
        await PlayCharacterAnimation("VarazaLamp", RiseUp, backToIdle: true);
        StatBoolSet("NOTE_3_4", true);
        CutsceneEnd();
        InspectDone();
    }
}

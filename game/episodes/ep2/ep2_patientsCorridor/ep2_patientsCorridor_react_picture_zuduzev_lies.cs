namespace Lantern.Graphs;

/// <summary>The note that Ziridur has left in his bed.</summary>
public sealed class ep2_patientsCorridor_react_picture_zuduzev_lies : Graph
{
    public ep2_patientsCorridor_react_picture_zuduzev_lies() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        PlaySound("FX_FEAR_ZIRIDURNOTE");
        FlagBoolSet("FRANK_LIES", true);
        await ShowPaperUI("ZIRIDUR_NOTE_TEXT");
        StatBoolSet("NOTE_2_3", true);
        CutsceneEnd();
        ReactDone();
    }
}

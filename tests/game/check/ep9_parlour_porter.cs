namespace Lantern.Graphs;

/// <summary>Answers a talk's events in three ways: it resumes, it gives control back, it does neither.</summary>
public sealed class ep9_parlour_porter : Graph
{
    public ep9_parlour_porter()
    {
        OnCustomEvent("BELL", async () => await Ring());
        OnCustomEvent("LEAVE", async () => CutsceneEnd());
        OnCustomEvent("SHRUG", async () => await Delay(1));
    }

    async Chain Ring()
    {
        await Delay(1);
        if (!PreviousRoomIs("EP9_NEXT"))
            DialogResume();
    }
}

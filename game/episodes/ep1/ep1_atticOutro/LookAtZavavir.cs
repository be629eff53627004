namespace Lantern.Graphs;

/// <summary>Two thoughts about the man under the sheet.</summary>
public abstract class LookAtZavavir : Graph
{
    protected LookAtZavavir() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Think("ZAVAVIR_DESC_1");
        await Think("ZAVAVIR_DESC_2");
        CutsceneEnd();
        InspectDone();
    }
}

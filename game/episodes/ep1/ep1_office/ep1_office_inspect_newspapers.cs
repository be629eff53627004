namespace Lantern.Graphs;

/// <summary>The cuttings on the wall, one after the other.</summary>
public sealed class ep1_office_inspect_newspapers : Graph
{
    public ep1_office_inspect_newspapers() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("NEWSPAPER_CLIPPINGS_1");
        await Think("NEWSPAPER_CLIPPINGS_2");
        await Think("NEWSPAPER_CLIPPINGS_3");
        await Think("NEWSPAPER_CLIPPINGS_4");
        CutsceneEnd();
        InspectDone();
    }
}

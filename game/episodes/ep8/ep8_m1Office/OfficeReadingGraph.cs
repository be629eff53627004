namespace Lantern.Graphs;

/// <summary>One of the three things that Zavavir has to read before the memory ends.</summary>
public abstract class OfficeReadingGraph : Graph
{
    protected OfficeReadingGraph() => OnInspect(Inspect);

    protected abstract Chain Read();

    async Chain Inspect()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await Read();
        _ = PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        ShowInventory(false);
        CutsceneEnd();
        SendCustomEvent("ALL_ELEMENTS_CHECKED", toAll: true);
        InspectDone();
    }
}

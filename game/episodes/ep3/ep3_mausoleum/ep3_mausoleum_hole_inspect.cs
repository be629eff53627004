namespace Lantern.Graphs;

/// <summary>The hole in the wall turns out to be a way.</summary>
public sealed class ep3_mausoleum_hole_inspect : Graph
{
    public ep3_mausoleum_hole_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Think("MAUSOLEUM_DECO2");
        EnableObject("DOOR_MAUSOLEUM_BOOKSTOREENTRANCE");
        DisableObject("INT_HOLE");
        CutsceneEnd();
        InspectDone();
    }
}

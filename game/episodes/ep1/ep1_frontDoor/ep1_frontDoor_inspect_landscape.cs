namespace Lantern.Graphs;

/// <summary>The valley, in two thoughts.</summary>
public sealed class ep1_frontDoor_inspect_landscape : Graph
{
    public ep1_frontDoor_inspect_landscape() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        LookAtObject(Self);
        await Think("LANDSCAPE_DESC_1");
        await Think("LANDSCAPE_DESC_2");
        CutsceneEnd();
        InspectDone();
    }
}

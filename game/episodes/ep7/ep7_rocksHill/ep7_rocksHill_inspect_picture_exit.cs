namespace Lantern.Graphs;

/// <summary>He gives the drawing back.</summary>
public sealed class ep7_rocksHill_inspect_picture_exit : KidDrawingGraph
{
    public ep7_rocksHill_inspect_picture_exit() => OnInspect(Leave);

    async Chain Leave()
    {
        CutsceneStart();
        CloseDrawing();
        CutsceneEnd();
        InspectDone();
    }
}

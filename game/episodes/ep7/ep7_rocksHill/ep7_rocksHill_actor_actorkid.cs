namespace Lantern.Graphs;

/// <summary>Shows the drawing when a talk asks for it. None does: it would never go on.</summary>
[Unplaced("no talk raises its event", Room = typeof(Rooms.ep7_rocksHill))]
public sealed class ep7_rocksHill_actor_actorkid : Graph
{
    public ep7_rocksHill_actor_actorkid() => OnCustomEvent("SHOW_PICTURE", Show);

    async Chain Show()
    {
        CutsceneStart();
        DisableAllChildren("DECORATOR");
        await FadeOut(0.5f);
        EnableObject("KID_DRAWING");
        EnableAllChildren("PICTUREPOINTS");
        await FadeIn(0.5f);
        CutsceneEnd();
    }
}

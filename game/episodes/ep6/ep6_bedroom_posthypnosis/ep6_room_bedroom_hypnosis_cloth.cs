namespace Lantern.Graphs;

/// <summary>The cage hangs higher than his hat.</summary>
public sealed class ep6_room_bedroom_hypnosis_cloth : Graph
{
    public SceneObject? LookAt;

    public ep6_room_bedroom_hypnosis_cloth() => OnReact(TakeDown);

    async Chain TakeDown()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterCustomAnimation("", "ReachesUp");
        DisableObjects("INT_CLOTH2", "GFX_CLOTH2");
        InventoryAddItem("INV_CLOTH2");
        PlaySound("FX_TAKE");
        await PlayCharacterCustomAnimation("", "LowersHand");
        await Think("CLOTH2_TAKEN");
        CutsceneEnd();
        ReactDone();
    }
}

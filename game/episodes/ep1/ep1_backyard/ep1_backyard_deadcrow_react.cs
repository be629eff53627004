namespace Lantern.Graphs;

/// <summary>He takes the crow that the others left behind.</summary>
public sealed class ep1_backyard_deadcrow_react : Graph
{
    public required SceneObject LookAt;

    public ep1_backyard_deadcrow_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        FlagBoolSet("DEADCROW_TAKEN", true);
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch, Orientation.NormalRight);
        await Delay(0.25f);
        DisableObjects("GFX_DEAD_CROW", "INT_DEAD_CROW");
        EnableObjects("INT_DEAD_CROW_BLOOD", "CMB_CROW_BLOOD");
        InventoryAddItem("INV_CROW");
        _ = PlayCharacterAnimation("", RiseUp, Orientation.NormalRight, backToIdle: true);
        await Delay(0.3f);
        CutsceneEnd();
        ReactDone();
    }
}

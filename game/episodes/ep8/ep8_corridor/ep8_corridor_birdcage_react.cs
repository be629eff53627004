namespace Lantern.Graphs;

/// <summary>He takes the root off its perch.</summary>
public sealed class ep8_corridor_birdcage_react : Graph
{
    public required SceneObject Root;

    public ep8_corridor_birdcage_react() => OnReact(ReachIn);

    async Chain ReachIn()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        DisableObject(Self);
        DisableObject("GFX_BIRDCAGE");
        EnableObject("INT_BIRDCAGE2");
        InventoryAddItem("INV_ROOT");
        await FullImageShow(Root);
        await Delay(1);
        await Think("BIRDCAGE_REACT");
        await Delay(1);
        await FullImageHide();
        await PlayCharacterAnimation("", PickPong);
        CutsceneEnd();
        ReactDone();
    }
}

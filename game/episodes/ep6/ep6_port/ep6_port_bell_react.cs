/*
 * Lets the player pick up the ship's bell in one cutscene. He crouches, the bell fills the screen
 * while he thinks about it, and it goes into the inventory before he rises.
 */
namespace Lantern.Graphs;

public sealed class ep6_port_bell_react : Graph
{
    public required SceneObject LookAt;
    public required SceneObject Bell;

    public ep6_port_bell_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch);
        await Delay(.3f);
        _ = FullImageShow(Bell);
        // Goes while the full image is up, so the bell is no longer lying there when the image
        // closes.
        DisableObject("GFX_BELL");
        await Delay(1);
        await Think("BELL_REACT");
        _ = FullImageHide();
        await Delay(.3f);
        InventoryAddItem("INV_RUSTYBRONZEBELL");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        // Removes the hotspot too, so the bell can't be taken twice.
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}

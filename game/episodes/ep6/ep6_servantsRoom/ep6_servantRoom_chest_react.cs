/*
 * Opens the housekeeper's chest in one cutscene: he crouches, the lid goes up, he thinks, and the
 * key goes into the inventory before he rises.
 */
namespace Lantern.Graphs;

/// <summary>The housekeeper has left the key of her master's room.</summary>
public sealed class ep6_servantRoom_chest_react : Graph
{
    public SceneObject? LookAt;

    public ep6_servantRoom_chest_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(.3f);
        PlaySound("SFX_OPEN_CHEST");
        await SetState("GFX_SE_CHEST", "Open");
        LookAtObject(LookAt);
        await Delay(.5f);
        // The first hotspot makes way for "INT_SE_CHEST2" over the same chest, so the key is given
        // only once.
        DisableObject(Self);
        EnableObject("INT_SE_CHEST2");
        await Think("CHEST_REACT");
        InventoryAddItem("INV_MENTORKEY");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}

/*
 * Runs as one awaited cutscene when the object is reacted to: he crouches, thinks, gains the item,
 * and rises to the full image and a second thought. The two object lists and the image come from
 * the scene that places the graph.
 */
namespace Lantern.Graphs;

/// <summary>He picks a piece of the mask up, and has a close look at it.</summary>
public sealed class ep8_mask_take : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string PrecatchPhrase = "";

    [Names(Named.Item, Needed = true)]
    public string InvAddItem = "";

    [Names(Named.Thought, Needed = true)]
    public string ShowImagePhrase = "";

    public SceneObject[] ObjectsToDisable = [];
    public SceneObject[] ObjectsToEnable = [];
    public required SceneObject FullImageWrapper;

    public ep8_mask_take() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Think(PrecatchPhrase);
        // Pickup and swap have no wait between them, and both fall between crouching and rising.
        InventoryAddItem(InvAddItem);
        foreach (var thing in ObjectsToDisable)
            DisableObject(thing);
        foreach (var thing in ObjectsToEnable)
            EnableObject(thing);
        await PlayCharacterAnimation("", RiseUp);
        await FullImageShow(FullImageWrapper);
        await Think(ShowImagePhrase);
        await FullImageHide();
        CutsceneEnd();
        ReactDone();
    }
}

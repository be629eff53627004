namespace Lantern.Graphs;

/// <summary>He takes the dress out of the open wardrobe.</summary>
public sealed class ep3_oldLadyRoom_react_wardrobe_dress : Graph
{
    public ep3_oldLadyRoom_react_wardrobe_dress() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing, Orientation.UpLeft);
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, Orientation.UpLeft, backToIdle: true);
        InventoryAddItem("INV_DRESS");
        EnableObjects("gfx_Wardrobe_Empty", "INT_WARDROBE_EMPTY");
        DisableObject(Self);
        DisableObject("gfx_Wardrobe_Open");
        CutsceneEnd();
        ReactDone();
    }
}

namespace Lantern.Graphs;

/// <summary>He catches the ribbon at last.</summary>
public sealed class ep7_ravine_ribbon_react : Graph
{
    public required SceneObject anchor;
    public required SceneObject TextureRibbon;

    [Names(Named.Item, Needed = true)]
    public string ItemIDToCatch = "";

    public ep7_ravine_ribbon_react() => OnReact(Catch);

    async Chain Catch()
    {
        CutsceneStart();
        TeleportCharacter("Zizuvuraz", anchor, Orientation.UpLeft);
        DisableObject(Self);
        DisableObject("GFX_RIBBON_RAVINE");
        await StartFakeAnimation("fake_zizuvuraz_grab_ribbon", "grabRibbon");
        EnableObject(Player);
        DisableObject("fake_zizuvuraz_grab_ribbon");
        InventoryAddItem(ItemIDToCatch);
        await FullImageShow(TextureRibbon);
        await Delay(1.5f);
        await Think("INV_RIBBON_DESC");
        await FullImageHide();
        FlagStringSet("RIBBON_LOCATION", "");
        CutsceneEnd();
        ReactDone();
    }
}

namespace Lantern.Graphs;

/// <summary>He takes the dish that was left out for the hole.</summary>
public sealed class ep7_holehill_dish_react : Graph
{
    public required SceneObject LookAt;
    public required SceneObject DishTexture;

    [Names(Named.Item, Needed = true)]
    public string ItemIDToCatch = "";

    public ep7_holehill_dish_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch);
        await Delay(0.25f);
        DisableObject(Self);
        _ = FullImageShow(DishTexture);
        await Delay(1);
        await Think("DISH_INSPECT");
        await Delay(0.5f);
        _ = FullImageHide();
        InventoryAddItem(ItemIDToCatch);
        DisableObject("GFX_DISH");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}

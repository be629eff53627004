namespace Lantern.Graphs;

public sealed class ep8_cat_react : Graph
{
    public ep8_cat_react() => OnReact(TakeKey);

    async Chain TakeKey()
    {
        CutsceneStart();
        _ = SetAnimatorState("GFX_CAT_LIPS", "Part");
        _ = SetAnimatorState("GFX_CAT_TONGUE", "Lifts");
        await SetAnimatorState("GFX_CAT_KEY", "Taken");
        DisableObject(Self);
        DisableObjects("GFX_CAT_KEY", "GFX_CAT_LIPS");
        InventoryAddItem("INV_GOLDENKEY");
        await Delay(1);
        CutsceneEnd();
        LoadRoom("ep8_basement", true);
    }
}

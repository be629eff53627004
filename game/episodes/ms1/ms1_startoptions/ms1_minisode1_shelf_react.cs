namespace Lantern.Graphs;

/// <summary>He takes his three instruments, one after the other.</summary>
public sealed class ms1_minisode1_shelf_react : Graph
{
    public ms1_minisode1_shelf_react() => OnReact(TakeAll);

    async Chain TakeAll()
    {
        CutsceneStart();
        await Take("INV_SCALPEL", "instrument1");
        await Delay(.5f);
        await Take("INV_PINCERS", "instrument2");
        await Delay(.5f);
        await Take("INV_SCISSORS", "instrument3");
        DisableObject("INT_SHELF");
        CutsceneEnd();
        ReactDone();
    }

    async Chain Take([Names(Named.Item)] string item, [Names(Named.Object)] string picture)
    {
        await PlayCharacterCustomAnimation("cooper", "Hand");
        InventoryAddItem(item);
        DisableObject(picture);
        await Delay(.5f);
        await PlayCharacterCustomAnimation("cooper", "Idle");
    }
}

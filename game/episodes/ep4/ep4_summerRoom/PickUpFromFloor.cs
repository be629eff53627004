namespace Lantern.Graphs;

/// <summary>He bends down for something, and it is gone from the floor once he is up again.</summary>
public abstract class PickUpFromFloor : Graph
{
    protected PickUpFromFloor([Names(Named.Item)] string item, [Names(Named.Object), Names(Named.Hidden)] params string[] things) =>
        OnReact(() => Take(item, things));

    async Chain Take(string item, string[] things)
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        InventoryAddItem(item);
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        DisableObjects(things);
        CutsceneEnd();
        ReactDone();
    }
}

namespace Lantern.Graphs;

/// <summary>He bends down for something, and its hot spot is gone once he is up again.</summary>
public abstract class PickUpFromFloor : Graph
{
    /// <param name="picture">In his hand as soon as he has bent down.</param>
    protected PickUpFromFloor(
        [Names(Named.Item)] string item,
        [Names(Named.Seen)] string picture,
        [Names(Named.Object), Names(Named.Hidden)] params string[] things
    ) => OnReact(() => Take(item, picture, things));

    async Chain Take(string item, [Names(Named.Seen)] string picture, string[] things)
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        InventoryAddItem(item);
        MakeInvisible(picture);
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        DisableObjects(things);
        CutsceneEnd();
        ReactDone();
    }
}

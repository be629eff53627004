namespace Lantern.Rooms;

/// <summary>
/// Everything that can be carried in an episode, written like a room: every statement of Build is one item. The class is called after
/// its episode, as ep1_items.
/// </summary>
public abstract class ItemCatalogue
{
    readonly SceneObject shelf = new("Inventory");

    public string Episode => EpisodeId.Of(GetType().Name);
    public IReadOnlyList<SceneObject> Carried => shelf.Children;

    public virtual IReadOnlyList<ItemCloseUp> CloseUps => [];

    /// <summary>
    /// Each item has a text for things that it is no use for and that have no reply of their own: INV_KEY is answered by KEY_ELSEWHERE.
    /// Without these the crossed cursor says no.
    /// </summary>
    protected virtual bool AnswersEverywhere => true;

    /// <summary>Where the lens does more than to look at what he carries.</summary>
    protected virtual GraphComponent[] LensGraphs => [];

    /// <summary>The root of all items.</summary>
    public SceneObject Make()
    {
        shelf.Add(new InventoryCatalog());
        Item(InventoryItem.Lens, Items.Lens(), LensGraphs);
        Build();
        if (AnswersEverywhere)
        {
            foreach (var item in shelf.Children.Where(item => item.Name != InventoryItem.Lens && ComesInHand(item.Get<InventoryItem>()!)))
                item.Get<InventoryItem>()!.PhraseElsewhere = item.Name.Replace("INV_", "") + "_ELSEWHERE";
        }
        return shelf;
    }

    protected abstract void Build();

    /// <summary>What a click only unfolds or opens, and nothing takes, is never tried on anything.</summary>
    static bool ComesInHand(InventoryItem item) => item.AutoStartCombine || item.SupportedCombinations.Count > 0;

    /// <summary>For an item that looks different in the hand while it burns or steams.</summary>
    protected static Texture2D Cursor(Cut look, bool lit = false) => CursorPicture.Held(nameof(Cursor), () => look, lit);

    /// <summary>A picture that a graph shows over the whole screen.</summary>
    protected static SceneObject FullImage(Cut look)
    {
        var picture = new SceneObject(nameof(FullImage));
        picture.Add(new SpriteWrapper { Sprite = new(look) });
        return picture;
    }

    /// <param name="name">INV_KEY; in the bar it is called by the text of that id.</param>
    /// <param name="graphs">
    /// They answer what it is used on, and say by that what it fits. Without one that answers the lens, the text KEY_DESC describes it.
    /// </param>
    protected Item Item(string name, Cut look, params GraphComponent[] graphs)
    {
        var thing = new SceneObject(name);
        thing.SetParent(shelf);
        return new Item(thing, look, graphs);
    }
}

namespace Lantern;

/// <summary>Something that the player can carry.</summary>
public sealed class InventoryItem : Behaviour
{
    public const string Lens = "INV_LENS";

    public GameManager.GameManagerEvent? GraphClick { get; set; }

    /// <summary>Hears the name of what it is combined with.</summary>
    public GameManager.GameManagerParamEvent? GraphCombine { get; set; }
    public GameManager.GameManagerEvent? GraphInspect { get; set; }

    /// <summary>Raised with the item when its picture has changed.</summary>
    public event GameManager.GameManagerParamEvent? OnIndexChanged;

    /// <summary>Its looks in the bar, and which of them it begins with.</summary>
    public List<Sprite> InventoryTextures { get; set; } = [];
    public int DefaultInventoryTexture { get; set; }

    /// <summary>The cursor while it is held, and over what it could be used on.</summary>
    public Texture2D? CursorTexture { get; set; }
    public Texture2D? CursorHightlightTexture { get; set; }

    /// <summary>The same two for its later looks, by their number, where they differ.</summary>
    public Dictionary<int, (Texture2D Cursor, Texture2D Highlight)> LaterCursors { get; } = [];

    /// <summary>The two for the look that it has now.</summary>
    public (Texture2D? Cursor, Texture2D? Highlight) CurrentCursors =>
        LaterCursors.TryGetValue(InventoryTextureIndex, out var later) ? later : (CursorTexture, CursorHightlightTexture);

    /// <summary>Over it in the bar, in place of the hand.</summary>
    public Texture2D? CustomHandCursor { get; set; }

    /// <summary>The id of its name.</summary>
    public string Description { get; set; } = "";

    /// <summary>Clicked, it is taken in hand; else its graph answers the click.</summary>
    public bool AutoStartCombine { get; set; } = true;

    /// <summary>The thought about it on whatever has no reply of its own; without one the crossed cursor says no.</summary>
    public string PhraseElsewhere { get; set; } = "";

    /// <summary>Names of things and items; "*" alone is everything.</summary>
    public List<string> SupportedCombinations { get; set; } = [];

    public string ItemName { get; private set; } = "";
    public bool IsLens => ItemName == Lens;
    public Sprite? CurrentInventoryTexture => InventoryTextures.ElementAtOrDefault(InventoryTextureIndex);

    /// <summary>What it never fits in this room, each with a reply of its own.</summary>
    readonly HashSet<string> autoCombineWith = [];

    /// <summary>Of its picture. One that was stored for pictures which it no longer has does not count.</summary>
    public int InventoryTextureIndex
    {
        get
        {
            var flags = GameManager.Instance.Flags;
            var stored = flags.Exists(Flag) ? Math.Truncate(flags.GetFlagNumber(Flag)) : -1;
            return stored >= 0 && stored < InventoryTextures.Count ? (int)stored : DefaultInventoryTexture;
        }
    }

    string Flag => $"_{ItemName}_INDEX";

    public bool CombinesWith(string otherObjectId)
    {
        if (IsLens)
            return true;
        if (otherObjectId == Lens)
            return false;
        return SupportedCombinations is ["*"] || SupportedCombinations.Contains(otherObjectId) || autoCombineWith.Contains(otherObjectId);
    }

    public bool IsAutoCombinable(string Id) => !SupportedCombinations.Contains(Id) && autoCombineWith.Contains(Id);

    public void AddAutoCombinable(string name)
    {
        if (!autoCombineWith.Add(name))
            Log.Error($"Combinable {name} registers to inventory item {ItemName} more than once!");
    }

    public void ClearAutoCombinables() => autoCombineWith.Clear();

    /// <summary>Other pictures and cursors, seen at once, also in the player's hand.</summary>
    public void Dress(List<Sprite> pictures, Texture2D? cursor, Texture2D? highlight)
    {
        (InventoryTextures, CursorTexture, CursorHightlightTexture) = (pictures, cursor, highlight);
        OnIndexChanged?.Invoke(this);
        if (GameManager.Instance.Logic.CurrentInventoryItemCombining == this)
            GameManager.Instance.Input.StartCombinationMode(this);
    }

    /// <summary>It keeps that picture for the whole episode.</summary>
    public void SetInventoryTextureIndex(int newIndex)
    {
        if (newIndex < 0 || newIndex >= InventoryTextures.Count)
            return;
        GameManager.Instance.Flags.SetFlagNumber(Flag, newIndex);
        OnIndexChanged?.Invoke(this);
    }

    public void ClickDone() { }

    public void InvInspectDone() { }

    /// <summary>Nobody watches it any more.</summary>
    internal void ForgetWatchers() => OnIndexChanged = null;

    protected override void OnCreate() => ItemName = Get<IndexableItem>()?.ItemName ?? "";

    protected override void OnDestroy()
    {
        ForgetWatchers();
        (GraphClick, GraphCombine, GraphInspect) = (null, null, null);
        Log.Information($"Destroying inventory item {ItemName}");
    }
}

namespace Lantern;

/// <summary>Items can be used on it.</summary>
public sealed class CombinableObject : Usable
{
    /// <summary>An item that never fits here, and what the player thinks of it.</summary>
    /// <param name="IsRightIdea">It says what he wants to do, though his hands are enough for it: then he does that.</param>
    public sealed record AutoWrongObject(string InventoryItem, string PhraseId, bool IsRightIdea = false)
    {
        public override string ToString() => InventoryItem;
    }

    /// <summary>Used without walking there.</summary>
    public bool InmediateCombine { get; set; }

    /// <summary>Whatever can be used otherwise is a target, too, but a target made for certain items comes first.</summary>
    public bool YieldsToOthers { get; set; }
    public List<AutoWrongObject> WrongObjects { get; set; } = [];

    /// <summary>The thought about any other item, where its own would be out of place.</summary>
    public string PhraseForOthers { get; set; } = "";

    public string GetPhraseForItem(string ItemId) => WrongObjects.Find(wrong => wrong.InventoryItem == ItemId)?.PhraseId ?? "";

    /// <summary>What he does with his hands when he has tried that item.</summary>
    internal Usable? UseMeantBy(string item) =>
        WrongObjects.Find(wrong => wrong.InventoryItem == item) is { IsRightIdea: true }
            ? Object.Get<InteractiveObject>() ?? (Usable?)Object.Get<Door>()
            : null;

    internal override void SkipWalk() => InmediateCombine = true;

    protected override void Start() => this.WhenReady(TellItems);

    void TellItems()
    {
        foreach (var wrong in WrongObjects)
        {
            if (GameManager.Instance.Inventory.GetItemFromCatalog(wrong.InventoryItem) is { } item)
                item.AddAutoCombinable(ObjectName);
            else
                Log.Error($"{ObjectName} combinable does respond to inexistent inventory item: {wrong}");
        }
        foreach (var item in GameManager.Instance.Inventory.Catalogued.Where(item => !item.CombinesWith(ObjectName)))
        {
            var phrase = PhraseForOthers != "" ? PhraseForOthers : item.PhraseElsewhere;
            if (phrase == "")
                continue;
            WrongObjects.Add(new(item.ItemName, phrase));
            item.AddAutoCombinable(ObjectName);
        }
    }
}

namespace Lantern;

/// <summary>Found by its name, in graphs and in saved games, from its start until the room is left.</summary>
public sealed class IndexableItem : Behaviour
{
    public string ItemName => Object.Name;
    public ObjectDeactivable? ObjectDeactivable { get; private set; }
    public InteractiveObject? InteractiveObject { get; private set; }
    public InventoryItem? InventoryItem { get; private set; }
    public Door? Door { get; private set; }
    public ObjectStates? ObjectStates { get; private set; }
    public DialogActor? DialogActor { get; private set; }
    public CombinableObject? CombinableObject { get; private set; }
    public HoverObject? HoverObject { get; private set; }
    public CustomInteractive? CustomInteractive { get; private set; }

    protected override void OnCreate()
    {
        ObjectDeactivable = Get<ObjectDeactivable>();
        InteractiveObject = Get<InteractiveObject>();
        InventoryItem = Get<InventoryItem>();
        Door = Get<Door>();
        ObjectStates = Get<ObjectStates>();
        DialogActor = Get<DialogActor>();
        CombinableObject = Get<CombinableObject>();
        HoverObject = Get<HoverObject>();
        CustomInteractive = Get<CustomInteractive>();
    }

    protected override void Start() => this.WhenReady(() => GameManager.Instance.Logic.RegisterIndexableItem(this));

    protected override void OnDestroy() => GameManager.Instance.Logic?.UnregisterIndexableItem(this);
}

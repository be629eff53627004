namespace Lantern.Tests;

// Things and items. Whatever he uses has to answer.
public sealed partial class Robot
{
    /// <summary>In so many seconds after he has reached a thing, something has to happen.</summary>
    const float AnswerSeconds = 2;

    /// <summary>While he waits for a thing to answer: the traces of the game as it was without the answer.</summary>
    int? unanswered;

    /// <summary>The item that he used last was waved off with the cursor.</summary>
    public bool WasRefused { get; private set; }

    /// <summary>Uses a thing, a door or somebody, and stays until it has answered.</summary>
    public void Tap(string name)
    {
        Next(name);
        ExpectAnswer(() => Aim(name));
    }

    /// <summary>Taps it and does not wait: the next step comes while he is on his way.</summary>
    public void SetOutFor(string name)
    {
        Next(name);
        Aim(name)();
    }

    /// <summary>Takes something out of the inventory and uses it on a thing of the room, or on something else that is carried.</summary>
    public void Use(string item, string target)
    {
        Next($"{item}, {target}");
        ExpectAnswer(() => Aim(item, target));
    }

    /// <summary>The same, and does not wait.</summary>
    public void SetOutWith(string item, string target)
    {
        Next($"{item}, {target}");
        Aim(item, target)();
    }

    /// <summary>Looks at an item through the lens.</summary>
    public void Inspect(string item) => Use(InventoryItem.Lens, item);

    /// <summary>For an item that is not taken in hand, but does something by itself.</summary>
    public void Click(string item)
    {
        Next(item);
        TakeControl();
        if (!IsAnswered(() => hand.Press(SlotOf(item))))
            throw new Stuck("nothing happens");
    }

    /// <summary>Goes where it is seen, and gives back what is left for the hand to do.</summary>
    Action Aim(string name)
    {
        TakeControl();
        var place = Approach(Eyes.Find(name));
        return () => hand.Tap(place);
    }

    Action Aim(string item, string target)
    {
        TakeControl();
        if (Has(target))
            return () => hand.Use(SlotOf(item), SlotOf(target));
        var place = Approach(Eyes.Find(target), isTarget: true);
        return () => hand.Use(SlotOf(item), place);
    }

    /// <summary>While the view still glides, or at its very edge, he may miss; then he aims once more.</summary>
    void ExpectAnswer(Func<Action> aim)
    {
        var (act, view) = (aim(), Camera.Main!.Object.Position);
        if (!IsAnswered(act) && (Camera.Main?.Object.Position == view || !IsAnswered(aim())))
            throw new Stuck("nothing happens");
    }

    bool IsAnswered(Action act)
    {
        (unanswered, WasRefused) = (Traces.Fingerprint(), false);
        act();
        AwaitArrival();
        for (var left = AnswerSeconds; unanswered != null && left > 0; left -= World.FrameSeconds)
            Frame();
        var isAnswered = unanswered == null;
        unanswered = null;
        return isAnswered;
    }

    /// <summary>Once a frame. What changes while he aims or walks is no answer.</summary>
    void WatchForAnswer()
    {
        if (unanswered == null)
            return;
        WasRefused = Logic.CurrentState == LogicManager.LogicStates.InvalidSkip;
        var (isHolding, traces) = (Logic.CurrentState == LogicManager.LogicStates.Combining, Traces.Fingerprint());
        var isAnswered = !isHolding && (!HasControl || !IsWalking && traces != unanswered);
        unanswered = isAnswered ? null : traces;
    }

    static Button SlotOf(string item)
    {
        var frame = World.Current.Find<FrameInventory>()!;
        var place = Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().ToList().FindIndex(carried => carried.item.ItemName == item);
        return place >= 0 ? frame.Items[place].Object.GetBelow<Button>()! : throw new Stuck($"{item} is not carried");
    }
}

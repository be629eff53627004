using System.Numerics;
using static Lantern.Errand;
using static Lantern.InputManager;

namespace Lantern;

// Items in the player's hand, and what they are used on.
public sealed partial class LogicManager
{
    const float InvalidSeconds = 1;

    /// <summary>An item that is clicked while a text still goes, or a door falls to, is taken up when the player can act again.</summary>
    const float EagerSeconds = .8f;

    /// <summary>Between two steps of a script he may be free for a moment, and is not meant to be.</summary>
    const float SurelyFreeSeconds = .1f;

    (InventoryItem? Item, float Until) eager;
    float freeSeconds;

    /// <summary>The item in his hand.</summary>
    public InventoryItem? CurrentInventoryItemCombining { get; private set; }

    public void StartCombine(string ObjectId)
    {
        if (Game.Inventory.GetItemFromInventory(ObjectId) is not { } item)
        {
            Log.Information($"Cannot start combination, item: {ObjectId} not in the inventory!");
            return;
        }
        Log.Information($"Start combination mode with object: {ObjectId}");
        CurrentInventoryItemCombining = item;
        Pointer.StartCombinationMode(item);
        setLogicState(LogicStates.Combining);
    }

    public void EndCombine()
    {
        CurrentInventoryItemCombining = null;
        if (Cursor == CursorModes.Inventory)
            Cursor = CursorModes.Normal;
        if (state == LogicStates.Combining)
            setLogicState(LogicStates.Interactive);
    }

    /// <summary>An item of the bar was clicked.</summary>
    public void ProcessInventoryClick(InventoryItem item)
    {
        if (CurrentState == LogicStates.Interactive && Game.RoomBeingLoaded == "")
        {
            if (!IsReadingOn(Pointer.LastPosition))
                executeInvClick(item);
        }
        else if (CurrentState == LogicStates.Combining)
        {
            if (PutDown() is { } held && held != item)
                ExecuteCombine(held, item);
        }
        else if (CurrentState == LogicStates.NoInteractive)
        {
            eager = (item, World.Current.RealTime + EagerSeconds);
        }
    }

    void TakeUpEagerly()
    {
        if (eager.Item is not { } item)
            return;
        freeSeconds = IsFree && !CustceneEnabled ? freeSeconds + World.FrameSeconds : 0;
        if (World.Current.RealTime >= eager.Until)
            eager = default;
        if (freeSeconds < SurelyFreeSeconds)
            return;
        eager = default;
        if (item.AutoStartCombine && Game.Inventory.GetItemFromInventory(item.ItemName) == item)
            StartCombine(item.ItemName);
    }

    /// <param name="withObject">A thing of the room, or another item.</param>
    public void ExecuteCombine(InventoryItem invItem, Behaviour withObject)
    {
        ClearAllPendings();
        var target = withObject as CombinableObject;
        var other = withObject as InventoryItem;
        var name = target?.ObjectName ?? other?.ItemName ?? "";
        if (name == "")
            WrongCombination();
        else if (invItem.IsLens)
            executeInvInspect(other is { IsLens: false } ? other : null);
        else if (invItem.CombinesWith(name))
            Combine(invItem, target, name);
        else if (other is { IsLens: true })
            executeInvInspect(invItem);
        else if (other?.CombinesWith(invItem.ItemName) == true)
            executeCombineLogic(other, invItem.ItemName);
        else if (other != null && invItem.PhraseElsewhere != "")
            Game.StartRoutine(autoWrongCombinationCts(invItem.PhraseElsewhere));
        else
            WrongCombination();
    }

    /// <summary>The cursor says no for a moment.</summary>
    public void WrongCombination()
    {
        setLogicState(LogicStates.InvalidSkip);
        Cursor = CursorModes.Invalid;
        Game.StartRoutine(ReturnControlLater());
    }

    void executeInvClick(InventoryItem item)
    {
        if (item.AutoStartCombine)
        {
            StartCombine(item.ItemName);
        }
        else if (item.GraphClick is { } click)
        {
            currentInvClickObject = item;
            click();
            // what he was on his way to must not come between him and what he looks at
            if (CustceneEnabled)
                AbortMovement();
        }
        else
        {
            Log.Information($"Object: {item.ItemName} has no Click logic or no Click Event in the graph.");
        }
    }

    void executeInvInspect(InventoryItem? item)
    {
        if (item?.GraphInspect is { } inspect)
        {
            currentInspectInvObject = item;
            inspect();
        }
        else if (item != null)
        {
            Log.Information($"Inventory item: {item.ItemName} has no Inspect logic or not Inspect Event in the graph.");
        }
    }

    void processTapCombine(Vector3 screenPosition, Vector3 worldPosition, Behaviour? target)
    {
        if (UI.IsClickInInventoryArea(screenPosition))
            return;
        if (PutDown() is not { } held)
            return;
        if (held.IsLens && target?.Get<CombinableObject>() is { } use && held.SupportedCombinations.Contains(use.ObjectName))
        {
            Advice.TakeBack();
            Combine(held, use, use.ObjectName);
        }
        else if (held.IsLens)
            Advice.TellOfLens();
        else if (target is CombinableObject && CurrentFilter?.ApplyFilter(target) != false)
            ExecuteCombine(held, target);
        else if (target == null && Game.Input.TappedBeyondReach is { } dark)
            GoIntoTheDark(dark, held);
    }

    InventoryItem? PutDown()
    {
        var held = CurrentInventoryItemCombining;
        EndCombine();
        return held;
    }

    void Combine(InventoryItem item, CombinableObject? target, string name)
    {
        if (target is { InmediateCombine: false } && PlayerCharacter.OrNull() != null)
            SetOut(Purposes.Combine, target, item);
        else
            executeCombineLogic(item, name);
    }

    void executeCombineLogic(InventoryItem item, string otherObjectName)
    {
        if (item.IsAutoCombinable(otherObjectName))
        {
            Log.Information($"Executing AUTO-COMBINE of {item.ItemName} with {otherObjectName}");
            if (FindIndexableItem(otherObjectName)?.CombinableObject is { } target)
                AnswerFor(target, item.ItemName);
            return;
        }
        Log.Information($"Combining with {otherObjectName}: executing the graph of {item.ItemName}");
        item.GraphCombine?.Invoke(otherObjectName);
    }

    void AnswerFor(CombinableObject target, string item)
    {
        var (phrase, meant) = (target.GetPhraseForItem(item), target.UseMeantBy(item));
        if (phrase == "" && meant != null)
            SetOutAgain(new(meant));
        else
            target.StartRoutine(autoWrongCombinationCts(phrase, meant));
    }

    IEnumerator<Wait?> ReturnControlLater()
    {
        for (var left = InvalidSeconds; IsAtWork && state == LogicStates.InvalidSkip; left -= World.Current.Step)
        {
            if (left <= 0)
                ReturnControl();
            else
                yield return Wait.Frame;
        }
    }

    IEnumerator<Wait?> autoWrongCombinationCts(string phrase, Usable? then = null)
    {
        var isRead = false;
        StartCutscene();
        OnThinkPhraseContinue += Read;
        ThinkPhrase(phrase);
        yield return Wait.For(() => preThinkState == null);
        // the room was left
        if (!isRead)
            yield break;
        yield return Wait.Seconds(.1f);
        EndCutscene();
        if (then.OrNull() is { Object.IsActive: true } use)
            SetOutAgain(new(use));

        void Read()
        {
            OnThinkPhraseContinue -= Read;
            isRead = true;
        }
    }
}

using System.Numerics;
using static Lantern.Errand;

namespace Lantern;

// What is used is walked to first. The player has one errand at a time; the next one replaces it.
public sealed partial class LogicManager
{
    Errand? errand;

    /// <summary>A shut way out, pressed once more before it was open: he does not stop on the threshold.</summary>
    Usable? pressedAgain;

    /// <summary>While he walks on an errand or to a place that was tapped.</summary>
    CharacterMovement? pendingCharMovement;

    /// <summary>He has pressed the door to which he is on his way once more: he knows the short way.</summary>
    public bool IsInHaste => pressedAgain != null;

    internal bool IsOnWayOut => errand is { Target: null, WayOn: not null } && pendingCharMovement != null;

    public InteractiveObject? PendingInspect => Pending<InteractiveObject>(Purposes.Inspect);
    public InteractiveObject? PendingReact => Pending<InteractiveObject>(Purposes.React);
    public Door? PendingDoorClosed => Pending<Door>(Purposes.Door) is { IsClosed: true } door ? door : null;
    public Door? PendingDoorOpen => Pending<Door>(Purposes.Door) is { IsClosed: false } door ? door : null;
    public DialogActor? PendingActor
    {
        get => Pending<DialogActor>(Purposes.Talk);
        set => errand = value == null ? null : new(value) { Purpose = Purposes.Talk };
    }
    public InventoryItem? PendingCombineItem => errand?.Item;
    public string PendingCombineWith => Pending<CombinableObject>(Purposes.Combine)?.ObjectName ?? "";

    public Errand? SetOutFor => errand?.Target.OrNull() != null || pendingCharMovement.OrNull() != null ? errand : null;

    /// <summary>Something has halted him on his way.</summary>
    public void SetOutAgain(Errand halted)
    {
        if (halted.Target == null)
            WalkTo(halted.Place);
        else if (halted.Item == null)
            Choose(halted.Target, halted.Target.Object.Position);
        else if (Game.Inventory.GetItemFromInventory(halted.Item.ItemName) != null)
            ExecuteCombine(halted.Item, halted.Target);
    }

    public void ClearAllPendingObjects() => errand = null;

    public void ClearAllPendings()
    {
        ClearAllPendingObjects();
        clearPendingCharMovement();
    }

    /// <summary>He stops, and forgets what he wanted.</summary>
    public void AbortMovement() => pendingCharMovement.OrNull()?.AbortMovement();

    /// <summary>A graph sends him somewhere: what he had set out for is not done there.</summary>
    internal void DropErrandOf(CharacterMovement walker)
    {
        if (pendingCharMovement != walker)
            return;
        ClearAllPendingObjects();
        StopListening();
    }

    T? Pending<T>(Purposes purpose)
        where T : Usable => errand?.Purpose == purpose ? errand.Target as T : null;

    void processTapInteractive(Vector3 screenPosition, Vector3 worldPosition, Behaviour? target)
    {
        if (UI.IsClickInInventoryArea(screenPosition) || IsReadingOn(screenPosition))
            return;
        if (target != null || Game.Input.TappedBeyondReach is not { } dark)
        {
            Choose(target, worldPosition);
            return;
        }
        NotePress(dark);
        GoIntoTheDark(dark, null);
    }

    /// <summary>To where it is used: below a door there may be stairs.</summary>
    void GoIntoTheDark(Usable target, InventoryItem? item)
    {
        WalkTo(new(target.RallyPosition, 0));
        if (pendingCharMovement != null)
            errand = new(target, item) { Purpose = Purposes.Approach };
    }

    void Choose(Behaviour? target, Vector3 place)
    {
        switch (target)
        {
            case CustomInteractive:
                break;
            case InteractiveObject { InteractiveState: InteractiveObject.InteractiveStates.Inspect } thing:
                GoTo(thing, Purposes.Inspect, thing.InmediateInspect);
                break;
            case InteractiveObject { InteractiveState: InteractiveObject.InteractiveStates.React } thing:
                GoTo(thing, Purposes.React, thing.InmediateReact);
                break;
            case Door { IsImmediate: false } door when PlayerCharacter.OrNull() == null && CurrentFilter?.ApplyFilter(door) != false:
                GoThrough(door);
                break;
            case Door door:
                GoTo(door, Purposes.Door, door.IsImmediate);
                break;
            case DialogActor actor:
                GoTo(actor, Purposes.Talk, actor.IsImmediate);
                break;
            default:
                WalkOn(place);
                break;
        }
    }

    /// <summary>From the edge of the view on to the end of the room; pressed twice, out of it.</summary>
    void WalkOn(Vector3 place)
    {
        var view = Camera.Main?.Get<RoomCamera>();
        var meant = view?.MeantBy(place) ?? place;
        var way = view?.IsAtEdge(place) == true ? Game.Input.WayOutAt(meant) : null;
        // that end is not in view yet
        if (meant != place && way is { IsChosenFromNear: true })
            way = null;
        if (way != null && IsPressedAgain(way))
            Choose(way, meant);
        else
            WalkTo(meant, way);
    }

    void NotePress(Usable target) => pressedAgain = target.IsShut && IsPressedAgain(target) ? target : null;

    bool IsPressedAgain(Usable way) => errand?.IsPressedAgainBy(way) == true;

    /// <summary>If it is pressed now.</summary>
    internal bool LeavesAtOnceBy(Usable way) => IsPressedAgain(way) && way is { GoneThrough: true, IsShut: false };

    void GoTo(Usable target, Purposes purpose, bool atOnce)
    {
        if (CurrentFilter?.ApplyFilter(target) == false)
            return;
        NotePress(target);
        var isLeaving = LeavesAtOnceBy(target);
        if (!isLeaving && !atOnce && PlayerCharacter.OrNull() != null)
        {
            SetOut(purpose, target);
            return;
        }
        // whoever leaves walks on into the dark
        if (isLeaving)
            ClearAllPendingObjects();
        else
            ClearAllPendings();
        Do(new(target) { Purpose = purpose });
    }

    void WalkTo(Vector3 place, Usable? wayOn = null)
    {
        if (PlayerCharacter.OrNull() == null || CurrentFilter?.CanMove(place) == false)
            return;
        ClearAllPendings();
        errand = new(null, Place: place) { WayOn = wayOn };
        setPlayerInMotion(new(place.X, place.Y));
    }

    void SetOut(Purposes purpose, Usable target, InventoryItem? item = null)
    {
        errand = new(target, item) { Purpose = purpose };
        setPlayerInMotion(target.RallyPosition);
    }

    void setPlayerInMotion(Vector2 position)
    {
        if (PlayerCharacter.OrNull()?.Get<CharacterMovement>() is not { } movement)
            return;
        StopListening();
        pendingCharMovement = movement;
        movement.OnReachedDestination += player_reachedDestination;
        movement.SetDestination(position.X, position.Y, hurries: true);
    }

    void StopListening()
    {
        if (pendingCharMovement != null)
            pendingCharMovement.OnReachedDestination -= player_reachedDestination;
        pendingCharMovement = null;
    }

    /// <summary>Nobody hears of the end of this walk.</summary>
    void clearPendingCharMovement()
    {
        var movement = pendingCharMovement.OrNull();
        StopListening();
        movement?.AbortMovement();
    }

    /// <summary>What he does there can send him on another walk, so this one is over before it begins.</summary>
    void player_reachedDestination(bool reached)
    {
        StopListening();
        if (!reached)
            ClearAllPendingObjects();
        if (errand?.Target.OrNull() is not { } target)
            return;
        if (errand.Purpose == Purposes.Approach)
        {
            var item = errand.Item;
            ClearAllPendingObjects();
            if (!IsFree || !Game.Input.IsWithinReach(target))
                return;
            if (item != null)
                ExecuteCombine(item, target);
            else
                UseAtLast(target);
            return;
        }
        if (target is not Door || target.LookAt.OrNull() != null)
            PlayerCharacter.OrNull()?.Get<CharacterMovement>()?.LookAt(target);
        Do(errand);
    }

    /// <summary>What was pressed twice in the dark is gone through, like any other.</summary>
    void UseAtLast(Usable target)
    {
        var isHasty = pressedAgain == target;
        Choose(target, target.Object.Position);
        if (isHasty)
            pressedAgain = target;
    }
}

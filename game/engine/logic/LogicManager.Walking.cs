using System.Numerics;

namespace Lantern;

// What is used is walked to first. The player has one errand at a time; the next one replaces it.
public sealed partial class LogicManager
{
    /// <summary>At the edge of a wide room a press that comes later is one of its own.</summary>
    const float PressedTwiceSeconds = 1.5f;

    enum Purposes
    {
        None,
        Inspect,
        React,
        Door,
        Talk,
        Combine,

        /// <summary>It was tapped in the dark: he uses it when he has come near enough.</summary>
        Approach,
    }

    (Purposes Purpose, Usable? Target, InventoryItem? Item) errand;

    /// <summary>A shut door, pressed once more before it was open: he does not stop on the threshold.</summary>
    Door? pressedAgain;

    /// <summary>He has pressed the door to which he is on his way once more: he knows the short way.</summary>
    public bool IsInHaste => pressedAgain != null;

    /// <summary>Leads on from the end of the room to which he was sent last, if he was.</summary>
    Usable? wayAtEnd;

    float sentToEndAt;

    internal bool IsOnWayOut => wayAtEnd != null && errand.Target == null && pendingCharMovement != null;

    /// <summary>Where nothing waits for him.</summary>
    Vector3 sentTo;

    /// <summary>While he walks on an errand or to a place that was tapped.</summary>
    CharacterMovement? pendingCharMovement;

    public InteractiveObject? PendingInspect => Pending<InteractiveObject>(Purposes.Inspect);
    public InteractiveObject? PendingReact => Pending<InteractiveObject>(Purposes.React);
    public Door? PendingDoorClosed => Pending<Door>(Purposes.Door) is { IsClosed: true } door ? door : null;
    public Door? PendingDoorOpen => Pending<Door>(Purposes.Door) is { IsClosed: false } door ? door : null;
    public DialogActor? PendingActor
    {
        get => Pending<DialogActor>(Purposes.Talk);
        set => errand = value == null ? default : (Purposes.Talk, value, null);
    }
    public InventoryItem? PendingCombineItem => errand.Item;
    public string PendingCombineWith => Pending<CombinableObject>(Purposes.Combine)?.ObjectName ?? "";

    public Errand? SetOutFor
    {
        get
        {
            if (errand.Target.OrNull() is { } target)
                return new(target, errand.Item);
            return pendingCharMovement.OrNull() != null ? new(null, Place: sentTo) : null;
        }
    }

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

    public void ClearAllPendingObjects() => errand = default;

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
        where T : Usable => errand.Purpose == purpose ? errand.Target as T : null;

    void processTapInteractive(Vector3 screenPosition, Vector3 worldPosition, Behaviour? target)
    {
        if (UI.IsClickInInventoryArea(screenPosition) || IsReadingOn(screenPosition))
            return;
        var before = errand;
        if (target != null || Game.Input.TappedBeyondReach is not { } dark)
        {
            Choose(target, worldPosition);
            return;
        }
        GoIntoTheDark(dark, null);
        pressedAgain = pendingCharMovement != null && errand == before ? dark as Door : null;
    }

    /// <summary>To where it is used: below a door there may be stairs.</summary>
    void GoIntoTheDark(Usable target, InventoryItem? item)
    {
        WalkTo(new(target.RallyPosition, 0));
        if (pendingCharMovement != null)
            errand = (Purposes.Approach, target, item);
    }

    void Choose(Behaviour? target, Vector3 place)
    {
        switch (target)
        {
            case CustomInteractive:
                break;
            case InteractiveObject { InteractiveState: InteractiveObject.InteractiveStates.Inspect } thing:
                processInteractiveObjectInspect(thing);
                break;
            case InteractiveObject { InteractiveState: InteractiveObject.InteractiveStates.React } thing:
                processInteractiveObjectReact(thing);
                break;
            case Door { IsImmediate: true } door:
                GoTo(door, Purposes.Door, atOnce: true);
                break;
            case Door door:
                processWalkToDoor(door);
                break;
            case DialogActor actor:
                processWaltToActor(actor);
                break;
            default:
                WalkOn(place);
                break;
        }
    }

    /// <summary>From the edge of the view on to the end of the room; pressed twice, out of it. Later he only wants to get on.</summary>
    void WalkOn(Vector3 place)
    {
        var view = Camera.Main?.Get<RoomCamera>();
        var meant = view?.MeantBy(place) ?? place;
        var way = view?.IsAtEdge(place) == true && Game.Input.WayOutAt(meant) is var end and not Door { IsChosenFromNear: true } ? end : null;
        if (way != null && IsOnWayOut && wayAtEnd == way && World.Current.RealTime - sentToEndAt < PressedTwiceSeconds)
        {
            LeaveBy(way, meant);
            return;
        }
        WalkTo(meant);
        (wayAtEnd, sentToEndAt) = (way, World.Current.RealTime);
    }

    /// <summary>A way that he has gone before need not be watched again.</summary>
    void LeaveBy(Usable way, Vector3 place)
    {
        if (way is Door { GoneThrough: true, IsClosed: false } known && CurrentFilter?.ApplyFilter(known) != false)
        {
            ClearAllPendingObjects();
            GoThrough(known);
        }
        else if (way is InteractiveObject exit && IsKnown(exit))
        {
            GoTo(exit, Purposes.React, atOnce: true);
        }
        else
        {
            Choose(way, place);
        }
    }

    void processInteractiveObjectInspect(InteractiveObject intObject) => GoTo(intObject, Purposes.Inspect, atOnce: intObject.InmediateInspect);

    void processInteractiveObjectReact(InteractiveObject intObject) =>
        GoTo(intObject, Purposes.React, atOnce: intObject.InmediateReact || intObject == PendingReact && IsKnown(intObject));

    /// <summary>He has come that way, and pressed twice: as with a door, he need not walk there again to the end.</summary>
    static bool IsKnown(InteractiveObject exit) => exit.GoneThrough || IsWhereHeWas(exit.WayOutTo);

    static bool IsWhereHeWas(string room) => room != "" && room.Equals(Game.PreviousRoom, StringComparison.OrdinalIgnoreCase);

    void processWaltToActor(DialogActor actor) => GoTo(actor, Purposes.Talk, atOnce: actor.IsImmediate);

    void GoTo(Usable target, Purposes purpose, bool atOnce)
    {
        if (CurrentFilter?.ApplyFilter(target) == false)
            return;
        if (atOnce || PlayerCharacter.OrNull() == null)
        {
            ClearAllPendings();
            Do((purpose, target, null));
        }
        else
        {
            SetOut(purpose, target);
        }
    }

    void processWalkToDoor(Door door)
    {
        if (CurrentFilter?.ApplyFilter(door) == false)
            return;
        pressedAgain = door == PendingDoorClosed ? door : null;
        var isHasty = !door.IsClosed && door.GoneThrough && door == PendingDoorOpen;
        if (PlayerCharacter.OrNull() != null && !isHasty)
        {
            SetOut(Purposes.Door, door);
            return;
        }
        ClearAllPendingObjects();
        GoThrough(door);
    }

    void WalkTo(Vector3 place)
    {
        if (PlayerCharacter.OrNull() == null || CurrentFilter?.CanMove(place) == false)
            return;
        ClearAllPendings();
        sentTo = place;
        setPlayerInMotion(new(place.X, place.Y));
    }

    void SetOut(Purposes purpose, Usable target, InventoryItem? item = null)
    {
        errand = (purpose, target, item);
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
        if (!reached || errand.Target.OrNull() is not { } target)
        {
            ClearAllPendingObjects();
            return;
        }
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

    /// <summary>A door that was pressed twice in the dark is gone through, like any other.</summary>
    void UseAtLast(Usable target)
    {
        var door = pressedAgain;
        Choose(target, target.Object.Position);
        if (door is { IsClosed: true } && door == target)
            pressedAgain = door;
    }
}

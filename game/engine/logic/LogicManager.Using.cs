using static Lantern.Errand;

namespace Lantern;

// The player has arrived, or acts at once: the thing's own graph takes over, and tells when it is done.
public sealed partial class LogicManager
{
    InteractiveObject? currentInspectObject;
    InteractiveObject? currentReactObject;
    Door? currentDoor;
    Door? beingOpened;
    DialogActor? currentActor;
    InventoryItem? currentInspectInvObject;
    InventoryItem? currentInvClickObject;

    public void NotifyInteractiveObjectInspectDone() => Take(ref currentInspectObject)?.InspectDone();

    public void NotifyInteractiveObjectReactDone() => Take(ref currentReactObject)?.ReactDone();

    /// <summary>It may have been unlocked, and pressed twice.</summary>
    public void NotifyDoorLockedDone()
    {
        if (Take(ref currentDoor) is not { } door)
            return;
        door.LockedDone();
        if (door == pressedAgain && !door.IsClosed && !CustceneEnabled)
            Choose(door, default);
    }

    public void NotifyDoorOpenDone() => Take(ref currentDoor)?.OpenDone();

    public void NotifyActorDone() => Take(ref currentActor)?.CustomLogicDone();

    public void NotifyInvInspectDone() => Take(ref currentInspectInvObject);

    public void NotifyInvClickDone() => Take(ref currentInvClickObject);

    static T? Take<T>(ref T? running)
        where T : Behaviour
    {
        var done = running.OrNull();
        running = null;
        return done;
    }

    void Do(Errand what)
    {
        switch (what.Purpose, what.Target, what.Item)
        {
            case (Purposes.Inspect, InteractiveObject thing, _):
                executeInspect(thing);
                break;
            case (Purposes.React, InteractiveObject thing, _):
                thing.FlagUsed();
                executeReact(thing);
                break;
            case (_, Door { IsClosed: false } door, _):
                door.FlagUsed();
                GoThrough(door);
                break;
            case (_, Door { IsLocked: true } door, _):
                executeDoorLocked(door);
                break;
            case (_, Door door, _):
                beingOpened = door;
                door.OpenWithAnim(openAnimFinished);
                break;
            case (Purposes.Talk, DialogActor actor, _):
                executeActor(actor);
                break;
            case (Purposes.Combine, CombinableObject target, { } item):
                executeCombineLogic(item, target.ObjectName);
                break;
        }
        // unless he has been sent on another one meanwhile
        if (errand == what)
            ClearAllPendingObjects();
    }

    void openAnimFinished()
    {
        ReturnControl();
        if (Take(ref beingOpened) is { } door && door == pressedAgain)
            Choose(door, default);
    }

    void executeInspect(InteractiveObject thing) => HandOver(thing, thing.HasInspect ? thing.GraphInspect : null, ref currentInspectObject, "Inspect");

    void executeReact(InteractiveObject thing) => HandOver(thing, thing.HasReact ? thing.GraphReact : null, ref currentReactObject, "React");

    void executeDoorLocked(Door door) => HandOver(door, door.GraphDoorLocked, ref currentDoor, "Locked");

    void executeDoorOpen(Door door) => HandOver(door, door.IsClosed ? null : door.GraphDoorOpen, ref currentDoor, "Open");

    void GoThrough(Door door)
    {
        if (door.HasLogicWhenOpen)
            executeDoorOpen(door);
        // a script that is already leading him elsewhere goes first
        else if (Game.RoomBeingLoaded == "")
            Game.LoadRoom(door.Room, true);
    }

    static void HandOver<T>(T thing, GameManager.GameManagerEvent? hook, ref T? running, string what)
        where T : Usable
    {
        if (hook == null)
        {
            var kind = thing is Door ? "Door" : "Object";
            Log.Information($"{kind}: {thing.ObjectName} has no {what} logic or not {what} Event in the graph.");
            return;
        }
        running = thing;
        hook();
    }

    void executeActor(DialogActor actor)
    {
        if (!actor.HasCustomLogic)
        {
            Game.Dialogs.StartDialog(actor.Conversation);
            return;
        }
        currentActor = actor;
        actor.GraphExecute?.Invoke();
    }

    /// <summary>Loaded or not: an unloaded door stands so when its room opens.</summary>
    public void OpenDoor(string DoorName) => SetDoors(DoorName, open: true);

    public void CloseDoor(string DoorName) => SetDoors(DoorName, open: false);

    static void SetDoors(string name, bool open)
    {
        var doors = Array.FindAll(World.Current.FindAll<Door>(), door => door.Get<IndexableItem>()?.ItemName == name);
        foreach (var door in doors)
        {
            if (open)
                door.Open();
            else
                door.Close();
        }
        if (doors.Length == 0)
            Door.SetOpenInFlag(name, open);
    }
}

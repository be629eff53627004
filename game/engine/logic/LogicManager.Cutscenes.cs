using static Lantern.InputManager;

namespace Lantern;

// Who has control: a graph, a room change, or the player.
public sealed partial class LogicManager
{
    readonly Queue<string> eventsQueue = new();

    public bool CustceneEnabled { get; private set; }

    /// <summary>Cutscenes do not nest: one end gives control back.</summary>
    public void StartCutscene()
    {
        CustceneEnabled = true;
        PlayerCharacter.Living()?.SetControllable(false);
        SetLogicState(LogicStates.NoInteractive);
        Pointer.SetCursorMode(CursorModes.None);
    }

    public void EndCutscene()
    {
        PlayerCharacter.Living()?.SetControllable(true);
        ReturnControl();
        CustceneEnabled = false;
    }

    public void SetRoomLoading()
    {
        PlayerCharacter.Living()?.SetControllable(false);
        SetLogicState(LogicStates.NoInteractive);
        NearInteractionEnabled = false;
        Game.Inventory.ClearAllAutoCombinables();
        Pointer.SetCursorMode(CursorModes.None);
    }

    public void SetRoomLoaded() => ReturnControl();

    /// <summary>The event waits until the player can act.</summary>
    public void QueueBroadcastEvent(string eventName) => eventsQueue.Enqueue(eventName);

    /// <summary>One a frame.</summary>
    public void ProcessQueuedEvents()
    {
        if (CurrentState == LogicStates.Interactive && Pointer.CurrentCursorMode == CursorModes.Normal && eventsQueue.TryDequeue(out var next))
            StdSendCustomEvent.Broadcast(next);
    }
}

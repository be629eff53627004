namespace Lantern;

/// <summary>When a room listens to the buttons of mouse and controller.</summary>
static class TapGate
{
    public static bool AreTaken =>
        GameManager.Instance.CurrentRoom?.CurrState is Room.RoomStates.GRAPH_AWAKE or Room.RoomStates.GRAPH_START or Room.RoomStates.PLAYING;

    public static bool CanBeHeld => GameManager.Instance.CurrentRoom is { CurrState: not Room.RoomStates.WAITING_INIT };
}

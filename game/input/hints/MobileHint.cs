using static Lantern.LogicManager;

namespace Lantern;

/// <summary>Shows the player of a touch screen, in one or two rooms, how to reveal what can be used. It goes when he has done it.</summary>
public sealed class MobileHint : Behaviour
{
    bool completed;
    bool validRoom;
    bool active;

    /// <summary>In this run of the game, wherever it was.</summary>
    bool knowsHow;

    /// <summary>Their exact names.</summary>
    public string room1 { get; set; } = "";
    public string room2 { get; set; } = "";

    /// <summary>Seconds before it comes, and before it goes.</summary>
    public float creationDelay { get; set; }
    public float destructionDelay { get; set; }

    static bool IsInteractive => GameManager.Instance.Logic?.CurrentState == LogicStates.Interactive;

    /// <summary>Not before a room has told its beginning: over a black card the hint would help nobody.</summary>
    static bool RoomIsOpen => GameManager.Instance is { WaitingForFinishFade: false, CurrentRoom.CurrState: >= Room.RoomStates.PLAYING };

    public void CreatedRoom()
    {
        completed = false;
        var room = GameManager.Instance.CurrentRoomName;
        validRoom = room == room1 || room == room2;
    }

    public void FadeInConditionCheck()
    {
        knowsHow |= World.Current.Devices.Touches.Count >= 2;
        if (validRoom && !knowsHow && Controller.CurrentInputMode == InputMode.Touch && !active && !completed && IsInteractive && RoomIsOpen)
            StartRoutine(FadeIn());
    }

    public void FadeOutConditionCheck()
    {
        if (active && (World.Current.Devices.Touches.Count >= 2 || !IsInteractive))
            StartRoutine(FadeOut());
    }

    /// <summary>The first room of a run was there before the interface.</summary>
    protected override void OnEnable()
    {
        GameManager.Instance.OnRoomCreated += CreatedRoom;
        CreatedRoom();
    }

    protected override void OnDisable() => GameManager.Instance.OnRoomCreated -= CreatedRoom;

    protected override void Update()
    {
        FadeInConditionCheck();
        FadeOutConditionCheck();
    }

    IEnumerator<Wait?> FadeIn()
    {
        active = true;
        yield return Wait.Seconds(creationDelay);
        Get<Animator>()?.SetTrigger("FadeIn");
        Log.Information("Dentro de FadeIn");
    }

    IEnumerator<Wait?> FadeOut()
    {
        (active, completed) = (false, true);
        yield return Wait.Seconds(destructionDelay);
        Get<Animator>()?.SetTrigger("FadeOut");
        Log.Information("Dentro de FadeOut");
    }
}

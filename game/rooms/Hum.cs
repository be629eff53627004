namespace Lantern.Rooms;

/// <summary>A sound that a thing makes by itself for as long as its room is there: a fire, a clock, a drain.</summary>
public sealed class Hum : Behaviour
{
    public string Sound { get; set; } = "";

    protected override void Start() => StartRoutine(Begin());

    /// <summary>The room's graph may have put the fire out.</summary>
    IEnumerator<Wait?> Begin()
    {
        yield return Wait.For(() => GameManager.Instance.CurrentRoom.OrNull() is { CurrState: >= Room.RoomStates.GRAPH_START });
        GameManager.Instance.Audio.PlaySfx(Sound, source: Get<AudioSource>(), loop: true);
    }
}

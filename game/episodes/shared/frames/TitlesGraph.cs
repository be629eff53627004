namespace Lantern.Graphs;

/// <summary>The opening titles: one animation and one song. They take their time whatever the player does, and cut to the next room.</summary>
public abstract class TitlesGraph : Graph
{
    /// <summary>The song has to be over by then.</summary>
    public const float Seconds = 58;

    public required SceneObject OPENING_OBJECT;
    public SceneObject? SkipFT;

    [Names(Named.Floating)]
    public string SkipText = "";

    readonly string song;
    readonly string next;
    readonly float songFade;

    protected TitlesGraph([Names(Named.Song)] string song, [Names(Named.Room)] string next, float songFade = 0)
    {
        (this.song, this.next, this.songFade) = (song, next, songFade);
        OnRoom(Awake, Start, Exit);
    }

    /// <summary>Overridden where the plan chooses the room.</summary>
    protected virtual string RoomAfter => next;

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS_OPENING", toAll: true);
        _ = ShowFloatingText(SkipFT, SkipText);
        await SongMade(song);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        // there is nothing to tap, and it would lie on the picture
        SetCursorMode(InputManager.CursorModes.None);
        PlaySongInmediate(song, loop: false);
        _ = SetAnimatorState(OPENING_OBJECT, "OpeningSequence");
        await Delay(Seconds);
        StopSong(songFade);
        LoadRoom(RoomAfter, fadeOut: false);
    }

    async Chain Exit()
    {
        StopSong(songFade);
        SetCursorMode(InputManager.CursorModes.Normal);
        RoomExitDone();
    }
}

namespace Lantern.Graphs;

/// <summary>Names roll by to music. Each machine keeps the page of who brought the game to it.</summary>
public abstract class CreditsRoomGraph : Graph
{
    public Texture2D? cursor;
    public SceneObject? VellmoorCredits;
    public SceneObject? QuillhartCredits;

    protected CreditsRoomGraph() => OnRoom(Awake, Start, Exit);

    protected abstract void PlayMusic();

    protected virtual void StopMusic() => StopSong(0.1f);

    async Chain Awake()
    {
        RoomAwakeDone();
        PlayMusic();
    }

    async Chain Start()
    {
        ShowInventory(false);
        _ = DestroyObject(IsPlatform("Switch", "PS4", "XboxOne") ? VellmoorCredits : QuillhartCredits);
        RoomStartDone();
        SetCursorState(InputManager.CursorModes.Custom, cursor);
    }

    async Chain Exit()
    {
        StopMusic();
        RoomExitDone();
    }
}

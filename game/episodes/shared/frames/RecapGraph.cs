namespace Lantern.Graphs;

/// <summary>The story so far: a title and some pages, each tapped away. The episode is saved here, so that it can be continued from its first second.</summary>
public abstract class RecapGraph : Graph
{
    protected const float Fade = .3f;
    const float SentenceFade = .5f;

    public Texture2D? cursor;

    protected RecapGraph() => OnRoom(Awake, Start, Exit);

    /// <summary>Starts the song, awaits the title and the pages, and loads the next room.</summary>
    protected abstract Chain Tell();

    protected async Chain TitlePage()
    {
        await ShowTextLabel("previously_title", "PREVIOUSLY_TITLE", fadeTime: Fade);
        await WaitForClickUI();
        await HideTextLabel("previously_title", Fade);
    }

    /// <summary>A page is heard to turn, and its picture stays under those that follow.</summary>
    protected Chain TurnTo([Has<IndexableItem>, Has<SpriteRenderer>] SceneObject picture, [Names(Named.Title)] string sentence)
    {
        PlaySound("SFX_PAPER_PASSING");
        return ReadOn(picture, sentence);
    }

    /// <summary>One more sentence under the same picture. It has faded before the next one takes its place.</summary>
    protected async Chain ReadOn([Has<IndexableItem>, Has<SpriteRenderer>] SceneObject picture, [Names(Named.Title)] string sentence)
    {
        await PreviouslyPage(picture, sentence, hidesPicture: false);
        await Delay(SentenceFade);
    }

    async Chain Awake()
    {
        Savegame();
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        SetCursorState(InputManager.CursorModes.Custom, cursor);
        await Tell();
    }

    async Chain Exit()
    {
        StopSong(Fade);
        RoomExitDone();
    }
}

namespace Lantern.Graphs;

/// <summary>An ending: lines that write themselves, each tapped away, over pictures that fade one after another.</summary>
public abstract class EndingGraph : Graph
{
    public required SceneObject Text;

    readonly string song;

    protected EndingGraph([Names(Named.Song)] string song)
    {
        this.song = song;
        OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);
    }

    protected abstract AchievementIds Achievement { get; }

    /// <summary>Ends with the tap on the last line, which is still to be seen.</summary>
    protected abstract Chain Tell();

    protected async Chain Lines([Names(Named.Title)] params string[] lines)
    {
        foreach (var line in lines)
            await Line(line, hide: 1);
    }

    protected async Chain Line([Names(Named.Title)] string line, float hide)
    {
        await Write(line, InputManager.CursorModes.Normal);
        await HideTextLabel(Text, hide);
        SetCursorMode(InputManager.CursorModes.None);
    }

    /// <param name="waiting">The cursor from the last letter on.</param>
    protected async Chain Write([Names(Named.Title)] string line, InputManager.CursorModes waiting)
    {
        Text.Get<LocalizeLetterByLetterText>()?.SetId(line);
        // makes the label opaque again; it comes first, or it would wipe the first letter
        _ = ShowTextLabel(Text, "EMPTY_STRING");
        await ShowTextLabelLetterByLetter(Text, line);
        SetCursorMode(waiting);
        await WaitForClickUI();
    }

    protected Chain FadeAway([Names(Named.Here), Has<SpriteRenderer>] string picture) => ChangeSpriteRendererColor(picture, Color.White with { A = 0 }, 1.5f);

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        SetFadeDuration(999999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        PlaySong(song, loop: true);
        AchGrant(Achievement);
        AchCheck(AchievementIds.ACHIEVEMENT_34);
        CutsceneStart();
        await Delay(3);
        await FadeIn(2);
        await Delay(1);
        await Tell();
        await Close();
    }

    /// <summary>Evenly, beside the music and the light.</summary>
    async Chain FadeWords(float seconds)
    {
        var words = Text.Get<Label>()!;
        for (var left = seconds; left > 0; left -= World.Current.Step)
        {
            words.Color = words.Color with { A = left / seconds };
            await DelayFrame();
        }
        words.Color = words.Color with { A = 0 };
    }

    async Chain Close()
    {
        SetCursorMode(InputManager.CursorModes.None);
        _ = FadeWords(7);
        StopSong(10);
        await FadeOut(14);
        await Delay(3);
        LoadRoom("ep8_endingcredits", fadeOut: false);
    }
}

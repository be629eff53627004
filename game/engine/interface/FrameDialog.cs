using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>A line of a conversation in the colour of whoever says it, or up to four things to say.</summary>
public sealed class FrameDialog : UIFrame
{
    public enum DialogFrameModes
    {
        None,
        Phrase,
        Choices,
    }

    const int MAX_LINES = 2;

    /// <summary>After the answers have come: a thumb that only reads on would choose one that nobody has read.</summary>
    const float GlanceSeconds = .4f;

    /// <summary>In the place where it read on, a thumb goes on tapping a little longer.</summary>
    const float ThumbSeconds = 1.2f;

    DialogButton[] options = [];
    Button[] optionsButtons = [];
    Label[] optionsText = [];
    DialogFrameModes mode;
    bool talkVisible;
    DialogActor? currentActor;
    float fadeTimeLeft;
    float glanceTimeLeft;
    float sinceOffered;
    Vector2 placeOfReading;

    public float FadeDuration { get; set; } = .35f;
    public DialogButton Option1 { get; set; } = null!;
    public DialogButton Option2 { get; set; } = null!;
    public DialogButton Option3 { get; set; } = null!;
    public DialogButton Option4 { get; set; } = null!;
    public Label Phrase { get; set; } = null!;
    public CanvasGroup Options { get; set; } = null!;
    public Color OptionsUsedColor { get; set; } = Color.White;
    public Color OptionsUnusedColor { get; set; } = Color.White;

    /// <summary>The globe over whoever speaks.</summary>
    public Image Talk { get; set; } = null!;

    /// <summary>A tap must not pass over what nobody could read yet.</summary>
    public bool IsFading { get; private set; }

    /// <summary>Nobody speaks: a graph is at work in the middle of the talk.</summary>
    public bool IsSilent => mode == DialogFrameModes.Phrase && Phrase.Text == "";

    /// <summary>The globe goes along with the room, so it is placed when the cameras have moved.</summary>
    protected override int Turn => 200;

    /// <summary>Words of the talk are on the screen, or what can be answered.</summary>
    public bool IsHeard => Group.Interactable && mode != DialogFrameModes.None && !IsSilent;

    public void Show(bool show) => Group.Show(show);

    public void SetMode(DialogFrameModes newMode)
    {
        mode = newMode;
        if (mode == DialogFrameModes.Phrase)
            (Group.Interactable, Group.Alpha) = (true, 1);
        Phrase.Alpha = 0;
        Options.Show(mode == DialogFrameModes.Choices);
    }

    public void SetPhrase(string text)
    {
        if (LineLimit.Fit(Phrase, text, MAX_LINES) is { Length: > 0 } rest)
            Instance.Logic.DialogPendantPhrase(rest);
    }

    /// <summary>Nothing can be said before all of it can be read.</summary>
    public void SetChoices(string[] choices, bool[] choicesUsed)
    {
        (sinceOffered, placeOfReading) = (0, new(Instance.Input.LastPosition.X, Instance.Input.LastPosition.Y));
        for (var i = 0; i < options.Length; i++)
        {
            var isOffered = i < choices.Length;
            optionsButtons[i].Interactable = false;
            optionsText[i].Text = isOffered ? "· " + choices[i] : "";
            optionsText[i].Alpha = 0;
            if (!isOffered)
                continue;
            options[i].Get<Animator>()?.SetFloat("Used", choicesUsed[i] ? 1 : 0);
            optionsText[i].Color = choicesUsed[i] ? OptionsUsedColor : OptionsUnusedColor;
        }
        // the last one mostly ends the talk
        var offered = Math.Min(choices.Length, options.Length);
        var fresh = Array.IndexOf(choicesUsed, false, 0, offered);
        SetNext(fresh < 0 ? offered - 1 : fresh);
    }

    public void SetActor(DialogActor? actor)
    {
        Gesture(false);
        currentActor = actor;
        Gesture(true);
        Phrase.Color = actor?.ActorColor ?? Color.White;
        if (actor == null)
        {
            HideTalk();
            return;
        }
        Talk.Color = actor.ActorColor with { A = Talk.Color.A };
        if (Instance.GameUI.CanShowGlobe)
            (talkVisible, Talk.Alpha) = (true, 1);
        setTalkImagePosition();
    }

    public void StartFadeIn()
    {
        IsFading = true;
        fadeTimeLeft = FadeDuration;
        SetAlpha(0);
    }

    public void HideTalk()
    {
        Gesture(false);
        (talkVisible, Talk.Alpha) = (false, 0);
    }

    public void Option1Clicked() => Choose(0);

    public void Option2Clicked() => Choose(1);

    public void Option3Clicked() => Choose(2);

    public void Option4Clicked() => Choose(3);

    void SetNext(int answer)
    {
        for (var i = 0; i < options.Length; i++)
            options[i].Object.GetBelow<AnswerGround>()!.IsNext = i == answer;
        options[answer].Object.LieLowest();
    }

    /// <summary>A finger hits the whole row, and the last one lies where the thumb rests.</summary>
    void Choose(int answer)
    {
        var isReadingOn = Controller.CurrentInputMode == InputMode.Touch && sinceOffered < ThumbSeconds;
        if (!isReadingOn || !options[answer].Get<Rectangle>()!.Contains(placeOfReading))
            Instance.Logic.DialogChoicePick(answer);
    }

    protected override void OnCreate()
    {
        Show(false);
        options = [Option1, Option2, Option3, Option4];
        optionsButtons = [.. options.Select(option => option.Get<Button>()!)];
        optionsText = [.. options.Select(option => option.Object.Child("text")!.Get<Label>()!)];
        HideTalk();
    }

    protected override void Update()
    {
        Options.BlocksPointer = mode == DialogFrameModes.Choices && !IsFading && (glanceTimeLeft -= World.Current.Step) <= 0;
        sinceOffered += World.Current.Step;
        if (!IsFading)
            return;
        fadeTimeLeft -= World.Current.Step;
        SetAlpha(Math.Clamp(1 - fadeTimeLeft / FadeDuration, 0, 1));
        if (fadeTimeLeft > 0)
            return;
        IsFading = false;
        glanceTimeLeft = GlanceSeconds;
        for (var i = 0; mode == DialogFrameModes.Choices && i < options.Length; i++)
            optionsButtons[i].Interactable = optionsText[i].Text != "";
    }

    protected override void LateUpdate()
    {
        if (!talkVisible || currentActor.OrNull() == null)
            return;
        setTalkImagePosition();
        Talk.Alpha = talkVisible ? 1 - Darkness : 0;
    }

    /// <summary>The globe pales with whoever is under it, though his words can be read in the dark.</summary>
    static float Darkness => Instance.GameUI is { FaderVisible: true } cover ? cover.FaderColor.A : 0;

    /// <summary>Whoever speaks is seen to do so.</summary>
    void Gesture(bool speaks) => currentActor.OrNull()?.Object.GetAbove<Animator>()?.SetBool("talk", speaks);

    void SetAlpha(float alpha)
    {
        if (mode == DialogFrameModes.Phrase)
            Phrase.Alpha = alpha;
        for (var i = 0; mode == DialogFrameModes.Choices && i < optionsText.Length; i++)
            optionsText[i].Alpha = alpha;
    }

    void setTalkImagePosition()
    {
        if (currentActor.OrNull()?.GlobePosition.OrNull() is not { } place)
        {
            HideTalk();
            return;
        }
        Talk.Object.Position = place.Position;
        Talk.Object.LocalScale = currentActor!.InvertGlobe ? new(-1, 1, 1) : new(1, 1, 1);
    }
}

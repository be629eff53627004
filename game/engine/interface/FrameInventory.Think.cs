using static Lantern.GameManager;

namespace Lantern;

// The thoughts of the player's character, in the place of the items.
public sealed partial class FrameInventory
{
    const int MAX_THINK_LINES = 2;

    bool isBetaSlot;
    bool fadingThinkIn;
    bool fadingThinkOut;
    float fadeTimeLeft;
    int currentBetaIndex = -1;

    public event GameManagerEvent? ThinkFadeInDone;
    public event GameManagerEvent? ThinkFadeOutDone;

    public Label Think { get; set; } = null!;
    public float ThinkFadeDuration { get; set; } = .5f;

    // Asks testers to fill in a form.
    public Label Beta { get; set; } = null!;
    public Button BetaButton { get; set; } = null!;

    /// <summary>Fades in a thought where there is none to be seen.</summary>
    public void ShowThink()
    {
        if (!isBetaSlot)
            EndBetaSlot();
        if (Think.Alpha != 0)
            return;
        fadingThinkIn = true;
        fadeTimeLeft = ThinkFadeDuration;
        ShowInventory(false);
    }

    /// <summary>What does not fit is shown after the next tap.</summary>
    public void SetThinkText(string text)
    {
        if (Think.Alpha == 0)
            ShowThink();
        applyTextWithLineLimits(text);
    }

    public void FadeOutThinkPhrase()
    {
        if (Think.Alpha == 0)
            return;
        Think.Alpha = 1;
        if (Beta.Alpha != 0)
            Beta.Alpha = 1;
        fadingThinkOut = true;
        fadeTimeLeft = ThinkFadeDuration;
    }

    /// <summary>At once; a fade under way goes on.</summary>
    public void HideThinkUI() => Think.Alpha = 0;

    /// <summary>At once, with whatever fade is under way.</summary>
    public void DropThinkPhrase()
    {
        fadingThinkIn = fadingThinkOut = false;
        HideThinkUI();
        EndBetaSlot();
    }

    public void ShowBetaSlot(int index)
    {
        currentBetaIndex = index;
        isBetaSlot = true;
        Beta.Text = Locale.Localize("BETASLOT_BUTTON");
        BetaButton.Interactable = BetaButton.Get<Image>()!.TakesPointer = true;
        ShowThink();
    }

    public void BetaButton_Click() => Instance.Logic.LaunchBetaslotForm(currentBetaIndex);

    protected override void Update()
    {
        updateThinkFades();
        UpdateNames();
    }

    void updateThinkFades()
    {
        if (fadingThinkIn)
        {
            fadeTimeLeft -= World.Current.Step;
            SetThinkAlpha(1 - fadeTimeLeft / ThinkFadeDuration);
            if (fadeTimeLeft <= 0)
            {
                fadingThinkIn = false;
                ThinkFadeInDone?.Invoke();
            }
        }
        if (!fadingThinkOut)
            return;
        fadeTimeLeft -= World.Current.Step;
        SetThinkAlpha(fadeTimeLeft / ThinkFadeDuration);
        if (fadeTimeLeft > 0)
            return;
        EndBetaSlot();
        fadingThinkOut = false;
        ThinkFadeOutDone?.Invoke();
    }

    void applyTextWithLineLimits(string text)
    {
        if (LineLimit.Fit(Think, text, MAX_THINK_LINES) is { Length: > 0 } rest)
            Instance.Logic.ThinkPhrasePendant(rest);
    }

    /// <summary>Its button lies over the room, and must not take the pointer from there unseen.</summary>
    void EndBetaSlot()
    {
        isBetaSlot = BetaButton.Interactable = BetaButton.Get<Image>()!.TakesPointer = false;
        Beta.Alpha = 0;
    }

    void SetThinkAlpha(float alpha)
    {
        Think.Alpha = Math.Clamp(alpha, 0, 1);
        if (isBetaSlot)
            Beta.Alpha = Think.Alpha;
    }
}

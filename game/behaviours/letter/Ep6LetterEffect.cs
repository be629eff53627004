using static Lantern.LogicManager;

namespace Lantern;

/// <summary>Writes the last line of the letter on the screen before the player's eyes.</summary>
public sealed class Ep6LetterEffect : Behaviour
{
    const string Writing = "SFX_LETTER_ADD_CLUE";

    Label label = null!;
    string firstBlock = "";
    string lastClue = "";
    float timeLeft;
    int currChar;
    bool audioPlaying;
    bool running;

    public event GameManager.GameManagerEvent? Finished;

    public float TimePerLetter { get; set; } = .05f;

    GrowingSheet Sheet => label.Object.GetAbove<GrowingSheet>()!;
    static LogicManager Logic => GameManager.Instance.Logic;
    static AudioManager Audio => GameManager.Instance.Audio;

    /// <summary>The letter is on the screen already.</summary>
    public void StartEffect()
    {
        label = GameManager.Instance.GameUI.GetPaperLabel();
        var text = label.Text.EndsWith('\n') ? label.Text[..^1] : label.Text;
        var clue = text.LastIndexOf('\n') + 1;
        (firstBlock, lastClue) = clue > 0 ? (text[..clue], text[clue..]) : ("", label.Text);
        Sheet.Whole = firstBlock + lastClue;
        label.Text = firstBlock;
        if (audioPlaying)
            Audio.StopSfx(Writing, 0);
        (audioPlaying, running) = (false, true);
        StopRoutines();
        StartRoutine(Reveal());
    }

    /// <summary>The player's tap completes the line.</summary>
    IEnumerator<Wait?> Reveal()
    {
        var controller = World.Current.Find<Controller>();
        while (running)
        {
            if (!Logic.IsPaused && controller?.Tap() == true)
                Finish();
            else if (!Logic.IsPaused)
                Write();
            yield return Wait.Frame;
        }
    }

    /// <summary>It begins when the letter waits for the player, and ends with the line or when the letter has gone.</summary>
    void Write()
    {
        if (!audioPlaying && Logic.CurrentState == LogicStates.PaperSkip)
        {
            Audio.PlaySfx(Writing, loop: true);
            (audioPlaying, currChar, timeLeft) = (true, 0, TimePerLetter);
        }
        if (!audioPlaying || (timeLeft -= World.Current.Step) > 0)
            return;
        timeLeft = TimePerLetter;
        if (++currChar < lastClue.Length && Logic.CurrentState is LogicStates.PaperSkip or LogicStates.WaitForFrames)
            label.Text = firstBlock + lastClue[..currChar];
        else
            Finish();
    }

    void Finish()
    {
        label.Text = firstBlock + lastClue;
        Sheet.Whole = "";
        (audioPlaying, running) = (false, false);
        Finished?.Invoke();
        Audio.StopSfx(Writing, .25f);
    }
}

using static Lantern.LogicManager;

namespace Lantern;

/// <summary>Writes the last line of the letter on the screen before the player's eyes.</summary>
public sealed class Ep6LetterEffect : Behaviour
{
    const string Writing = "SFX_LETTER_ADD_CLUE";

    Label label = null!;
    string firstBlock = "";
    string lastClue = "";
    Routine? writing;

    public event GameManager.GameManagerEvent? Finished;

    public float TimePerLetter { get; set; } = .05f;

    static LogicManager Logic => GameManager.Instance.Logic;

    /// <summary>The letter is on the screen already.</summary>
    public void StartEffect()
    {
        label = GameManager.Instance.GameUI.GetPaperLabel();
        var text = label.Text.EndsWith('\n') ? label.Text[..^1] : label.Text;
        var clue = text.LastIndexOf('\n') + 1;
        (firstBlock, lastClue) = clue > 0 ? (text[..clue], text[clue..]) : ("", label.Text);
        label.Text = firstBlock;
        StopRoutine(writing);
        writing = StartRoutine(Write());
    }

    /// <summary>It begins when the letter waits for the player; his tap, or the letter's end, completes the line.</summary>
    IEnumerator<Wait?> Write()
    {
        var hub = World.Current.Find<Controller>();
        var written = -1;
        var left = TimePerLetter;
        while (true)
        {
            if (Logic.IsPaused)
            {
                yield return Wait.Frame;
                continue;
            }
            if (hub?.Tap() == true || written >= lastClue.Length)
            {
                Complete();
                yield break;
            }
            if (written < 0 && Logic.CurrentState == LogicStates.PaperSkip)
            {
                written = 0;
                if (GameManager.Instance.Audio.GetPlayingSfx(Writing) == null)
                    GameManager.Instance.Audio.PlaySfx(Writing, loop: true);
            }
            if (written >= 0 && written < lastClue.Length && (left -= World.Current.Step) <= 0)
            {
                label.Text += lastClue[written++];
                left = TimePerLetter;
                if (written == lastClue.Length || Logic.CurrentState is not (LogicStates.PaperSkip or LogicStates.WaitForFrames))
                {
                    Complete();
                    yield break;
                }
            }
            yield return Wait.Frame;
        }
    }

    void Complete()
    {
        label.Text = firstBlock + lastClue;
        Finished?.Invoke();
        GameManager.Instance.Audio.StopSfx(Writing, .25f);
    }
}

namespace Lantern.Graphs;

/// <summary>A find after which the letter gains a line.</summary>
public abstract class LetterClueGraph : Graph
{
    /// <summary>Ends when the page has been read and put away; the cutscene goes on.</summary>
    protected async Chain WriteClue(int number)
    {
        FlagStringSet("UNLOCKED_CLUE", $"{number}");
        Nested<ep6_letter_show_last>().In();
        await LetterEffect();
        AfterWriting();
        // the tap that cuts the writing short must not put the page away too
        await DelayFrame();
        if (!HasPutPaperDown)
            await WaitForClick();
        CutsceneStart();
        await HidePaperUI();
    }

    protected virtual void AfterWriting() { }
}

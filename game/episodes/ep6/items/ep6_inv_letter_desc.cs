namespace Lantern.Graphs;

/// <summary>The letter, as far as it has written itself.</summary>
public sealed class ep6_inv_letter_desc : Graph
{
    public ep6_inv_letter_desc()
    {
        OnInvClick(Read);
        OnInvInspect(Read);
    }

    async Chain Read()
    {
        CutsceneStart();
        if (FlagStringGet("UNLOCKED_CLUE") == "")
            FlagStringSet("UNLOCKED_CLUE", "1");
        AbortMovement();
        var clue = FlagStringGet("UNLOCKED_CLUE");
        if (clue is "3" or "4" or "5" or "6")
            await ShowPaperUI("CLUE1_CLUE2", PaperSound.None, hideOnSkip: false);
        if (clue is "5" or "6")
            await ShowPaperUI("CLUE3_CLUE4", PaperSound.None, hideOnSkip: false);
        var last = clue switch
        {
            "2" => "CLUE1_CLUE2",
            "3" => "CLUE3",
            "4" => "CLUE3_CLUE4",
            "5" => "CLUE5",
            "6" => "CLUE5_CLUE6",
            _ => "CLUE1",
        };
        await ShowLastPage(last, PaperSound.None);
        // control comes back when the page is gone, or the click that puts it away would open the letter again
        await HidePaperUI();
        CutsceneEnd();
        InvClickDone();
    }
}

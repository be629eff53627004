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
        if (FlagStringCheck("UNLOCKED_CLUE", "1"))
            await ShowPaperUI("CLUE1", PaperSound.None);
        else
            await ShowPaperUI("CLUE1_CLUE2", PaperSound.None);
        CutsceneEnd();
        InvClickDone();
    }
}

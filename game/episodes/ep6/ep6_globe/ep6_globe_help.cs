namespace Lantern.Graphs;

/// <summary>The three pages of the log, as often as he likes.</summary>
public sealed class ep6_globe_help : Graph
{
    public ep6_globe_help() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI("CLUE1_GLOBE", PaperSound.None, hideOnSkip: false);
        await ShowPaperUI("CLUE2_GLOBE", PaperSound.None, hideOnSkip: false);
        await ShowPaperUI("CLUE3_GLOBE", PaperSound.None);
        ShowInventory(false);
        CutsceneEnd();
        InvInspectDone();
    }
}

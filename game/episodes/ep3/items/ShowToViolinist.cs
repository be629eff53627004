namespace Lantern.Graphs;

/// <summary>A piece of the singer's costume is shown to the violinist; the flag tells the conversation which.</summary>
public abstract class ShowToViolinist : Graph
{
    protected ShowToViolinist([Names(Named.Flag)] string flag) => OnCombine("CMB_VIOLINIST", () => Show(flag));

    async Chain Show(string flag)
    {
        CutsceneStart();
        FlagBoolSet(flag, true);
        await PlayDialog("ep3_violinist_combo");
        FlagBoolSet(flag, false);
        CutsceneEnd();
    }
}

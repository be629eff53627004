namespace Lantern.Graphs;

/// <summary>The candle brings out the rest of the numbers.</summary>
public sealed class ep5_inv_cypher : Ep5PictureItemGraph
{
    public required SceneObject RomanLetters_Complete;
    public required SceneObject RomanLetters_Incomplete;

    public ep5_inv_cypher()
    {
        OnCombine("INV_CANDLE", Warm);
        OnInvInspect(Read);
        OnInvClick(Click);
    }

    static bool IsWarmed => FlagBoolCheck("PAPER_ILUMINATED");

    async Chain Warm()
    {
        if (IsWarmed)
        {
            await ThinkInCutscene("INV_COMB_CYPHER_ALREADY");
            return;
        }
        CutsceneStart();
        await PlaySoundToEnd("SFX_CYPHER");
        await ThinkOver(RomanLetters_Complete, "INV_COMB_CYPHER");
        FlagBoolSet("PAPER_ILUMINATED", true);
        CutsceneEnd();
    }

    async Chain Read()
    {
        CutsceneStart();
        await (IsWarmed ? ThinkOver(RomanLetters_Complete, "INV_COMB_CYPHER") : ThinkOver(RomanLetters_Incomplete, "INV_INCOMPLETE_TEXT"));
        CutsceneEnd();
        InvInspectDone();
    }

    async Chain Click()
    {
        if (IsWarmed)
            await Read();
        else
            InvStartCombine("INV_CYPHER");
    }
}

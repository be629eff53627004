namespace Lantern.Graphs;

/// <summary>He reads what lies on the coffin.</summary>
public sealed class ep7_holeBottom_main_coffin_React : Graph
{
    public ep7_holeBottom_main_coffin_React() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        DisableObject(Self);
        EnableObject("INT_MAIN_COFFIN2");
        await Think("MAIN_COFFIN_1");
        await Delay(1);
        await PlayCharacterAnimation("", PickPing);
        DisableObject("GFX_PAPER_HOLEBOTTOM");
        await PlayCharacterAnimation("", PickPong);
        await LeafThrough("COFFIN_PAPER_1", "COFFIN_PAPER_2", "COFFIN_PAPER_3");
        CutsceneEnd();
        ReactDone();
    }
}

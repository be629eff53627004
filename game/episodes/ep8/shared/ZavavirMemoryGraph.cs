namespace Lantern.Graphs;

/// <summary>A memory in which Zavavir thinks three thoughts.</summary>
public abstract class ZavavirMemoryGraph : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string ZAVAVIR_1 = "";

    [Names(Named.Thought, Needed = true)]
    public string ZAVAVIR_2 = "";

    [Names(Named.Thought, Needed = true)]
    public string ZAVAVIR_3 = "";

    protected async Chain Dawn()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("AMB_ZAVAVIRS", loop: true);
        await FadeIn(3);
    }

    protected async Chain Brood()
    {
        await Delay(2);
        await Think(ZAVAVIR_1);
        await Think(ZAVAVIR_2);
        await Think(ZAVAVIR_3);
        ShowInventory(false);
    }
}

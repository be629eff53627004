namespace Lantern.Graphs;

/// <summary>Opens the close-up of the altar with that number.</summary>
public abstract class AltarChoiceGraph : Graph
{
    public string SymbolNumber = "1";

    protected AltarChoiceGraph() => OnInspect(Go);

    async Chain Go()
    {
        CutsceneStart();
        FlagStringSet("CHAPEL_ALTAR_SYMBOL", SymbolNumber);
        LoadRoom("ep7_ruinedChapelAltar", true);
    }
}

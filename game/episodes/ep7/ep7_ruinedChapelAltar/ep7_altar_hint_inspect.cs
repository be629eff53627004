namespace Lantern.Graphs;

/// <summary>To another altar.</summary>
public sealed class ep7_altar_hint_inspect : Graph
{
    public string SymbolNumber = "1";

    public ep7_altar_hint_inspect() => OnInspect(Go);

    async Chain Go()
    {
        CutsceneStart();
        FlagStringSet("CHAPEL_ALTAR_SYMBOL", SymbolNumber);
        LoadRoom("ep7_ruinedChapelAltar", true);
    }
}

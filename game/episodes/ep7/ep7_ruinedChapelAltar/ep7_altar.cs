namespace Lantern.Graphs;

/// <summary>Empty it is described; else it gives its board back.</summary>
public sealed class ep7_altar : Graph
{
    public required SceneObject Altar;

    public ep7_altar()
    {
        OnInspect(Describe);
        OnReact(TakeBack);
    }

    async Chain Describe()
    {
        CutsceneStart();
        var symbol = GetAltarSymbolIndex(Altar.Name);
        if (FlagBoolCheck("ALTAR_PUZZLE_SOLVED"))
            await Think("ALTAR_PUZZLE_SOLVED_PHRASE");
        else
            await Think(symbol >= 0 ? $"SYMBOL_{symbol + 1}_DESC" : $"{Altar.Name}_DESC");
        CutsceneEnd();
        InvInspectDone();
        InspectDone();
    }

    async Chain TakeBack()
    {
        CutsceneStart();
        var board = GetAltarClapName(Altar.Name);
        RemoveClap(Altar.Name);
        InventoryAddItem(board);
        CutsceneEnd();
        ReactDone();
    }
}

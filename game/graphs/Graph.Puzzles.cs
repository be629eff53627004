namespace Lantern.Graphs;

// What single rooms and items can do.
public abstract partial class Graph
{
    /// <summary>Whether all four dishes stand in their places.</summary>
    protected static bool AllDishesOnCheck()
    {
        var node = The<Act_AllDishesOnCheck>();
        node.In();
        return node.True;
    }

    /// <summary>The item that lies on an altar, or none.</summary>
    protected static string GetAltarClapName([Names(Named.Here), Has<Altar>] ObjectRef altar)
    {
        The<Act_GetAltarClapName>().In(altar.Object, altar.Name, out var item);
        return item;
    }

    protected static int GetAltarSymbolIndex([Names(Named.Here), Has<Altar>] ObjectRef altar)
    {
        The<Act_GetAltarSymbolIndex>().In(altar.Object, altar.Name, out var symbol);
        return symbol;
    }

    protected static void PutClapOnAltar([Names(Named.Here), Has<Altar>] ObjectRef altar, int symbol) =>
        The<Act_PutClapOnAltar>().In(altar.Object, altar.Name, symbol);

    protected static void RemoveClap([Names(Named.Here), Has<Altar>] ObjectRef altar) => The<Act_RemoveClap>().In(altar.Object, altar.Name);

    /// <param name="solved">What the puzzle sets by itself; it is named here for the check, which reads names from calls.</param>
    protected static void UpdateAltarPuzzle(
        [Names(Named.Here), Has<AltarPuzzle>] ObjectRef puzzle,
        [Names(Named.Flag)] string solved = AltarPuzzle.PUZZLE_SOLVED_FLAG
    ) => The<Act_UpdateAltarPuzzle>().In(puzzle.Object, puzzle.Name);

    protected static bool BlanketIsBurning()
    {
        var node = The<Act_Ep5BlanketIsBurning>();
        node.In();
        return node.Yes;
    }

    protected static void BurnBlanket() => The<Act_Ep5BurnBlanket>().In();

    protected static bool TeapotIsHot()
    {
        var node = The<Act_EP6TeapotIsHot>();
        node.In();
        return node.Yes;
    }

    protected static void HotTeapot() => The<Act_EP6HotTeapot>().In();

    protected static void DialAdvance([Has<Ep6RadioDial>] SceneObject? dial) => The<Act_Ep6DialAdvance>().In(dial);

    protected static void DialUpdate([Has<Ep6RadioDial>] SceneObject? dial) => The<Act_Ep6DialUpdate>().In(dial);

    protected static void UpdateRadio() => The<Act_Ep6UpdateRadio>().In();

    /// <summary>Ends when the newest line of the letter is written.</summary>
    protected Chain LetterEffect() => Run(new Act_Ep6LetterEffect(), node => node.In());

    protected static void MazeCheckBranches() => The<Act_Ep6MazeCheckBranches>().In();

    protected static void MazeDoorClick(SceneObject? door) => The<Act_Ep6MazeDoorClick>().In(door);

    protected static SceneObject? MazeGetSpawnPoint()
    {
        The<Act_Ep6MazeGetSpawnPoint>().In(out var point);
        return point;
    }

    /// <summary>None without a compass.</summary>
    protected static Ep6InvCompass.CompassStates? CompassState
    {
        get
        {
            var node = The<Act_Ep6CompassGetState>();
            node.In();
            return node.State;
        }
    }
}

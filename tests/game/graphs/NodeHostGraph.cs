/*
 * Opens the graph's own helpers to tests, either by taking in a single node or by running short
 * chains that note when an awaited step is over.
 */
namespace Lantern.Graphs;

/// <summary>Takes any node into a graph, and makes the player a drawn figure.</summary>
public sealed class NodeHostGraph : Graph
{
    public T Take<T>(T node)
        where T : GraphLogic => Own(node);

    public async Chain Climb(string figure, string movement, List<string> heard)
    {
        // The word is added only once this has completed, so a listener can tell waiting from
        // done.
        await StartFakeAnimation(figure, movement);
        heard.Add("climbed");
        FinishFakeAnimation(figure);
    }

    public void AskAround()
    {
        // The single | does not short-circuit, so every question is asked whatever the earlier
        // ones answer.
        _ = FlagBoolCheck("RAIN") | FlagNumberCheck("STEPS", 2).LessThan | Once("RANG") | InventoryHasObject("INV_KEY") | PreviousRoomIs("house_hall");
        _ = SoundPlaying("FX_DOOR_OPEN") | IsAnimatorInState(Player, "Idle") | IsInventoryVisible() | FindObject("INT_CLOCK") == GetCharacter("Porter");
        MakeVisible("INT_CLOCK");
        SetActive(Self, true);
        CharacterLookAt("Porter", Player);
    }

    public async Chain HideAllTaken(IReadOnlyList<string> names, List<string> heard)
    {
        await HideTaken(names);
        heard.Add("hidden");
    }
}

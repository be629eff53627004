namespace Lantern.Graphs;

/// <summary>Takes any node into a graph, and makes the player a drawn figure.</summary>
public sealed class Stagehand : Graph
{
    public T Take<T>(T node)
        where T : GraphLogic => Own(node);

    public async Chain Climb(string figure, string movement, List<string> heard)
    {
        await StartFakeAnimation(figure, movement);
        heard.Add("climbed");
        FinishFakeAnimation(figure);
    }

    public async Chain HideAllTaken(IReadOnlyList<string> names, List<string> heard)
    {
        await HideTaken(names);
        heard.Add("hidden");
    }
}

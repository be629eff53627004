namespace Lantern.Graphs;

/// <summary>Raises the output of a number from 1 to 9, and none for any other.</summary>
[Palette("Graphs", "ep4_Switch")]
public sealed class ep4_switchTo9 : GraphLogic
{
    public event GraphEventHandler? Output1;
    public event GraphEventHandler? Output2;
    public event GraphEventHandler? Output3;
    public event GraphEventHandler? Output4;
    public event GraphEventHandler? Output5;
    public event GraphEventHandler? Output6;
    public event GraphEventHandler? Output7;
    public event GraphEventHandler? Output8;
    public event GraphEventHandler? Output9;

    /// <summary>One whose outputs all lead to the same step, each with its number.</summary>
    public static ep4_switchTo9 To(Action<int> step)
    {
        var node = new ep4_switchTo9();
        node.Output1 += (_, _) => step(1);
        node.Output2 += (_, _) => step(2);
        node.Output3 += (_, _) => step(3);
        node.Output4 += (_, _) => step(4);
        node.Output5 += (_, _) => step(5);
        node.Output6 += (_, _) => step(6);
        node.Output7 += (_, _) => step(7);
        node.Output8 += (_, _) => step(8);
        node.Output9 += (_, _) => step(9);
        return node;
    }

    public void In(int CurrentOutput)
    {
        GraphEventHandler?[] outputs = [Output1, Output2, Output3, Output4, Output5, Output6, Output7, Output8, Output9];
        outputs.ElementAtOrDefault(CurrentOutput - 1)?.Invoke(this, EventArgs.Empty);
    }
}

namespace Lantern.Graphs;

/// <summary>A thing in two copies, and an area before it: the plain copy is shown while somebody stands there, else the one in the foreground.</summary>
public abstract class StepBefore : Graph
{
    protected StepBefore([Names(Named.Object), Names(Named.Shown)] string plain, [Names(Named.Object), Names(Named.Shown)] string foreground) =>
        OnTrigger(_ => Swap(foreground, plain), _ => Swap(plain, foreground));

    static async Chain Swap(string hidden, string shown)
    {
        DisableObject(hidden);
        EnableObject(shown);
    }
}

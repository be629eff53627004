namespace Lantern.Graphs;

/// <summary>Turns one picture; the others can be turned meanwhile.</summary>
public sealed class ep6_silhouettes_button : Graph
{
    [Names(Named.Object)]
    public string VisualObject = "";

    public ep6_silhouettes_button() => OnReact(Turn);

    async Chain Turn()
    {
        var showsA = GetState(VisualObject) == "SideA";
        DisableObject(Self);
        await SetState(VisualObject, showsA ? "TurningToB" : "TurningToA");
        EnableObject(Self);
        await SetState(VisualObject, showsA ? "SideB" : "SideA");
        ReactDone();
    }
}

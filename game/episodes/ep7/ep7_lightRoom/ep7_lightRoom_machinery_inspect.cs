namespace Lantern.Graphs;

/// <summary>Asks for the line about the machinery.</summary>
public sealed class ep7_lightRoom_machinery_inspect : Graph
{
    public ep7_lightRoom_machinery_inspect() => OnInspect(Look);

    async Chain Look()
    {
        InspectDone();
        SendCustomEvent("INSPECT_MACHINE_EVENT", toAll: true);
    }
}

namespace Lantern.Graphs;

/// <summary>Asks for the line about the lamp.</summary>
public sealed class ep7_lightRoom_spotlight_inspect : Graph
{
    public ep7_lightRoom_spotlight_inspect() => OnInspect(Look);

    async Chain Look()
    {
        InspectDone();
        SendCustomEvent("INSPECT_LIGHT_EVENT", toAll: true);
    }
}

/*
 * Starts the machinery on ACTIVATE_MACHINERY if oil and gear are both in; the line about its
 * condition is asked for either way.
 */
namespace Lantern.Graphs;

/// <summary>With wheel and oil both in, the machinery runs.</summary>
public sealed class ep7_lightRoom_machinery_fixed : Graph
{
    public ep7_lightRoom_machinery_fixed() => OnCustomEvent("ACTIVATE_MACHINERY", TryToRun);

    async Chain TryToRun()
    {
        SendCustomEvent("INSPECT_MACHINE_EVENT", toAll: true);
        if (!AllFlags("OIL_ON_MACHINE", "GEAR_INSTALLED"))
            return;
        // Set before the event below, whose receiver reads it to choose the lamp's state.
        FlagBoolSet("MACHINERY_FIXED", true);
        PlaySound("SFX_MACHINERY", loop: true);
        SendCustomEvent("ACTIVATE_LIGHTHOUSE", toAll: true);
    }
}

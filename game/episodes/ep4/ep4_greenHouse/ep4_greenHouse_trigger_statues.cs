namespace Lantern.Graphs;

/// <summary>The statues keep still while he is near.</summary>
public sealed class ep4_greenHouse_trigger_statues : Graph
{
    public ep4_greenHouse_trigger_statues() => OnTrigger(enter: async _ => StopSound("FX_STATUES", .5f), exit: async _ => PlaySound("FX_STATUES", loop: true));
}

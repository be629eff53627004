namespace Lantern.Graphs;

/// <summary>The balustrade before the steps makes way for whoever stands behind it.</summary>
public sealed class ep1_frontDoor_trigger_fg : Graph
{
    public ep1_frontDoor_trigger_fg() => OnTrigger(enter: async _ => DisableObject("foreground_stairs"), exit: async _ => EnableObject("foreground_stairs"));
}

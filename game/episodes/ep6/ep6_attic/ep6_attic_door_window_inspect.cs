/*
 * Leads from the attic's port straight into the room ep6_window.
 */
namespace Lantern.Graphs;

public sealed class ep6_attic_door_window_inspect : Graph
{
    public ep6_attic_door_window_inspect() => OnInspect(async () => LoadRoom("ep6_window", true));
}

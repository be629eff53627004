/*
 * Answers the locked door with the inherited TurnAway, going back to idle.
 */
namespace Lantern.Graphs;

public sealed class ep8_m1Office_door : MemoryDoorGraph
{
    public ep8_m1Office_door() => OnDoorLocked(() => TurnAway(backToIdle: true));
}

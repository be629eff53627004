/*
 * Answers the door's opening with the inherited TurnAway, without going back to idle.
 */
namespace Lantern.Graphs;

public sealed class ep8_m1Study_door : MemoryDoorGraph
{
    public ep8_m1Study_door() => OnDoorOpen(() => TurnAway(backToIdle: false));
}

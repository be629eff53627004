namespace Lantern.Graphs;

/// <summary>The first time he is shown straight into the parlour; after that he finds his own way, by the yard.</summary>
public sealed class ep7_map_door_manor : Graph
{
    public ep7_map_door_manor() => OnDoorOpen(GoIn);

    async Chain GoIn() => LoadRoom(Once("MANOR_FIRST_TIME") ? "ep7_parlour" : "ep7_yard", fadeOut: true);
}

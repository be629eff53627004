namespace Lantern.Graphs;

/// <summary>He leaves by the gate to the town, and the room is told that it stands open from now on.</summary>
public sealed class ThroughTheTownGate : Graph
{
    public ThroughTheTownGate() => OnDoorOpen(Leave);

    async Chain Leave()
    {
        SendCustomEvent(ep3_room_bookstoreEntrance.GateOpened, toAll: true);
        LoadRoom("ep3_sewerEntrance", fadeOut: true);
    }
}

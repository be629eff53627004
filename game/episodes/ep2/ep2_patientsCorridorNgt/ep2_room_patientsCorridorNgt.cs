namespace Lantern.Graphs;

/// <summary>Whoever stays two minutes in the dreamt ward sees who hides there.</summary>
public sealed class ep2_room_patientsCorridorNgt : NightmareRoomGraph
{
    protected override async Chain Meanwhile()
    {
        await Delay(120);
        _ = SetAnimatorState("roro_secret", "RoroAnimation");
    }
}

namespace Lantern.Rooms;

/// <summary>Three gates in the fog, and a stage boat that has only one side.</summary>
public sealed class ep3_fogSea : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates();
        At(Clearing, 660, Boat()).Hotspot("INT_FOG_BOAT");
        Runs(
            new ep3_room_fogSea_Component
            {
                Spawpoints = Spawns,
                AS_DOOR1 = voices[0],
                AS_DOOR2 = voices[1],
                AS_DOOR3 = voices[2],
                AS_CRICKETS = Crickets(),
            }
        );
    }
}

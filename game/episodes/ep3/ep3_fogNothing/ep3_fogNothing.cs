namespace Lantern.Rooms;

/// <summary>Three gates in the fog, and an empty frame.</summary>
public sealed class ep3_fogNothing : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates();
        At(Clearing, 660, Easel()).Hotspot("INT_FOG_FRAME");
        Runs(
            new ep3_room_fogNothing_Component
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

namespace Lantern.Rooms;

/// <summary>Three gates in the fog, and a scarecrow in evening dress.</summary>
public sealed class ep3_fogCrows : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates();
        At(Clearing, 660, CoatStand()).Hotspot("INT_FOG_SCARECROW");
        Runs(
            new ep3_room_fogCrows_Component
            {
                Spawpoints = Spawns,
                AS_DOOR1 = voices[0],
                AS_DOOR2 = voices[1],
                AS_DOOR3 = voices[2],
                AS_CRICKETS = Crickets(),
                NEXT_RIGHT_SOUND = "FX_FOG_CROWS",
            }
        );
    }
}

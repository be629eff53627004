namespace Lantern.Rooms;

/// <summary>The first three gates of the fog, and a fallen weathercock.</summary>
public sealed class ep3_fogWind : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates();
        At(Clearing, 660, Sails(110).Raised(110)).Hotspot("INT_FOG_VANE");
        Runs(
            new ep3_room_fogWind_Component
            {
                Spawpoints = Spawns,
                AS_DOOR1 = voices[0],
                AS_DOOR2 = voices[1],
                AS_DOOR3 = voices[2],
            }
        );
    }
}

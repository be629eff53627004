namespace Lantern.Rooms;

/// <summary>Three gates in the fog, before rows of pasteboard waves, and a boat that has only one side.</summary>
public sealed class ep3_fogSea : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates(Ep3Fog.Brine);
        At(Clearing + 40, 716, Ep3Fog.HalfBoat()).UsedFrom(Clearing - 230, 760).Hotspot("INT_FOG_BOAT");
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

    protected override void FarOff()
    {
        Paste(2100, 470, Lighthouse(lit: false).Muted(), .7f, .42f);
        Ray("2100,136 2100,150 300,330 300,0", .4f, 0);
        Paste(0, 460, Ep3Fog.Rollers(FarWidth / .4f), .82f, .4f);
        Paste(-60, 530, Ep3Fog.Rollers(FarWidth / .7f), .72f, .7f);
        Paste(-20, 630, Ep3Fog.Rollers(FarWidth / 1.2f), .58f, 1.2f);
    }
}

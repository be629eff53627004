namespace Lantern.Rooms;

/// <summary>Three gates in the fog, and nothing else but what hangs from above: ropes, sandbags and an empty frame.</summary>
public sealed class ep3_fogNothing : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates(Ep3Fog.Blank);
        Hang(Clearing, 470, Ep3Fog.EmptyFrame()).Within("1330,330 1550,330 1550,620 1330,620").UsedFrom(Clearing - 200, 740).Hotspot("INT_FOG_FRAME");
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

    protected override void FarOff()
    {
        for (var x = 30; x < FarWidth; x += 110)
            Paste(x, 0, Ep3Fog.Sandbag(300 + x * 37 % 900), .8f, .36f);
        Fog(200, 640, .7f, 7);
        for (var x = 120; x < FarWidth; x += 370)
            Paste(x, 0, Ep3Fog.Sandbag(90 + x * 53 % 330), .52f, .8f);
    }
}

namespace Lantern.Rooms;

/// <summary>Three gates in the fog, on a field of stooks, and a scarecrow in evening dress to show them in.</summary>
public sealed class ep3_fogCrows : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates(Ep3Fog.Straw);
        At(Clearing, 716, Ep3Fog.Scarecrow()).Size(1.2f).UsedFrom(Clearing - 210, 760).Hotspot("INT_FOG_SCARECROW");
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

    protected override void FarOff()
    {
        Moon(1200, 300, 150);
        Field(.82f, 500, .2f);
        Paste(2050, 520, Tree(620, 4, .2f, 6), .7f, .8f);
        Paste(240, 540, Tree(620, 7, -.2f, 6), .7f, .7f);
        Field(.72f, 570, .36f);
        Field(.6f, 650, .6f);
    }

    void Field(float tone, float y, float size)
    {
        Hill(tone + .06f, $"0,{y} ~800,{y - 10} ~1800,{y + 6} {FarWidth},{y - 6}");
        for (var x = 90 * size; x < FarWidth; x += 520 * size)
            Paste(x, y + 8, Ep3Fog.Stook(), tone - .06f, size);
    }
}

namespace Lantern.Rooms;

/// <summary>Three gates in the fog, among drowned steeples; one of these has dropped its weathercock.</summary>
public sealed class ep3_fogWind : MazeRoom
{
    protected override void Build()
    {
        var voices = ThreeGates(Ep3Fog.Lilac);
        At(Clearing, 716, Ep3Fog.Weathercock()).UsedFrom(Clearing - 210, 760).Hotspot("INT_FOG_VANE");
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

    protected override void FarOff()
    {
        for (var x = 60; x < FarWidth; x += 230)
            Paste(x, 700, Church(700 + x % 7 * 50).Silhouette().Leaning(x % 3 * .07f - .07f), .8f, .36f);
        Fog(360, 720, .8f, 4);
        for (var x = 260; x < FarWidth; x += 690)
            Paste(x, 800, Church(900).Silhouette().Leaning(x % 4 * .1f - .1f), .62f, .7f).Flip();
        Billows(.86f, $"-40,620 400,560 900,620 1400,570 2000,620 2500,560 {FarWidth},610 {FarWidth},740 -40,740", low: .98f, puff: 40);
    }
}

/*
 * Paints the vault, carpet and skylight first, then lays the doors and hotspots over them. The
 * near door on the left opens only onto a refusal, while the lit, curtained way at the far end
 * leads on to ep7_holeBottom. The room graph receives the spawn points last, after the doors have
 * been declared.
 */
namespace Lantern.Rooms;

/// <summary>A green vault under the lake, with fish over its skylight. A red carpet runs down it past a cloakroom, to one warm door.</summary>
public sealed class ep7_passage : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Haze) = (Ep7FrameMoods.Deep, 0);
        Depth(back: 560, far: .42f, near: .95f, vanishing: 1060, tone: .12f);
        Backlight(1060, 440, 1500, .5f);
        Bays("900,560 900,380 ~960,280 ~1060,250 ~1160,280 1220,380 1220,560", nearest: 1300, count: 7, far: .92f, near: .5f, rib: 30);
        Paving(Ground.Slabs, "900,560 1220,560 1480,750 1920,750 1920,1090 0,1090 0,750 640,750", .76f, .4f);
        Carpet();
        Murk(1060, 500, 1400, .7f);
        Skylight();
        Outside(Moods.Ember, () => Mass(.7f, "1430,752 1430,340 ~1520,250 ~1670,226 ~1820,250 1900,340 1900,752", low: .86f, cover: Cover.Stone));
        Ray("1430,752 1900,752 1920,900 1240,900", .4f, 0, warm: true);
        Ray("180,756 340,756 560,900 160,900", .5f, 0);

        // LeadsTo names the chapel, but the attached graph answers the opening of the door with
        // the CANT_GO_BACK thought.
        Paste(260, 760, Lancet(), .1f, .8f).UsedFrom(290, 780).LeadsTo<ep7_ruinedChapel>(null, new ep7_passage_blocked_door_Component()).StandsOpen();
        Paste(580, 500, Ep7Depths.Nearly(), .3f, .9f).UsedFrom(830, 740).Hotspot("INT_PASSAGE_CHALK");
        Particles(640, 540, Weather.Motes(200, 200));
        Paste(1520, 764, Ep7Depths.Cloaks(5, tie: true), .07f, .86f).UsedFrom(1350, 790).Hotspot("INT_PASSAGE_COATS");
        Spot("720,4 1400,4 1390,96 ~1060,62 730,96").Hotspot("INT_PASSAGE_SKYLIGHT").WithoutWalking();
        LitWay<ep7_holeBottom>(1060, 562, Curtained());
        Walk = "980,566 1140,566 1380,780 1380,826 200,826 200,768 700,768";
        Runs(new ep7_room_passage_Component { SpawnPoints = Spawns });
    }

    void Skylight()
    {
        const string Glass = "560,-20 1560,-20 1400,110 ~1060,70 720,110";
        Inset(1060, 45, 0, Glass, () =>
        {
            Backlight(1060, 0, 900);
            Paste(1060, 40, Ep7Playhouse.Shoal(11, 700, 80), .3f);
        });
        // Five glazing bars fan out from the middle one. For i = 0 the bar goes from (-400, 20) to
        // (-280, -100); for i = 2 it drops straight from (0, 20) to (0, -76).
        Paste(1060, 0, new Cut().Repeat(5, (cut, i) => cut.Line(7, $"{(i - 2) * 200},20 {(i - 2) * 140},{-76 - Math.Abs(i - 2) * 12}")), .1f);
        // Scaling x by 1.3 spreads the shafts as they fall. The one at 740 lands between 632 and
        // 792, the one at 1220 between 1256 and 1416.
        foreach (var x in new[] { 740, 940, 1220 })
            Ray($"{x},96 {x + 110},90 {x * 1.3f - 170},760 {x * 1.3f - 330},760", .14f, 0);
        foreach (var (x, h) in new[] { (700, 260), (1540, 190) })
            Paste(x, -10, new Cut().Put(Ep7Playhouse.Weed(h, 6), turn: 180), .04f);
    }

    /// <summary>
    /// Negative y points down the screen in these shapes, so the runner widens from the far door
    /// towards the viewer. The gap between the two shapes is a tear, and the thin lines are
    /// creases.
    /// </summary>
    void Carpet()
    {
        var runner = new Cut()
            .Accent.Shape("-44,0 44,0 62,-70 30,-78 44,-92 -68,-86")
            .Shape("-72,-104 -10,-98 74,-108 150,-380 60,-350 20,-390 -150,-380 -112,-250 -70,-232 -102,-210");
        Paste(1060, 562, runner.Flame.Line(2, "-36,0 -58,-84").Line(3, "-62,-108 -88,-200").Line(3, "62,-110 128,-366"), .3f);
    }
}

namespace Lantern.Rooms;

/// <summary>One long stair hangs on ropes among the clouds, and the crows queue on its rail for the gods.</summary>
public sealed class ep8_templeStairs : RoomScene
{
    protected override void Build()
    {
        Mood = Ep8Forest.Green;
        Depth(back: 290, far: .4f, near: .5f, tone: .06f);
        Glare = .2f;
        PaintClouds();
        PaintStair();

        LeftEdge.UsedFrom(110, 782).LeadsTo<ep8_temple>();
        Paste(330, 772, Ep8Temple.Notice(), .06f, .7f).UsedFrom(190, 782).Hotspot("INT_STAIRS_NOTICE").Refuses(("INV_FEATHER", "FEATHER_WITH_NOTICE"));
        Spot("980,410 1440,185 1460,250 1000,470").UsedFrom(900, 600).Hotspot("INT_STAIRS_QUEUE").Refuses(("INV_FEATHER", "FEATHER_WITH_QUEUE"));
        LitWay<ep8_templeTop>(1700, 300, Lancet(280, 580));
        Walk = "40,768 500,768 1500,292 1800,292 1800,320 1510,320 520,798 40,798";
        FloorMaterial = "FS_WOOD";
        Runs(new ep8_templeStairs_Component { SpawnPoints = Spawns });
    }

    void PaintClouds()
    {
        Backlight(1650, 160, 1900);
        Mass(.92f, "-9,-9 1929,-9 1929,1090 -9,1090", low: .56f);
        Gleam(1600, 160, 1500, 1000, .9f);
        foreach (var reach in new[] { 0, 420, 860 })
            Ray($"1700,-9 1760,-9 {reach + 200},900 {reach},900", .22f, 0);
        Billows(.56f, "-40,-40 760,-40 700,90 520,150 460,270 240,330 -40,420", low: .66f, puff: 50);
        Billows(.16f, "-40,-40 460,-40 400,70 220,120 150,220 -40,270", low: .34f, puff: 44);
        Billows(.95f, "600,900 860,680 1150,640 1330,520 1600,500 1760,410 1980,400 1980,900", low: .5f, puff: 50);
        Billows(.56f, "900,900 1200,740 1480,700 1640,600 1980,560 1980,900", low: .26f, puff: 44);
        for (var x = 700; x < 2000; x += 170)
            Paste(x, 1000, Ep8Forest.Tree(), .08f, .32f + x / 9000f + x % 3 * .03f);
    }

    void PaintStair()
    {
        foreach (var x in new[] { 620, 900, 1180, 1460, 1860 })
            Paste(x, MathF.Max(310, 790 - (x - 500) * .48f), new Cut().Box(-2, 0, 4, 900).Put(Ep8Rigging.Sandbag(80), size: .7f), .05f);
        Paste(500, 790, Treads(25, 40, 19.3f), .03f);
        Paste(500, 782, Banister(2000, 965, 170), .05f, .5f);
        Mass(.03f, "-9,780 540,780 540,812 440,860 400,1090 -9,1090");
        Mass(.03f, "1490,302 1929,302 1929,340 1490,346");
        for (var i = 0; i < 9; i++)
            Paste(1000 + i * 54, 453 - i * 26, Crow(i % 4 == 1 ? Bird.LooksBack : Bird.Stands), .03f, .7f);
    }
}

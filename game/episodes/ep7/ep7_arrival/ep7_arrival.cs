namespace Lantern.Rooms;

/// <summary>A small boat on a great stillness. The picture goes on under the water, where he cannot see: the theatre is there, with its lamp lit.</summary>
public sealed class ep7_arrival : NarratedRoom
{
    const float Journey = 9;
    const float Surface = 540;

    protected override void Build()
    {
        (Mood, Width, Glare, Haze) = (Ep7FrameMoods.Straw, 3400, .15f, 0);
        Sky();
        Outside(Ep7FrameMoods.Deep, UnderWater);
        Landing();
        Cut[] strokes = [.. Enumerable.Range(0, 24).Select(step => Ep7Mourning.Ferry(Ep7Villagers.Boatman, MathF.Sin(step * MathF.Tau / 24)))];
        var ferry = Paste(700, Surface + 4, strokes[0], .03f, .36f);
        Always(4, ferry.Cue.Turns(time => 1.2f * MathF.Sin(time * MathF.Tau / 4)).Cycles(6, strokes));
        AtFirst(13, ferry.Cue.Goes((0, 330, Surface + 4), (13, 700, Surface + 4)));
        Cue[] crossing = [CameraObject.Cue.Goes((0, 960, 540), (Journey, 2440, 540)), ferry.Cue.Goes((0, 700, Surface + 4), (Journey, 1900, Surface + 4))];
        CameraObject.State("Travelling", Journey, crossing).Raises("Travelling", Journey - 1, "fadeout");
        Runs(new ep7_room_arrival_Component { Camera = CameraObject });
    }

    void Sky()
    {
        Heavens(800, Surface, .7f, .97f);
        Paste(700, 450, new Cut().Oval(0, 0, 150), 1);
        Shadow("1540,120 1940,120 1780,540 1340,540", .08f);
        Shadow("1640,120 1800,120 1640,540 1450,540", .08f);
        Billows(.7f, "-60,-60 3460,-60 3460,200 2600,130 1900,260 1400,200 900,120 300,210 -60,260", low: .88f, puff: 54);
        Billows(.44f, "-60,-60 3460,-60 3460,40 2300,30 1700,110 1100,20 400,50 -60,120", low: .62f, puff: 46);
        Hill(.66f, "0,420 ~250,460 ~600,536 ~1100,500 ~1500,400 ~1900,470 ~2500,330 3400,380");
        Hill(.52f, "1100,545 ~1600,490 ~2000,510 ~2300,420 ~2800,380 3400,300");
        Paste(2330, 424, Lighthouse(lit: false).Muted(), .4f, .17f);
    }

    void UnderWater()
    {
        Mass(.62f, $"-9,{Surface} 3409,{Surface} 3409,1090 -9,1090", low: .3f);
        foreach (var x in new[] { 420, 640, 820, 1800, 2000 })
            Ray($"{x},{Surface} {x + 70},{Surface} {x + 260},1000 {x + 110},1000", .16f, 0);
        Gleam(1210, 760, 1000, 560, .7f, warm: true);
        Paste(1200, 980, Ep7Playhouse.Drowned(), .16f, .41f);
        foreach (var x in new[] { 300, 760, 1620, 1900, 2150 })
            Paste(x, 980, Tree(220 + x % 70, x), .28f);
        Paste(880, 720, Ep7Playhouse.Shoal(14, 260, 110), .26f, .6f);
        Paste(1950, 660, Ep7Playhouse.Shoal(9, 240, 80), .3f, .5f).Flip();
        Mass(.05f, "-9,800 ~300,920 ~800,966 ~1700,966 ~2200,880 ~2500,700 2700,540 3409,540 3409,1090 -9,1090");
        foreach (var (x, y) in new[] { (40, 850), (480, 960), (2280, 860) })
            Paste(x, y, Ep7Playhouse.Weed(220, 6), .05f);
        Mass(.96f, $"-9,{Surface - 1} 2700,{Surface - 1} 2700,{Surface + 2} -9,{Surface + 2}");
    }

    void Landing()
    {
        Paste(3130, 420, Church().Muted(), .34f, .34f);
        for (var i = 0; i < 9; i++)
            Paste(2760 + i * 78, 540 - i * 15, House(300, 300 + i * 71 % 200, i, i % 3 == 1 ? 1 : 0).Unlit(), i % 2 == 0 ? .12f : .26f, .28f);
        Mass(.03f, "2660,570 2700,530 ~3000,490 3409,410 3409,700 2800,700");
        Paste(2420, 520, new Cut().Box(0, -8, 300, 10).Repeat(5, (cut, i) => cut.Box(i * 56 + 6, -220 + i * 40, 8, 244 - i * 40)), .03f);
        Paste(2440, 520, StreetLamp(), .03f, .22f);
    }
}

namespace Lantern.Rooms;

// The sets, each in a light of its own.
public sealed partial class ep6_hypnosis
{
    void Cloth(Mood mood, float top, float low)
    {
        Mood = mood;
        Mass(top, Opening, low);
    }

    void Cliff()
    {
        Cloth(Ep6HouseMoods.Salt, .56f, .98f);
        Paste(1240, 60, Ep6Flats.OnString(new Cut().Flame.Oval(0, 0, 70), 390), .3f);
        Paste(1200, 610, Waves(720, 50), .62f);
        Paste(1230, 665, Waves(720, 60), .44f);
        Mass(.05f, "430,400 ~700,372 1060,364 1030,410 1060,500 1120,580 1110,710 430,710");
        Paste(760, 376, Ep6Landmarks.Cottage(), .05f, .76f);
        Paste(846, 372, new Cut().Flame.Box(-26, 0, 52, 58, 16).Accent.Shape("-18,0 -14,28 -5,14 2,42 10,16 16,26 18,0"), 0);
        for (var step = 0; step < 15; step++)
            Paste(846 + Math.Min(step, 8 - step) * 26, 394 + step * 20, new Cut().Flame.Box(-24, 0, 48 - step, 6), 0);
    }

    void Shingle()
    {
        Cloth(Ep6HouseMoods.Cabin, .6f, 1);
        Paste(1130, 60, Ep6Flats.OnString(new Cut().Flame.Oval(0, 0, 66), 170), .3f);
        for (var row = 0; row < 4; row++)
        {
            var y = 400 + row * 68;
            Paste(720 - row * 6, y, Ep6Flats.Roller(810), .66f - row * .12f);
            Paste(712 - row * 6, y, Wheel(14, 4), .16f, .6f);
        }
        Paste(0, 0, new Cut().Line(8, "716,-370 690,-680").Line(7, "706,-468 660,-500 640,-500"), .06f);
        Billows(.08f, "430,690 1490,660 1490,720 430,720", low: .04f, puff: 13);
    }

    void Wood()
    {
        Cloth(Moods.Moss, .7f, 1);
        foreach (var (y, size, tone, count) in new[] { (540, .56f, .74f, 8), (600, .84f, .54f, 5) })
        {
            Mass(tone + .1f, $"430,{y} 1490,{y} 1490,710 430,710");
            for (var i = 0; i < count; i++)
                Paste(470 + (i + .3f) * 1040 / count, y + 4, Ep6Flats.Spruce(), tone, size + i % 2 * .1f);
        }
        Ray("1000,60 1100,60 960,700 720,700", .4f, .1f);
        Paste(590, 690, Ep6Flats.Spruce(), .14f, 1.3f);
        Paste(1330, 700, Ep6Flats.Spruce(), .06f, 1.4f).Flip();
    }

    void Clearing()
    {
        Cloth(Moods.Mist, 1, 1);
        Mass(.86f, "430,520 1490,520 1490,710 430,710", low: .7f);
        foreach (
            var (x, size, tone) in new[] { (720, .8f, .6f), (1230, .84f, .6f), (610, 1, .42f), (1330, 1.04f, .42f), (490, 1.2f, .22f), (1440, 1.2f, .22f) }
        )
            Paste(x, 440 + size * 110, Ep6Flats.Spruce(), tone, size);
        Paste(760, 560, new Cut().Put(Ep6Flats.SpruceFromBehind(), turn: -90).Warped(SkiaSharp.SKMatrix.CreateScale(1, .45f)), .25f);
        for (var seat = 0; seat < 13; seat++)
            Paste(480 + seat * 80, 706 + seat % 2 * 12, Crow(), .03f, 1.1f).Prop!.Flip = seat > 6;
    }

    void Lake()
    {
        Cloth(Moods.Frost, .7f, 1);
        Paste(960, 400, Grove(1100, 16, 7, 2, 2).Sized(.9f), .8f);
        Mass(.7f, "430,400 1490,400 1490,710 430,710", low: .2f);
        Fog(250, 470, .95f);
        Gleam(960, 590, 620, 320, 1, warm: true);
        Paste(960, 700, Ep6Flats.Portico(), .3f);
        Paste(960, 660, Items.Lantern(lit: true), .1f, .9f);
        Paste(960, 408, Ep6Flats.Ripples(), .9f);
        Paste(960, 406, Ep6Flats.Cot(), .3f);
    }

    void Waterfall()
    {
        Cloth(Moods.Moonlight, .34f, .56f);
        Outside(Moods.Dust, () => Mass(.7f, "900,680 ~920,460 ~1040,380 ~1140,460 1160,680", low: .95f, Cover.Stone));
        Paste(960, 90, Ep6Flats.Gauze(), .04f);
        Paste(1156, 60, Ep6Flats.OnString(new Cut().Flame.Ring(0, 0, 9, 4), 360), .9f);
        Mass(.18f, "430,50 760,50 740,200 690,260 720,400 660,500 700,710 430,710");
        Mass(.16f, "1490,50 1190,50 1220,190 1280,280 1240,420 1300,540 1260,710 1490,710");
        Billows(.9f, "720,690 780,650 900,660 940,710", low: .7f, puff: 24);
        Paste(590, 700, Fern(230), .03f);
        Paste(1380, 700, Fern(170), .03f);
    }

    void Cellars()
    {
        Cloth(Moods.Cellar, .2f, .3f);
        for (var ring = 0; ring < 7; ring++)
            Paste(960 + ring * 40, 380 + ring * 36, new Cut().Put(Ep6Flats.Throat(), turn: ring * 47), .36f + ring * .1f, MathF.Pow(.74f, ring));
        foreach (var (x, y, steps, size, tone) in new[] { (1170, 540, 15, .7f, .34f), (1120, 600, 17, 1, .14f), (960, 700, 11, 1.3f, .03f) })
            Paste(x, y, Ep6Flats.CellarStairs(steps), tone, size);
        Paste(1230, 560, Ep6Flats.CellarStairs(9), .24f, .7f).Flip();
    }

    void Cave()
    {
        Cloth(Moods.Verdigris, .3f, .6f);
        Gleam(1060, 460, 760, 640, 1);
        Paste(470, 130, Ep6Flats.Dripstones(17), .4f);
        Paste(440, 56, Ep6Flats.Dripstones(18), .1f);
        Mass(.66f, "430,570 1490,570 1490,710 430,710", low: .24f);
        var edda = new Figure
        {
            Height = 370,
            Girth = .8f,
            Skirt = 176,
            Flare = 30,
            Hair = Hair.Long,
        }.Draw(Pose.Seated with { Lean = 14, Nod = 22 });
        Paste(1060, 596, Ep6Flats.Ripples(), .86f);
        Shadow(1060, 596, edda, -.8f, -.4f);
        Paste(1110, 598, Rock(190, 100, 2), .36f);
        Paste(1060, 596, edda, .04f, .8f).Flip();
        Mass(.04f, "430,50 560,50 600,300 560,480 680,640 720,710 430,710");
    }

    void Bridge()
    {
        Cloth(Moods.Claret, .5f, 1);
        Paste(960, 690, Waves(900, 44), .7f);
        Paste(960, 720, Ep6Flats.Bridge(), .08f);
        Paste(660, 432, Piano(), .06f, .56f);
        Figure[] house = [People.Girl, People.Undertaker, People.Housekeeper, People.Fisherman, People.Monsignor];
        foreach (var (i, guest) in house.Index())
            Paste(850 + i * 80, 432, guest.Draw(Pose.Walk(i * .3f % 1)).Silhouette(), .3f, .36f);
        for (var note = 0; note < 6; note++)
            Paste(740 + note * 70, 220 + 30 * MathF.Sin(note * 1.3f), new Cut().Oval(0, 0, 11, 8).Line(3, "10,0 10,44 24,30"), .95f);
        Outside(Moods.Dust, () => Mass(.46f, "1200,50 1490,50 1490,432 1240,432 1240,330 1216,330 1216,200 1200,200", low: .6f, Cover.Stone));
        Mass(.02f, "1270,432 1270,310 ~1320,250 1370,310 1370,432");
    }

    void UnderTheBoards()
    {
        Cloth(Moods.Dust, .5f, .1f);
        Mass(.8f, "430,50 1490,50 1490,332 430,332", low: 1);
        for (var board = 0; board < 10; board++)
        {
            var x = 440 + board * 106;
            Ray($"{x - 8},340 {x},340 {x + (x - 960) * .3f + 16},700 {x + (x - 960) * .3f - 24},700", .5f, .05f);
            Paste(x, 366, new Cut().Box(0, 0, 98, 36), .06f);
        }
        foreach (var x in new[] { 620, 1300 })
            Paste(x, 700, new Cut().Box(-14, 0, 28, 340).Line(14, "-90,336 0,240 90,336"), .04f);
        Paste(960, 696, Ep6Flats.PromptBox(), .04f);
    }

    void Prompter()
    {
        Cloth(Moods.Moonlight, .5f, .95f);
        Gleam(860, 520, 900, 700, .7f);
        var glad = Pose.Idle with { Lean = 34, Nod = -16, NearHand = new(126, -30), FarHand = new(116, 30) };
        Paste(1230, 810, Ep6Cast.monster.Figure.Draw(glad).Silhouette(), .02f, 1.2f).Flip();
        Mass(.04f, "430,50 1490,50 1490,130 430,130");
        Paste(680, 696, Ep6Flats.PromptBox(), .04f);
    }
}

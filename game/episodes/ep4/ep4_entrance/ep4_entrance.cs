namespace Lantern.Rooms;

/// <summary>The train leaves over a viaduct, and above wave on wave of rust-coloured woods the house points its telescope at the first stars.</summary>
public sealed class ep4_entrance : RoomScene
{
    /// <summary>The size of a man half-way up the hill.</summary>
    const float Afar = .17f;

    protected override void Build()
    {
        (Mood, Glare) = (Ep4OutdoorMoods.Rust, 0);

        // the graph raises the view by 347 pixels
        Height = Scene.Height + 360;
        Outside(Ep4OutdoorMoods.LastLight, Sky);
        Picture.Light = new(600, 420);
        Billows(.86f, "-60,520 300,490 700,530 1000,480 1000,900 -60,900", low: .95f, puff: 20);
        Billows(.76f, "-60,580 200,610 600,620 900,520 1980,380 1980,1100 -60,1100", low: .92f, puff: 26);
        Paste(1290, 404, Ep4House.Afar(), .12f, .54f);
        Billows(.62f, "620,720 820,520 1040,410 1300,390 1640,380 1980,460 1980,1100 620,1100", low: .8f, puff: 32);
        Paste(-20, 700, Ep4Railway.Viaduct(7), .2f);
        Billows(.48f, "820,900 980,690 1200,590 1500,570 1980,500 1980,1100 820,1100", low: .62f, puff: 40);
        Mass(.9f, "1280,384 1300,384 ~1350,440 ~1220,520 ~1330,620 ~1160,760 1060,760 ~1270,620 ~1190,520 ~1326,440", low: .7f);
        var (gait, climbs) = (new Gait(People.Varaza, Afar), Cue.Through((0, 1284, 706), (12, 1318, 630)));
        var visitor = Paste(1240, 668, gait.After(0), .02f, Afar);
        Billows(.32f, "-60,960 400,1000 800,900 1100,770 1500,760 1980,660 1980,1140 -60,1140", low: .36f, puff: 50);
        Billows(.12f, "-60,900 200,1030 900,1060 1400,960 1980,860 1980,1140 -60,1140", low: .06f, puff: 60);
        Paste(-20, -200, Bough(700, 3, leaves: true), .03f);

        var train = Paste(640, 700, Train().Unlit(), .05f, .26f).Flip();
        var flock = new Flock(this);
        AtFirst(
            12,
            [
                visitor.Cue.Goes(climbs).Looks(time => gait.After(climbs(time).X * 1.3f)),
                train.Cue.Goes(time => new(640 - time * 62, 700)),
                .. Enumerable.Range(0, 5).Select(i => flock.Circles(.22f, 1200, -100 + i * 30, 380, 12)),
            ]
        );

        ChapterCard("blackscreen", Ep4Cards.Chapter()).Hidden().NotSaved();
        Runs(new ep4_room_entrance_Component { ep4_camera = Point(960, 540) });
    }

    void Sky()
    {
        Heavens(600, 500, .22f, 1, stars: 420);
        Clouds(300, .84f, 4);
        Moon(760, -70, 56);
    }
}

namespace Lantern.Rooms;

/// <summary>The fog parts like two curtains, and little lamps mark an aisle through it to the far, lit theatre.</summary>
public sealed class ep3_fogFinal : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3Fog.Lilac;
        Depth(back: 560, far: .24f, near: .72f, vanishing: 1420, tone: .14f);
        FloorMaterial = "FS_GRASS";
        Outside(Moods.Night, () => Heavens(1400, 560, .2f, .7f, stars: 260));
        Gleam(1400, 480, 800, 600, .7f, warm: true);
        Paste(1400, 560, Ep3Fog.FarTheatre(), .16f, .56f);
        Mass(.66f, "-9,560 1929,560 1929,1090 -9,1090", low: .56f);
        Billows(.66f, "-40,-40 1160,-40 1100,160 1010,330 1100,480 1160,570 -40,600", low: .9f, puff: 50);
        Billows(.64f, "1960,-40 1680,-40 1740,200 1720,400 1640,570 1960,620", low: .88f, puff: 46);
        Billows(.78f, "-40,-40 820,-40 740,200 640,380 760,540 820,620 -40,660", low: .96f, puff: 60);
        Billows(.86f, "-40,-40 420,-40 360,220 250,420 360,620 380,680 -40,720", low: 1, puff: 70);
        Outside(Moods.Plush, () => Mass(.74f, "1370,560 1430,560 ~1330,680 900,900 -200,900 -9,770 ~700,722 ~1200,630", low: .5f));
        Fog(540, 760, .5f, 2);
        Murk(1000, 440, 1900, .35f);
        Mass(.05f, "-9,860 ~700,880 ~1200,840 ~1460,780 1929,760 1929,1090 -9,1090");
        Walk = "36,772 700,726 1200,634 1374,564 1426,564 1320,676 1020,835 36,835";

        foreach (var from in MazeRoom.Names)
            Spawn(from, 280, 790, Right);
        LeftEdge.UsedFrom(180, 790).LeadsTo<ep3_fogEntrance>();
        Lamps("1330,572 180,752", 8).Within("480,640 900,590 900,670 480,720").UsedFrom(420, 780).Hotspot("INT_FOG_LAMPS");
        Paste(1700, 790, Seats(4).Silhouette(), .05f, .9f).UsedFrom(1180, 720).Hotspot("INT_FOG_SEATS");
        Lamps("1460,572 1110,830", 6);
        Cut[] bow =
        [
            .. new[] { 0, 12, 26, 40, 40, 40, 40, 40 }.Select(lean =>
                People.ManInBlack.Draw(Pose.Idle with { Lean = lean, NearHand = new(lean * 2, lean * 2 - 138) })
            ),
        ];
        At(1090, 690, bow[0], "gfx_MysteriousManFog").Flip().Flat().State("MisteriousmanFog-exit", new Animation(2) { Frames = bow, Opacity = (1, 0) });
        Area("trigger_mysteriousManFog", 560, 60, new ep3_fogFinal_trigger_mysteriousMan_Component());
        Spot("1270,380 1530,380 1530,570 1270,570").UsedFrom(1396, 570).LeadsTo<ep3_theatreEntrance>();
        Point(1900, 540).LoopsSound("FX_FOG_NOTHING");
        Runs(new ep3_room_fogFinal_Component { Spawpoints = Spawns });
    }

    ObjectBuilder Lamps(string line, int count)
    {
        var places = Rank(line, count);
        var (row, near) = (new Cut(), places[^1]);
        foreach (var place in places)
            row.Put(Ep3Fog.AisleLamp(), place.X - near.X, near.Y - place.Y, Picture.SizeAt(place.Y) * 1.3f);
        return Paste(near.X, near.Y, row, .08f);
    }
}

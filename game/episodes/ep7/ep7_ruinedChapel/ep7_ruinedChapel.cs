namespace Lantern.Rooms;

/// <summary>A nave without a roof, at the bottom of a cleft: daylight falls on four altars, each in a pale niche, under one window of old glass.</summary>
public sealed class ep7_ruinedChapel : Ep7HillRoom
{
    static readonly (int X, int Y)[] Altars = [(330, 730), (610, 710), (1190, 710), (1470, 730)];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        PaintNave();
        LitWay<ep7_tombEntrance>(1770, 770, Lancet(230, 620));
        Paste(900, 250, Ep7Ruins.Window(), .08f, .8f).UsedFrom(900, 770).Hotspot("INT_RUINEDCHAPEL_WINDOW");
        Spot("806,450 994,450 990,700 810,700").UsedFrom(1020, 770).Hotspot("INT_CHAPEL_DOORWAY");
        for (var sign = 0; sign < Altars.Length; sign++)
        {
            var beside = Point(Altars[sign].X + (sign < 2 ? 130 : -130), 756, $"BEFORE_ALTAR{sign + 1}");
            Paste(Altars[sign].X, Altars[sign].Y, Ep7Ruins.Altar(sign), .1f)
                .UsedFrom(beside.X, beside.Y)
                .Hotspot($"INT_CHAPEL_ALTAR{sign + 1}", new ep7_room_ruinedChapel_altar_hint_Component { SymbolNumber = $"{sign + 1}" });
            Board(Altars[sign].X, Altars[sign].Y - 80, $"GFX_CHAPEL_BOARD{sign + 1}", ep7_ruinedChapelAltar.Shuffled[sign]);
        }
        var way = Piece(900, 700, Ep7Ruins.WayDown(), "DOOR_RUINEDCHAPEL_PASSAGE").Hidden().UsedFrom(900, 724).LeadsTo<ep7_passage>().StandsOpen();
        Cut[] rising = [.. Enumerable.Range(0, 25).Select(step => Ep7Ruins.WayDown(step / 24f))];
        way.State("Opens", 2.1f, [way.Cue.Looks(time => rising[(int)(24 * Easing.Between(time, .5f, 2))])]).Then("Opens", "Idle");
        Spawn<ep7_ruinedChapelAltar>(1020, 780, Left);
        Runs(new ep7_room_ruinedChapel_Component { SpawnPoints = Spawns });
    }

    // What the close-ups hold is seen from here, too.
    void Board(float x, float y, string name, int holds)
    {
        (string, Cut)[] looks = [.. ep7_room_ruinedChapel.Boards.Select((board, i) => (board, i == 0 ? new Cut() : Shrines.Clapboard(i - 1).Sized(.507f)))];
        Piece(x, y, looks[holds + 1].Item2, name).States([looks[holds + 1], .. looks.Where((_, i) => i != holds + 1)]);
    }

    void PaintNave()
    {
        Mood = Ep7Ruins.Chapel;
        Depth(back: 690, far: .44f, near: .52f, vanishing: 900, tone: .08f);
        Glare = .25f;
        Heavens(700, 260, .86f, 1);
        Mass(
            .3f,
            "100,740 100,190 260,200 300,270 430,250 470,190 600,210 660,150 900,20 1090,120 1110,200 1240,170 1300,240 1460,210 1520,130 1760,120 1760,740",
            low: .4f,
            Cover.Stone
        );
        Mass(.38f, "806,450 994,450 990,700 810,700", low: .46f, Cover.Stone);
        foreach (var (x, y) in Altars)
        {
            Mass(.14f, Niche(x, y, 122, 420), low: .2f);
            Mass(.6f, Niche(x, y, 104, 390), low: .92f);
        }
        Paving(Ground.Slabs, "-9,750 460,712 760,698 1040,698 1340,712 1929,760 1929,1090 -9,1090", .56f, .14f);
        Ray("420,-9 620,-9 1300,830 760,830", .34f, .16f);

        // what is left of the vault: ribs that no longer meet
        var rib = new Cut().Taper(70, 34, "760,0 760,420 ~690,680 500,830").Taper(30, 16, "750,470 ~600,660 430,730");
        Paste(900, 800, new Cut().Pair(rib), .05f);
        Mass(.03f, "-9,-9 330,-9 220,70 150,240 110,520 130,830 -9,900");
        Mass(.03f, "1929,-9 1420,-9 1560,80 1640,260 1670,770 1929,790");
        foreach (var (x, length) in new[] { (290, 260), (450, 170), (1380, 220), (1530, 300) })
            Paste(x, 50, new Cut().Put(Ivy(length * 2, x), turn: 180), .05f, .5f);
        Paste(130, 880, Fern(220, 6), .02f);
        Particles(860, 420, Weather.Motes(500, 700));
        Walk = "240,752 480,740 780,716 1020,716 1320,740 1600,756 1820,772 1820,826 340,826";
    }

    static string Niche(int x, int y, int half, int height) =>
        $"{x - half},{y} {x - half},{y - height + 150} ~{x - half * .66f},{y - height + 56} {x},{y - height} ~{x + half * .66f},{y - height + 56} {x + half},{y - height + 150} {x + half},{y}";
}

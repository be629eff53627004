namespace Lantern.Rooms;

/// <summary>A cliff of stone columns hangs like a drawn curtain; from the last strip of sky the lighthouse picks out one yard of it.</summary>
public sealed class ep7_tombEntrance : Ep7HillRoom
{
    protected override void Build()
    {
        const string Face = "790,440 990,440 990,640 790,640";
        PaintCliff();
        Spot("1790,560 1920,560 1920,830 1790,830").UsedFrom(1790, 770).LeadsTo<ep7_gateHill>();
        var rock = Paste(890, 540, new Cut().Shape("-84,-80 84,-80 84,20 ~60,76 0,98 ~-60,76 -84,20").Deep.Oval(0, 0, 40, 54), .46f);
        AddBeam();
        Spot(Face).UsedFrom(1050, 750).Hotspot("INT_TOMB_ROCK").Highlights(rock);
        Spot(Face).UsedFrom(1050, 750).Hotspot("INT_TOMB_SPOTLIGHT", new ep7_tombEntrance_spotlight_inspect_Component()).Hidden();
        Spot(Face).UsedFrom(1050, 750).AcceptsItems("CMB_TOMB_ROCK", ("INV_COIN", "WRONG_COIN_ROCK"));

        // Back from the wall he has the passage to his left, and the gate hill to his right.
        Piece(580, 726, Ep7Ruins.Passage().Sized(.5f), "DOOR_TOMBENTRANCE_RUINEDCHAPEL", .1f)
            .Hidden()
            .UsedFrom(580, 738)
            .LeadsTo<ep7_ruinedChapel>()
            .StandsOpen();
        Spawn<ep7_wall>(1050, 750, Left);
        Runs(new ep7_room_tombEntrance_Component { SpawnPoints = Spawns });
    }

    void PaintCliff()
    {
        Mood = Ep7Ruins.Basalt;
        Depth(back: 716, far: .44f, near: .5f, tone: .05f);
        Glare = .2f;
        Heavens(1600, 620, .4f, 1, stars: 60);
        Mass(.66f, "1200,600 ~1500,610 ~1740,560 1929,580 1929,660 1200,660");
        Mass(.92f, "1200,640 1929,640 1929,740 1200,740", low: .7f);
        Paste(1760, 566, Ep7Tower.Shaft().Darker(-.5f).Put(Ep7Tower.Bands()).Put(Ep7Tower.Crown(), 0, 1240), .24f, .104f);

        // the columns end ever higher towards the right, like a curtain that is gathered up
        for (var column = 19; column >= 0; column--)
        {
            var (x, foot) = (column * 84 - 20, column < 15 ? 760 : 740 - (column - 13.4f) * 112);
            var tone = .07f + .2f * MathF.Sin(column * .15f) + column % 3 * .025f;
            Mass(tone * .5f, $"{x},-9 {x + 86},-9 {x + 86},{foot - 24} {x + 54},{foot} {x},{foot - 10}", low: tone + .1f);
            Mass(tone * .6f + .04f, $"{x + 58},-9 {x + 86},-9 {x + 86},{foot - 24} {x + 58},{foot - 2}", low: tone + .2f);
            var joint = column * 173 % 320 + 40;
            if (joint < foot - 60)
                Shadow($"{x},{joint} {x + 58},{joint + 12} {x + 58},{joint + 17} {x},{joint + 5}");
        }
        Paving(Ground.Slabs, "-9,724 1929,724 1929,1090 -9,1090", .46f, .1f);
        Gleam(1400, 730, 1300, 260, .5f);
        Paste(1500, 728, Shrines.Column(420).Leaning(.1f), .1f, .4f);
        Paste(1620, 744, Shrines.Column(260).Tipped(-64), .1f, .36f);
        Paste(130, 860, Fern(300, 6), .02f);
        (Walk, FloorMaterial) = ("480,732 1860,732 1860,810 480,810", "FS_GRAVEL");
    }

    void AddBeam()
    {
        var stray = Shimmer(1760, 428, new Cut().Flame.Oval(0, 0, 9).Shape("0,0 -260,-250 -380,-240"), "GFX_BEAM_ON_WATER");
        var beam = Shimmer(1760, 428, new Cut().Flame.Oval(0, 0, 11).Shape("0,0 -884,34 -852,-256"), "GFX_BEAM_ON_ROCK");
        var spot = Shimmer(890, 540, new Cut().Flame.Oval(0, 0, 146).Put(Ep7Ruins.BoxOffice().Darker(-.66f), size: .3f), "GFX_LIT_ROCK");
        var lit = new Animation(6)
        {
            Loops = true,
            Cues = [stray.Cue.Fades(_ => 0), beam.Cue.Fades(time => .42f + .12f * float.SinPi(time / 3)), spot.Cue.Fades(_ => 1)],
        };
        Point(890, 540, "BACKGROUND_TOMBENTRANCE")
            .State("dark", new Animation(.1f))
            .State("lighthouse_on_norot", .1f, [stray.Cue.Fades(_ => .8f)])
            .State("passage_not_discovered", lit)
            .State("passage_discovered", lit)
            .With(new ObjectStates { States = ["dark", "lighthouse_on_norot", "passage_not_discovered", "passage_discovered"] });
    }
}

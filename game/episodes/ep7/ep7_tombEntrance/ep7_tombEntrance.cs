/*
 * Paints the cliff, lays out its exits and hotspots, and prepares the lights and the burning
 * likeness that the room graph switches by name. Four spots share the outline Face: two serve the
 * plain rock, two start hidden and serve the lit spot, and the graph swaps the pairs. AddBeam
 * gives BACKGROUND_TOMBENTRANCE its states and UnderstudyBurns gives GFX_UNDERSTUDY its one, so
 * these names must stay the same here and in the graphs.
 */
namespace Lantern.Rooms;

/// <summary>A cliff of stone columns is looped back like a curtain from the evening lake; from there the lighthouse picks out one yard of it.</summary>
public sealed class ep7_tombEntrance : Ep7HillRoom
{
    protected override void Build()
    {
        const string Face = "790,440 990,440 990,640 790,640";
        PaintCliff();
        Spot("1790,270 1920,270 1920,830 1790,830").UsedFrom(1790, 770).LeadsTo<ep7_gateHill>();
        Spot("1700,410 1780,410 1780,566 1700,566").UsedFrom(1340, 760).Hotspot("INT_TOMB_LIGHTHOUSE");
        var rock = Paste(890, 540, new Cut().Shape("-84,-80 84,-80 84,20 ~60,76 0,98 ~-60,76 -84,20"), .42f);
        AddBeam();
        Spot(Face).UsedFrom(1050, 750).Hotspot("INT_TOMB_ROCK").Highlights(rock);
        Spot(Face).UsedFrom(1050, 750).Hotspot("INT_TOMB_SPOTLIGHT", new ep7_tombEntrance_spotlight_inspect_Component()).Hidden();
        Spot(Face).UsedFrom(1050, 750).AcceptsItems("CMB_TOMB_ROCK", ("INV_COIN", "WRONG_COIN_ROCK"));
        Spot(Face).UsedFrom(1050, 750).AcceptsItems("CMB_TOMB_SPOTLIGHT").Hidden();

        // Back from the wall he has the passage to his left, and the gate hill to his right.
        Piece(580, 726, Ep7Ruins.Passage().Sized(.5f), "DOOR_TOMBENTRANCE_RUINEDCHAPEL", .1f)
            .Hidden()
            .UsedFrom(580, 738)
            .LeadsTo<ep7_ruinedChapel>()
            .StandsOpen();
        Spawn<ep7_wall>(1050, 750, Left);
        UnderstudyBurns();
        Runs(new ep7_room_tombEntrance_Component { SpawnPoints = Spawns });
    }

    void PaintCliff()
    {
        Mood = Ep7Ruins.Basalt;
        Depth(back: 716, far: .44f, near: .5f, tone: .05f);
        Glare = .2f;
        Heavens(1480, 600, .5f, 1, stars: 40);
        Gleam(1460, 560, 1100, 700, .8f, warm: true);
        Clouds(330, .7f, 3, 9);
        Mass(.66f, "1000,600 ~1500,610 ~1740,560 1929,580 1929,660 1000,660");
        Sea(640, 740);
        // The crown sits 1240 up the shaft, which at scale .104 is about 129 above 566, near y
        // 437. The beams in AddBeam start from 1760,428 for that reason; move the tower and they
        // must move too.
        Paste(1760, 566, Ep7Tower.Shaft().Darker(-.5f).Put(Ep7Tower.Bands()).Put(Ep7Tower.Crown(), 0, 1240), .24f, .104f);

        // Painted from right to left, so that the extra .05 of each strip falls over the edge of
        // its right-hand neighbour, already painted, and no seam shows.
        for (var column = 15; column >= 0; column--)
            PaintColumn(column);
        Paste(
            1060,
            430,
            new Cut().Taper(4, 30, "-300,130 ~-130,40 60,0").Repeat(3, (cut, i) => cut.Taper(22, 8, $"50,0 ~{64 + i * 10},-60 {60 + i * 18},{-150 + i * 20}")),
            .05f
        );
        Paving(Ground.Slabs, "-9,724 1929,724 1929,1090 -9,1090", .46f, .1f);
        Gleam(1400, 730, 1300, 260, .5f);
        Ray("1170,724 1929,724 1929,900 800,900", .5f, 0, warm: true);
        // The stumps stand 80 apart but are 82 wide, so neighbours overlap by two and leave no
        // gap. The first mass is the shaft, the second its six-cornered top, centred on the
        // shaft's upper edge.
        foreach (var (x, y) in new[] { (-10, 520), (70, 570), (150, 550), (230, 640), (310, 690), (390, 750) })
        {
            Mass(.02f, $"{x},{y} {x + 82},{y} {x + 82},900 {x},900");
            Mass(.44f, $"{x},{y} {x + 22},{y - 9} {x + 62},{y - 9} {x + 82},{y} {x + 60},{y + 9} {x + 20},{y + 9}");
        }
        Paste(1500, 728, Shrines.Column(420).Leaning(.1f), .1f, .4f);
        Paste(1620, 732, Shrines.Column(260).Tipped(-90), .1f, .36f);
        (Walk, FloorMaterial) = ("480,732 1860,732 1860,810 480,810", "FS_GRAVEL");
    }

    /// <summary>The nearer it stands to the lake, the more it is bent and the more light its edge gets.</summary>
    void PaintColumn(int column)
    {
        // Tone rises from .05 at column 0 to .23 at column 15. The edge strip, the last third of
        // the column, gains faster: from .11 to .50.
        var tone = .05f + column * .012f;
        Mass(tone * .6f, Strip(column, column + 1.05f), low: tone + .08f);
        Mass(tone + .06f + column * .014f, Strip(column + .66f, column + 1), low: tone + .12f + column * .016f);

        static string Strip(float from, float to)
        {
            var (left, right) = (Edge(from), Edge(to));
            return $"{left.Top:0},-9 ~{left.Bend:0},240 {left.Waist:0},440 {left.Foot:0},740 {right.Foot:0},740 {right.Waist:0},440 ~{right.Bend:0},240 {right.Top:0},-9";
        }

        // The square terms bend the cliff: they are nothing at 0, where all four values are -9,
        // and grow to the right. At 15 the top lies at 1536, the bend at 1333.5, the waist at 1041
        // and the foot at 1116, so the column leans over the lake from its waist up.
        static (float Top, float Bend, float Waist, float Foot) Edge(float at) =>
            (at * 70 + at * at * 2.2f - 9, at * 70 + at * at * 1.3f - 9, at * 70 - 9, at * 75 - 9);
    }

    /// <summary>What happens behind him, at the gate: his likeness in straw catches fire.</summary>
    void UnderstudyBurns()
    {
        const float Seconds = 4.6f;
        const float Catches = .9f;
        var hill = PictureGroup("GFX_GATE_HILL", GateHill).OverAll().NotSaved();
        var fire = Ep7Wicker.Catching(Understudy.Doctor, 1.7f);
        var burning = Ep7Wicker.Burning(Understudy.Doctor, 1.7f);
        var man = Paste(960, 790, fire[0], .04f).OverAll();
        // The room graph plays this by the names GFX_UNDERSTUDY and CatchesFire. Hill and man get
        // the same span, so neither is left standing without the other.
        Point(0, 0, "GFX_UNDERSTUDY").State("CatchesFire", Seconds, [hill.Cue.Seen(0, Seconds, .4f), man.Cue.Seen(0, Seconds, .4f).Looks(Look)]);

        Cut Look(float time)
        {
            // Counts eight pictures a second from Catches: up to .9 the step stays 0, and at 2.0
            // it is 8. When the steps run past the end of fire, the burning pictures take over
            // with the same running count.
            var step = (int)(Math.Max(0, time - Catches) * 8);
            return step < fire.Length ? fire[step] : Cue.InTurn(burning, step);
        }
    }

    void GateHill()
    {
        Mood = Ep7Ruins.Thunder;
        Heavens(900, 640, .5f, 1);
        Billows(.42f, "-60,-60 1980,-60 1980,560 1700,500 1400,430 1130,330 1000,260 700,230 300,210 -60,260", low: .62f, puff: 58);
        Billows(.14f, "-60,-60 1980,-60 1980,300 1700,250 1400,170 1180,110 900,60 400,40 -60,90", low: .3f, puff: 50);
        Paste(330, 775, Ep7Ruins.Gate(), .06f, .8f);
        Mass(.14f, "-9,776 ~500,756 ~960,776 ~1500,800 1929,836 1929,1090 -9,1090", low: .03f);
    }

    void AddBeam()
    {
        // Cuts count y upward from where they are placed, so this beam ends at 1500,678 and
        // 1380,668, out on the water and away from the rock.
        var stray = Shimmer(1760, 428, new Cut().Flame.Oval(0, 0, 9).Shape("0,0 -260,-250 -380,-240"), "GFX_BEAM_ON_WATER");
        // The far corners fall at 876,394 and 908,684, so the wide end of the beam lies across
        // 890,540, the centre of the rock.
        var beam = Shimmer(1760, 428, new Cut().Flame.Oval(0, 0, 11).Shape("0,0 -884,34 -852,-256"), "GFX_BEAM_ON_ROCK");
        var spot = Shimmer(890, 540, new Cut().Flame.Oval(0, 0, 146).Put(Ep7Ruins.BoxOffice().Darker(-.66f), size: .3f), "GFX_LIT_ROCK");
        // Both passage states share this loop: the stray beam is gone, the lit spot is full, and
        // the beam on the rock swings between .30 and .54. SinPi(time / 3) repeats every 6, the
        // length of the animation, so the loop closes without a jump; change one and the other
        // must follow.
        var lit = new Animation(6)
        {
            Loops = true,
            Cues = [stray.Cue.Fades(_ => 0), beam.Cue.Fades(time => .42f + .12f * float.SinPi(time / 3)), spot.Cue.Fades(_ => 1)],
        };
        // The room graph and the spotlight graph set these states by name, so a renamed state must
        // be renamed there and in the list below as well.
        Point(890, 540, "BACKGROUND_TOMBENTRANCE")
            .State("dark", new Animation(.1f))
            .State("lighthouse_on_norot", .1f, [stray.Cue.Fades(_ => .8f)])
            .State("passage_not_discovered", lit)
            .State("passage_discovered", lit)
            .With(new ObjectStates { States = ["dark", "lighthouse_on_norot", "passage_not_discovered", "passage_discovered"] });
    }
}

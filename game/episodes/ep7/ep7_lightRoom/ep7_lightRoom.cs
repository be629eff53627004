/*
 * Builds the lamp room: PaintCage paints sky, hills, ribs and floor, Build sets out the stairs,
 * the post and the works, and AddLamp puts the spotlight together with its wheels and beam. Each
 * lamp state is a set of cues running on one clock, made by Turning, Staring or Sweeping from a
 * function that gives the light's power at a time. The head is drawn beforehand at fixed angles by
 * Heads, and Side picks the drawing for a given turn.
 */
namespace Lantern.Rooms;

/// <summary>A cage of glass under the clouds, over hills that stand round the lake in tiers; in it a spotlight as large as a carriage, on a clockwork.</summary>
public sealed class ep7_lightRoom : Ep7HillRoom
{
    /// <summary>
    /// Seconds for one turn of the lamp. The looping states last just as long, so that their sines
    /// and cosines close without a jump.
    /// </summary>
    const float Round = 10;
    /// <summary>
    /// Steps in half a turn: 180 / 36 gives 5 degrees each, and with both ends counted 37 drawings.
    /// </summary>
    const int HalfRound = 36;

    protected override void Build()
    {
        PaintCage();
        Spot("420,440 640,440 640,640 420,640").UsedFrom(560, 756).Hotspot("INT_LIGHTROOM_VIEW");

        // The double's climb ends on the anchor; until then the floor's edge hides his legs.
        Paste(130, 770, Banister(330, 60).Body.Box(330, 0, 12, 60), .05f, .62f)
            .UsedFrom(370, 762)
            .Within("60,600 370,600 370,772 420,830 60,830")
            .LeadsTo<ep7_lightHouseInt>()
            .StandsOpen();
        // The double's steps end at offset 0, 0 from this same point, so anchor and double have to
        // be moved together.
        Point(400, 762, "anchor").NotSaved();
        Double(400, 762, SecondSeasonCast.zizuvuraz, "GFX_CLIMBING_FAKE", Facing.Right, Ep7HillsCast.Steps("climbing_up", (-340, -300), (0, 0)));
        Lattice(0, 1080, new Cut().Shape("0,0 520,0 440,260 350,308 0,308"));

        Paste(1000, 744, Ep7Lamp.FarWheels(), .56f);
        Paste(1600, 748, Ep7Lamp.Post(), .05f, .8f)
            .UsedFrom(1440, 760)
            .Hotspot("INT_BATTERYPOST", new ep7_lightRoom_batterypost_inspect_Component())
            .AcceptsItems("CMB_BATTERYPOST_2");
        // Kept in a variable because the works are placed before the lamp but made usable after
        // it.
        var works = Paste(1000, 744, Ep7Lamp.Works(), .05f);
        AddLamp()
            .UsedFrom(640, 756)
            .Hotspot("INT_LIGHT", new ep7_lightRoom_spotlight_inspect_Component())
            .AcceptsItems("CMB_LIGHT", ("INV_OIL", "WRONG_OIL_LIGHT"), ("INV_BATTERY", "WRONG_BATTERY_LIGHT"), ("INV_BATTERYCHARGED", "WRONG_BATTERY_LIGHT"));
        works
            .UsedFrom(680, 756)
            .Hotspot("INT_MACHINERY", new ep7_lightRoom_machinery_inspect_Component(), new ep7_lightRoom_machinery_fixed_Component())
            .AcceptsItems(
                "CMB_MACHINERY",
                ("INV_SCREW", "WRONG_SCREW_MACHINERY"),
                ("INV_CONTAINER", "WRONG_BOTTLE_MACHINERY"),
                ("INV_BRACE", "WRONG_BRACE_MACHINERY"),
                ("INV_BATTERY", "WRONG_BATTERY_LIGHT")
            );
        Piece(806, 688, Ep7Lamp.Knot(), "GFX_PIPE_KNOT").Hidden();
        Spawn<ep7_lightroomBattery>(1420, 764);

        Hang(960, 460, Ep7Lamp.Pipe(tied: false), "GFX_HOLE_LIGHTROOM").FixedToCamera().HeldUp();
        Hang(960, 460, Ep7Lamp.Pipe(tied: true), "GFX_HOLE_RIBBON").FixedToCamera().HeldUp();
        Runs(new ep7_room_lightRoom_Component { SpawnPoints = Spawns }, new ep7_lightRoom_activate_lightHouse_event_Component());
    }

    void PaintCage()
    {
        Mood = Ep7Lamp.Gods;
        Depth(back: 730, far: .6f, near: .64f, tone: .05f);
        Glare = .15f;
        Heavens(1000, 520, .26f, .86f);
        Billows(.4f, "-60,-60 1980,-60 1980,330 1600,280 1300,230 900,250 500,330 -60,290", low: .56f, puff: 56);
        Billows(.24f, "-60,-60 1980,-60 1980,180 1500,140 1000,90 500,150 -60,110", low: .38f, puff: 50);
        Mass(.9f, "-9,540 1929,540 1929,760 -9,760", low: .76f);
        Mass(.66f, "-9,400 ~400,470 ~700,500 ~1000,486 ~1300,506 ~1600,460 1929,400 1929,560 -9,560", low: .72f);
        foreach (var (tier, tone) in new[] { .54f, .42f }.Index())
        {
            // Tier 0 gives y 440 and reach 760, tier 1 gives 520 and 460. The left slope ends at
            // reach and the right one at 1970 - reach, so the gap between them widens from 450 to
            // 1050 as the hills come lower.
            var (y, reach) = (440 + tier * 80, 760 - tier * 300);
            Mass(tone, $"-9,{y - 30} ~{reach * .35f},{y} ~{reach * .7f},{y + 90} {reach},{y + 140} -9,{y + 170}", low: tone + .14f);
            Mass(tone, $"1929,{y - 40} ~{1920 - reach * .3f},{y - 6} ~{1920 - reach * .6f},{y + 86} {1970 - reach},{y + 136} 1929,{y + 170}", low: tone + .14f);
        }
        var rib = new Cut().Taper(16, 8, "380,0 380,420 ~330,640 180,780").Taper(24, 12, "760,0 760,380 ~660,630 400,780");
        Paste(1000, 744, new Cut().Pair(rib).Line(8, "-1010,440 ~0,530 930,450").Line(7, "-1010,60 ~0,40 930,60"), .1f);
        Mass(.03f, "-9,-9 700,-9 ~330,70 ~110,260 50,520 50,760 -9,760");
        Mass(.03f, "1929,-9 1300,-9 ~1660,70 ~1840,260 1890,520 1890,760 1929,760");
        Paving(Ground.Tiles, "-9,738 1929,738 1929,1090 -9,1090", .4f, .08f);
        Ray("130,772 340,772 400,380 90,380", .5f, 0, warm: true);
        Paste(1240, 744, new Cut().Accent.Line(7, "0,14 ~80,4 ~200,10 ~300,2 ~340,60 330,160"), .1f);
        // The lower left corner is cut off beside the stairs; the anchor at 400, 762 and the
        // stairs' own point at 370, 762 still lie inside.
        Walk = "360,750 1780,750 1780,815 480,815 360,776";
    }

    /// <summary>The lamp's states also drive its wheels and its beam.</summary>
    ObjectBuilder AddLamp()
    {
        var (left, right) = (Piece(890, 574, Ep7Lamp.Cog(16), "GFX_LEFT_WHEEL", .1f), Piece(1110, 612, Ep7Lamp.Cog(16), "GFX_RIGHT_WHEEL", .1f));
        var spare = Piece(1000, 594, Ep7Lamp.Spare(), "GFX_SPARE_WHEEL").Hidden();
        var doubt = Piece(1663, 488, Ep7Lamp.Doubt().Sized(.21f), "GFX_CHALKED_DOUBT").NotSaved();
        var (off, on) = (Ep7Lamp.KnifeSwitch(on: false).Sized(.208f), Ep7Lamp.KnifeSwitch(on: true).Sized(.208f));
        Piece(1656, 540, off, "GFX_BATTERY_SWITCH").States(("Off", off), ("On", on)).SharesSavedState();
        var (flat, charged) = (Ep7HillItems.Battery(charged: false).Sized(.707f), Ep7HillItems.Battery(charged: true).Sized(.707f));
        Piece(1565, 541, flat, "GFX_BATTERY").States(("Flat", flat), ("Charged", charged)).SharesSavedState();
        // The three layers of light stand on the lamp's own point, 1000, 250; a lamp moved
        // elsewhere has to take them along.
        var halo = Shimmer(1000, 250, Ep7Lamp.Beam(900, 70, 240), "GFX_BEAM_HALO");
        var core = Shimmer(1000, 250, Ep7Lamp.Beam(900, 70, 150), "GFX_BEAM_CORE");
        var flare = Shimmer(1000, 250, Ep7Lamp.Flare(245), "GFX_BEAM_FLARE");
        // Both sets are drawn once, here, so that a moving lamp only has to choose among finished
        // drawings.
        var (dark, lit) = (Heads(lit: false), Heads(lit: true));
        // At rest the lamp is turned by .04 of a round, or 14.4 degrees. Side reckons (.5 + .08) *
        // 36 = 20.88 and rounds it to drawing 21, the one made for 15 degrees.
        var lamp = Piece(1000, 250, Side(dark, .04f), "GFX_LIGHT", .05f);

        // Side gives the same drawings for both halves of the round, so the head is mirrored while
        // the cosine is negative, from 2.5 to 7.5 seconds. The wheels make 72 * 10 = 720 degrees
        // in a loop, two whole turns, and so do not jump at its end; the spare wheel runs against
        // the other two.
        Cue[] Turning(Func<float, float> power) =>
            [
                lamp.Cue.Looks(time => Side(power(time) > 0 ? lit : dark, time / Round)).Mirrored(time => float.CosPi(2 * time / Round) < 0),
                left.Cue.Turns(time => 72 * time),
                spare.Cue.Turns(time => -72 * time),
                right.Cue.Turns(time => 72 * time),
            ];
        // One cue shared by Staring and Sweeping, so the chalked doubt vanishes in the states that
        // have light; Off and Rotor-on do not touch it.
        var sure = doubt.Cue.Vanishes();
        Cue[] Staring(Func<float, float> power) =>
            [
                sure,
                lamp.Cue.Looks(time => Side(power(time) > 0 ? lit : dark, 0)),
                halo.Cue.Fades(time => .4f * power(time)).Widens(_ => 1.1f),
                core.Cue.Fades(time => .7f * power(time)).Widens(_ => 1.1f),
            ];
        // The flare turns only 90 degrees in a loop, but its strength is 0 at both ends of it, so
        // the jump back is not seen.
        Cue[] Sweeping(Func<float, float> power) =>
            [
                sure,
                .. Turning(power),
                Sweeps(halo, time => .4f * power(time)),
                Sweeps(core, time => .7f * power(time)),
                flare.Cue.Fades(time => .75f * HeadOn(time) * power(time)).Grows(time => 1 + 3.4f * HeadOn(time)).Turns(time => 9 * time),
            ];
        // The two kindling states are left out of the ObjectStates list and pass over by
        // themselves into Light-on and On. Kindling flickers from 1.6 seconds and holds full power
        // from 2.2, so the next state takes over at the same brightness. KindlesTurning lasts a
        // whole Round, so that On begins where the lamp stands at turn 0.
        return lamp.State("Off", 1, Side(dark, .04f))
            .State("Rotor-on", new Animation(Round) { Loops = true, Cues = Turning(_ => 0) })
            .State("Light-on", 1, Staring(_ => 1))
            .State("On", new Animation(Round) { Loops = true, Cues = Sweeping(_ => 1) })
            .State("Kindles", 3, Staring(Kindling))
            .Then("Kindles", "Light-on")
            .State("KindlesTurning", Round, Sweeping(Kindling))
            .Then("KindlesTurning", "On")
            .With(new ObjectStates { States = ["Off", "Rotor-on", "Light-on", "On"] });

        // the room has to be seen first
        static float Kindling(float time) =>
            time switch
            {
                < 1.6f => 0,
                < 1.75f => .7f,
                < 1.95f => 0,
                < 2.05f => .5f,
                < 2.2f => .1f,
                _ => 1,
            };
        // Near 1 only while the lamp looks into the house: 1 at 2.5 seconds, about .6 at 2, about
        // .12 at 1.5, and 0 through the second half of the round. The tenth power makes the flash
        // this short.
        static float HeadOn(float time) => MathF.Pow(MathF.Max(0, float.SinPi(2 * time / Round)), 10);
    }

    /// <summary>From looking away, over looking to the right, to looking into the house. On its way back over the left it is the same in a mirror.</summary>
    static Cut[] Heads(bool lit) => [.. Enumerable.Range(0, HalfRound + 1).Select(side => Ep7Lamp.Head(side * 180f / HalfRound - 90, lit))];

    /// <param name="turn">In whole rounds.</param>
    static Cut Side(Cut[] heads, float turn) => heads[(int)MathF.Round((.5f + MathF.Asin(float.SinPi(2 * turn)) / MathF.PI) * HalfRound)];

    static Cue Sweeps(ObjectBuilder beam, Func<float, float> strength)
    {
        // Along is 1 at the start, 0 at 2.5 seconds and -1 at 5. The beam is widest to the sides,
        // 2.34, and narrows to 1.14 as the lamp turns to or from the viewer. Its strength sinks to
        // 0 there too, which hides the change to the mirrored side and leaves the front to the
        // flare.
        return beam
            .Cue.Mirrored(time => Along(time) < 0)
            .Widens(time => 1.14f + 1.2f * MathF.Abs(Along(time)))
            .Fades(time => strength(time) * MathF.Min(1, 1.4f * MathF.Abs(Along(time))));

        static float Along(float time) => float.CosPi(2 * time / Round);
    }
}

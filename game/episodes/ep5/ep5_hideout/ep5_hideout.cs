/*
 * Builds the vault with the wind machine, the masked figure and all that a later scene needs. Much
 * of it starts hidden: the unmasked body, the praying woman with her obstacle, and the flashback
 * cards. The graphs of this room find these objects and their states by name, so the names form a
 * contract with them. The machine, the footprints and the flashback each have a method, in which
 * one object's animation drives several others.
 */
namespace Lantern.Rooms;

/// <summary>Behind the safe a wind machine twice as high as a man turns in a glowing vault, and all its breath goes into a figure on a chair.</summary>
public sealed class ep5_hideout : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5CityMoods.Copper;
        Depth(back: 680, far: .72f, near: .86f, vanishing: 1300, tone: .06f);
        PaintVault();
        Walk = "40,700 1500,700 1500,835 40,835";
        LeftEdge.Exits<ep5_brickeduphouse>();
        Spawn<ep5_hideoutmask>(900, 760);
        Area("TRG_MACHINE", 700, 80, new ep5_hideout_trg_machine_Component { SfxFearMaskId = "SFX_FEAR_MASK" });
        AddMachine();
        Spot("250,230 580,190 580,430 250,430").UsedFrom(420, 740).Hotspot("INT_SANDBAGS");
        var thing = At(1020, 704, Ep5Understudy.Seated(masked: true), "SCN_THING")
            .Flip()
            .Flat()
            .UsedFrom(880, 740)
            .Hotspot("INT_THING", new ep5_hideout_int_thing_Component());
        // The figure can at first be inspected but not taken, though its graph already has a
        // handler for the taking.
        thing.Object.Get<InteractiveObject>()!.HasReact = false;
        // The same figure without the mask, in the same place; it is enabled when the mask has
        // been taken.
        At(1020, 704, Ep5Understudy.Seated(masked: false), "INT_THING_BODY").Flip().Flat().UsedFrom(880, 740).Hidden().Hotspot();
        // she stands near enough for his lamp, and never bars the way out
        At(680, 706, Ep5CityPeople.PrayingWoman.Draw(Pose.Idle), "PRAYING_WOMAN").Flat().Hidden().UsedFrom(570, 760).AudibleWithin(2000).Hotspot();
        // Hidden and shown along with the woman. It reaches down to 716 while the walk goes on to
        // 835, so there is room to pass in front of her.
        Obstacle("PrayingWomanObstacle", "640,690 720,690 720,716 640,716").Hidden();
        // The doctor is turned towards this point before the woman is there to look at, so it has
        // to match her place.
        Point(680, 706, "AFTERMACHINE_LOOKAT");

        // from beside the chair his lamp has to reach the whole machine
        LitBy(Ep5Cast.zizuvurazLamp).Object.LocalScale = new(1.6f, 1.6f, 1);
        // Dimming takes the sheet from clear to black and Back undoes it; the cutscene hides the
        // woman's arrival between the two.
        BlackSheet("CANDLE_DIM_EFFECT", clear: true).Fades("Dimming", 1.5f, 0, 1).Fades("Back", 1, 1, 0);
        AddFootprints();
        AddFlashback();
        Runs(new ep5_room_hideout_Component { Spawn_Points = Spawns, GetableObjectsList = ["SCN_THING"] });
    }

    void PaintVault()
    {
        Backlight(1300, 420, 1000, .1f);
        Mass(.3f, "-9,680 -9,330 ~300,270 ~620,110 1000,-9 1929,-9 1929,680", low: .64f, Cover.Stone);
        Mass(.72f, "820,680 ~830,380 ~980,140 ~1300,40 ~1620,140 ~1770,380 1780,680", low: .98f, Cover.Stone);
        Paving(Ground.Boards, "0,680 1920,680 1920,1080 0,1080", .66f, .24f);
        Gleam(1200, 720, 1100, 200, .6f, warm: true);
        Murk(1150, 450, 1400, .6f);
        // Each sack hangs on a line drawn up from it. The first three lie within the INT_SANDBAGS
        // spot, the fourth at 760 outside it.
        foreach (var (x, drop) in new[] { (300, 330), (420, 420), (530, 280), (760, 240) })
            Paste(x, drop, Sack(100).Body.Line(4, (0, 90), (0, 600)), .06f, .72f);
        Paste(1130, 640, Ep5Understudy.Hose("0,20 ~-30,-10 ~-50,60 ~-20,150 -80,190", 16), .06f);
        Paste(1130, 690, new Cut().Box(20, 0, 14, 68), .06f);
    }

    // Sixteen breaths to the minute, and a quarter of a turn for each.
    void AddMachine()
    {
        // Sixteen breaths to the minute make 3.75 seconds each.
        const float Breath = 60 / 16f,
            RunDown = 3;
        var drum = Hang(1420, 680 - Ep5Understudy.Axle * .72f, Ep5Understudy.Drum(), "GFX_MACHINE_DRUM").Tone(.1f).NotSaved();
        // Eight drawings from empty to full are made once, so the cue just picks one by index.
        Cut[] looks = [.. Enumerable.Range(0, 8).Select(i => Ep5Understudy.Bellows(i / 7f).Raised(96))];
        var bellows = At(1136, 692, looks[^1], "GFX_MACHINE_BELLOWS").Flat().NotSaved();
        // Air is held to 0 to 1 before it becomes an index, so looks is never overrun: .33 gives
        // 2.3 and so drawing 2, and 1 gives drawing 7.
        Cue[] Works(Func<float, float> degrees, Func<float, float> air) =>
            [drum.Cue.Turns(degrees), bellows.Cue.Looks(time => looks[(int)MathF.Round(Math.Clamp(air(time), 0, 1) * 7)])];

        // Running turns the drum 24 degrees a second and lets the bellows go from full to empty
        // and back in a breath. Stopping follows a quarter sine to 45 degrees, setting out at
        // about 23.6 a second, so the speed hardly jumps, and ends at rest. Stopped holds the same
        // 45 degrees and empty bellows, so that passage does not show.
        At(1420, 686, Ep5Understudy.Trestle(), "SCN_MACHINE")
            .Flat()
            .UsedFrom(1240, 770)
            .State(
                "running",
                new Animation(Breath) { Cues = Works(time => 90 * time / Breath, time => .5f + .5f * float.CosPi(2 * time / Breath)), Loops = true }
            )
            .State("stopping", RunDown, Works(time => 45 * float.SinPi(time / RunDown / 2), time => 1 - time / RunDown))
            .State("stopped", 1, Works(_ => 45, _ => 0))
            .With(new ObjectStates { States = ["running", "stopping", "stopped"] })
            .Then("stopping", "stopped")
            .Hotspot("INT_MACHINE", new ep5_hideout_int_machine_Component());
    }

    /// <summary>All that is seen in the dark of the woman who comes: where her wet feet have been.</summary>
    void AddFootprints()
    {
        const float Step = .5f;
        ObjectBuilder[] prints =
        [
            .. Enumerable.Range(0, 6).Select(number => OverTheDark(number == 0 ? "GFX_FOOTPRINTS" : "", Ep5Understudy.Footprint(left: number % 2 == 0))),
        ];
        // The first print is the one with a name, so its state Come carries the cues of all six.
        prints[0].State("Come", 6, prints.Select(LeftBehind));

        // Print 3 appears at 1.5 seconds, starts to fade at 3 and is gone at 5.5. It lies at 948,
        // 757 at scale 1.22. The path runs from 1290, 812 to 720, 736, close to the woman's place,
        // and the prints shrink on the way; odd ones are set 16 lower to part left from right.
        static Cue LeftBehind(ObjectBuilder print, int number)
        {
            var (at, way) = (number * Step, number / 5f);
            return print
                .Cue.Fades(time => Easing.Between(time, at, at + .08f) - Easing.Between(time, at + 1.5f, at + 4))
                .Goes(_ => new(1290 - 570 * way, 812 - 92 * MathF.Sqrt(way) + number % 2 * 16))
                .Grows(_ => 1.7f - .8f * way);
        }
    }

    void AddFlashback()
    {
        var card = Card("HideOut-flashback", Ep5Understudy.Remembered()).NotSaved().Hidden();
        // Both looks of the card are made beforehand; the second lays the unmasked face over the
        // first.
        var (faced, faceless) = (card.Prop!.Cut, new Cut().Put(card.Prop.Cut).Put(Ep5Understudy.Remembered(masked: false)));
        var masked = People.Vezir with { Mask = new(Ep5Understudy.WornMask) };
        var atFace = Pose.Idle with { Nod = 4, NearHand = new(36, 24), FarHand = new(44, 18) };
        var taking = Pose.Reach with { Lean = 14, NearHand = new(126, -20), FarHand = new(118, -30) };
        var holding = Pose.Idle with { Nod = 14, NearHand = new(60, -44), FarHand = new(66, -52), Holds = new(() => Items.Mask().Sized(.7f).Raised(-20)) };
        var bare = Bust(People.Vezir, Pose.Idle);
        var vezir = Hang(740, 1080, bare, "GFX_VEZIR_SECRET")
            .TrueSize(3)
            .OverAll()
            .State(
                "put-mask",
                new Animation(2.8f)
                {
                    Frames =
                    [
                        Bust(People.Vezir, taking),
                        Bust(People.Vezir, holding),
                        Bust(People.Vezir, holding),
                        Bust(People.Vezir, holding with { NearHand = new(46, 4), FarHand = new(54, -4) }),
                        Bust(masked, atFace),
                        Bust(masked, Pose.Idle),
                        Bust(masked, Pose.Idle with { Nod = -8 }),
                    ],
                    Cues = [card.Cue.Looks(time => time < .4f ? faced : faceless)],
                }
            )
            .Speaks("Vezir", Regulars.Vezir.Voice)
            .NotSaved()
            .Hidden();
        vezir.Renderer.SortingOrder = 2;
        Card("mask-flashback", Items.Mask().Sized(4)).NotSaved().Hidden();

        // Cuts the figure off below 186 and lowers the rest by as much, so the cut edge sits at
        // the base line in every frame.
        static Cut Bust(Figure who, Pose pose) => who.Draw(pose).Within(-300, 186, 600, 400).Raised(-186);
    }
}

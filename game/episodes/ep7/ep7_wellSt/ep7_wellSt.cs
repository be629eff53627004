/*
 * Lays out the rainy street between the quay and the map, and prepares the scene in which the
 * dragon runs off. Build draws the view through Distance, Street and Ribbons, places the doors,
 * gate and well, and gives the dragon a "Moving" state for the trigger area's graph to play. The
 * alley door and the graveyard gate each have a closed and an open version at the same spot, the
 * open one hidden. The last call hands the gate, the spawn points and the alert to the room graph.
 */
namespace Lantern.Rooms;

/// <summary>The houses give out, and a pole of red ribbons streams across the rain towards the manor.</summary>
public sealed class ep7_wellSt : StreetRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Ep7StreetMoods.Drizzle, 2600);
        Depth(back: 680, far: .56f, near: .68f, tone: .08f);
        Distance();
        Street();
        LeftEdge.LeadsTo<ep7_quay>();
        RightEdge.LeadsTo<ep7_map>();
        // The floor runs from x 30 to 2570 and from y 700 to 835. The UsedFrom points of this room
        // and the trigger's MapRP at 2480,760 lie inside it, and a new one should too, so that he
        // can walk there.
        Walk = "30,700 2570,700 2570,835 30,835";

        Stand(500, PlankDoor().Put(Ep7Streets.Notice(110, 90), 0, 270), "INT_ALLEY_BOLTED").UsedFrom(630, 716).Hotspot();
        Stand(500, PlankDoor(open: true), "DOOR_WELLST_ALLEY").Hidden().LeadsTo<ep7_alley>().StandsOpen();
        Stand(1040, GatePosts(340, 500));
        Stand(1040, GateWings(340, 440).Put(Ep7Streets.Notice(80, 64), 0, 220), "INT_FAKE_DOOR_GRAVEYARD")
            .UsedFrom(970, 708)
            .AudibleWithin()
            .Hotspot(new ep7_wellSt_door_graveyard_react_Component { LockedSound = "SFX_DOOR_LOCKED", LOCKED_SENTENCE = "GRAVEYARD_LOCKED" });
        // Has the place and size of the closed wings above, so that showing one for the other
        // looks like the gate opening. It is kept in a variable because the room graph takes it in
        // Doors_to_disable.
        var gate = Stand(1040, GateWings(340, 440, open: true), "DOOR_WELLST_GRAVEYARD").Hidden().NotSaved().LeadsTo<ep7_graveyard>().StandsOpen();
        var well = At(1420, 724, Ep7Streets.BrimmingWell());
        // The well's own shadow is turned off because a slanted one is drawn for it by Shadow
        // below.
        well.Prop!.HasShadow = false;
        well.UsedFrom(1270, 750).Hotspot("INT_WELL").Refuses(("INV_HOOK", "HOOK_WITH_WELL"));
        Shadow("1344,720 1496,720 1440,776 1250,776", .4f);
        Ribbons();
        Particles(1300, 0, Weather.Rain(2600, 820));

        // he keeps to the fence, since the doctor may come from where he runs to
        var dragon = DragonAt(2060, 716, "GFX_DRAGON_WELLST");
        var listening = Ep7Villagers.Dragon.Draw(Pose.Idle with { Lean = 9, NearHand = new(18, 40) });
        Cut[] running = [.. Enumerable.Range(0, 8).Select(step => Ep7Villagers.Dragon.Draw(Pose.Walk(step / 8f)))];
        // Time runs to 3.6. He covers 420 per unit of time until .5, reaching 2060 + 210 = 2270,
        // stands listening until 1.9, and then runs on to 2060 + 420 * (.5 + 1.7) = 2984, which is
        // beyond the street's width of 2600.
        dragon.State(
            "Moving",
            3.6f,
            [
                dragon
                    .Cue.Goes(time => new(2060 + 420 * (MathF.Min(time, .5f) + MathF.Max(0, time - 1.9f)), 716))
                    .Looks(time => time is > .5f and < 1.9f ? listening : Cue.InTurn(running, time * 12)),
            ]
        );
        // the area lies before and behind him, and clear of every place of entry
        Area("trg_dragon_ep7_wellSt", 1950, 640, new ep7_wellSt_trigger_Component { MapRP = Point(2480, 760) }).Hidden().NotSaved();
        Runs(
            new ep7_room_wellSt_Component
            {
                SpawnPoints = Spawns,
                flag_1 = SoundSource(700, 300, "flag1"),
                flag_2 = SoundSource(1500, 300, "flag2"),
                flag_3 = SoundSource(1850, 300, "flag3"),
                Alerts_to_enable = [Stand(1040, GateWings(340, 440), "INT_WELLST_WRONG_WAY").Hotspot(Says("DRAGON_WRONG_WAY")).Hidden().NotSaved()],
                Doors_to_disable = [gate],
            }
        );
    }

    void Distance()
    {
        Heavens(2000, 600, .54f, .95f);
        Gleam(2050, 520, 1500, 700, .7f, warm: true);
        Billows(.42f, "500,-40 1700,-40 1560,90 1320,150 1180,290 900,330 500,380", low: .58f, puff: 60);
        Billows(.24f, "300,-40 1300,-40 1120,80 900,170 300,220", low: .38f, puff: 50);
        Paste(2400, 524, Manor().Muted(), .56f, .16f).UsedFrom(2290, 740).Hotspot("INT_WELLST_MANOR");
        Mass(.62f, "1500,690 ~1900,620 ~2200,550 ~2400,520 2609,530 2609,690", low: .8f);
        Mass(.94f, "2240,690 ~2420,620 ~2340,570 2396,524 2404,524 ~2370,568 ~2490,620 2460,690");
        Mass(.58f, "600,690 600,540 ~1000,560 ~1400,640 1700,690", low: .74f);
        foreach (var (x, y, grave) in new[] { (900, 556, Grave.Cross), (1040, 572, Grave.Obelisk), (1170, 596, Grave.Cross) })
            Paste(x, y, Tomb(grave).Muted(), .5f, .4f);
    }

    void Street()
    {
        Paste(830, 682, GardenWall(340, 260), .24f, .56f);
        Overhang(330, 682, 2, 0, .46f, .4f);
        Overhang(720, 682, 2, 10, .3f, .54f);
        Gleam(560, 520, 620, 500, .6f, warm: true);
        Overhang(110, 690, 2, 1, .05f, .66f);
        Paving(Ground.Cobbles, "-9,680 2609,680 2609,1080 -9,1080", .7f, .34f);
        Gleam(2050, 730, 1400, 200, .7f);
        Shadow("-9,680 720,680 420,1000 -9,1000", .35f);
        foreach (var (x, y, w) in new[] { (1180, 812, 130), (900, 780, 110), (1860, 796, 150) })
            Paste(x, y, new Cut().Oval(0, 0, w, 9).Oval(w * .6f, 12, w * .6f, 5), .66f);
        Paste(1220, 682, Fence(260, 240), .12f, .56f);
        Paste(120, 350, BracketLantern(), .04f, .6f);
        Paste(2500, 700, Ep7Streets.Fingerpost(), .08f, .4f);
    }

    void Ribbons()
    {
        // Gives five drawings at 0, .2, .4, .6 and .8. The 5f matters, since whole-number division
        // would make each of them 0.
        Cut[] gusts = [.. Enumerable.Range(0, 5).Select(step => Ep7Streets.Streamers(19, 1400, step / 5f))];
        Hang(1726, 70, gusts[0], "GFX_WELLST_RIBBONS").NotSaved().Loops("Idle", .8f, gusts);
        Paste(1720, 690, Ep7Streets.RibbonPole(), .06f, .57f).UsedFrom(1630, 730).Hotspot("INT_WELLST_RIBBONS");
    }
}

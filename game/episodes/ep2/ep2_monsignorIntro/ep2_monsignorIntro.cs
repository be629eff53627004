/*
 * Builds the candlelit cell and everything the penance will need, with the later things hidden.
 * The reactions then lead through it by enabling and disabling names: whip and hanger in either
 * order, then the shrine, then the strokes. The count behind this order is INTRO_PRAYER_EP2, which
 * the graphs keep and the scene does not read.
 */
namespace Lantern.Rooms;

/// <summary>One candlelit vault in a black house, and the crows listening on its roof. Only what comes next in the penance can be touched.</summary>
public sealed class ep2_monsignorIntro : Ep2Cell
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Tallow;
        Depth(back: 720, far: .76f, near: .88f, vanishing: 1200, tone: .1f);
        Backlight(860, 600, 900, .06f);
        Roof();
        Vault(740, 1660, 100);
        Gleam(860, 560, 1100, 1000, .7f, warm: true);
        Shadow(930, 720, Ep2Penance.Cross(), 3.2f, 3.5f, lean: .2f, depth: .55f);
        ShadowOnWall("Monsignorold", 860, 722, 1.55f, .36f);
        ShadowOnWall("MonsignorNoClothes", 860, 722, 1.9f, .5f);
        // the shadows end where the rock begins
        var rock = Paste(0, 0, new Cut().Shape("1200,-36 ~1462,-168 ~1651,-357 1724,-609 1724,-810 1929,-810 1929,9 1200,9"), .02f).Prop!;
        (rock.Movable, rock.Edge) = (true, 0);

        // nothing here is saved: a continued game begins the penance anew
        var shrine = At(860, 770, Ep2Penance.Shrine());
        // One shrine carries two hotspots. The unready one answers until the second preparation
        // disables it and enables this one.
        shrine.Hotspot("INT_SHRINE", new ep2_monsignorIntro_react_shrine_Component()).UsedFrom(1160, 786).Hidden().NotSaved();
        shrine.Hotspot("INT_UNREADY_SHRINE", new ep2_monsignorIntro_react_unready_shrine_Component()).UsedFrom(1160, 786).NotSaved();

        var hanger = At(1570, 750, Ep2Penance.Hanger());
        var undress = new ep2_monsignorIntro_react_monsignorhanger_Component { LOOK_AT_ = hanger, RP = Point(1430, 776) };
        hanger.Hotspot("INT_MONSIGNORHANGER", undress).UsedFrom(1430, 776).NotSaved();
        var hungUp = At(1570, 751, Ep2Penance.Cassock()).Flat();
        // This cassock belongs to the animation of the same name, and appears 1.1 into its 1.8.
        // The one that stays on the hanger is gfx_clothes, which the reaction enables in the dark.
        During("HangsCassockUp", 1.8f, hungUp.Cue.Seen(1.1f, fade: .1f));
        At(1570, 751, Ep2Penance.Cassock(), "gfx_clothes").Flat().Hidden().NotSaved();
        // The hanger's reaction asks for this name when it changes his animator, between taking
        // the cassock off and hanging it up.
        Lender("IN_HIS_SHIRT", Ep2Cast.monsignorNoClothes);

        Paste(1180, 404, new Cut().Oval(0, 0, 5), .05f);
        var whip = Hang(1180, 416, Ep2Penance.Whip(), "gfx_whip").Size(1.5f).NotSaved();
        whip.Hotspot("INT_WHIP", new ep2_monsignorIntro_react_whip_Component { LOOK_AT_ = whip }).UsedFrom(1300, 750);

        // The whip leaves its nail at 1 of the 1.6 that TakesWhip lasts. The reaction then
        // disables it for good and shows gfx_whip_ready at the shrine.
        During("TakesWhip", 1.6f, whip.Cue.Vanishes(1));
        // over the edge of the shrine, until he kneels there
        At(954, 771, Ep2Penance.Whip().Sized(.95f).Raised(144), "gfx_whip_ready").Flat().Hidden().NotSaved();

        Spot("140,320 560,320 560,436 140,436").Hotspot("INT_PENANCE_CROWS").WithoutWalking().NotSaved();
        Spot("540,180 680,180 680,360 540,360").Hotspot("INT_PENANCE_BELL").WithoutWalking().NotSaved();

        // over the place where he kneels; he can't walk by then
        Spot("1040,500 1280,500 1280,800 1040,800")
            .Hotspot("INT_MONSIGNORPUNISHING", new ep2_room_react_monsignorPunishing_Component())
            .WithoutWalking()
            .Hidden()
            .NotSaved();

        // as much of the word as he dares
        Hang(960, 620, new Cut().Tone(-1).Box(-2000, -900, 4000, 2000).Put(Lettering("Ame", 260)), "gfx_amen").OverAll().Hidden().NotSaved();

        // The places from which shrine, hanger and whip are used, at 1160, 1430 and 1300, lie
        // inside this outline. Keep them there if it is changed, or he can't walk to them.
        Walk = "990,734 1640,734 1660,835 990,835";
        Spawn<ep2_startoptions>(1340, 800, Left);
        Runs(new ep2_room_monsignorIntro_Component { Spawpoints = Spawns });
    }

    void Roof()
    {
        Outside(Moods.Moonlight, () =>
        {
            Heavens(330, 560, .26f, .66f, stars: 130);
            Gleam(330, 300, 900, 900, .6f);
            Paste(330, 290, new Cut().Oval(0, 0, 170).Tone(-.05f).Oval(-60, 50, 44).Oval(50, 90, 24).Oval(70, -10, 34), 1);
            Billows(.5f, "-60,470 120,440 300,470 300,640 -60,640", .36f, 46);
        });
        Mass(.02f, "-9,640 90,560 90,520 130,430 640,376 700,250 1010,-9 1929,-9 1929,1089 -9,1089");
        Paste(196, 424, Ep2Penance.Roost(5, 68, .106f), .02f, 1.05f);
        Paste(610, 390, Ep2Penance.Bellcote(), .02f, 1.1f);
        // A single crow crosses from beyond the left edge and leaves above the top. Its path ends
        // at 8 in a round of 17, so the roof has a long rest before it comes again.
        var latecomer = Paste(300, 200, FlyingCrow(), .02f, .7f).Cue.Cycles(7, FlyingCrow(), FlyingCrow(.2f), FlyingCrow(-.8f), FlyingCrow(.2f));
        Always(17, latecomer.Goes((0, -400, 330), (4, 330, 230), (8, 900, -80)));
    }
}

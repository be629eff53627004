namespace Lantern.Rooms;

/// <summary>In a black cellar, the light of one grating falls on a coffin beside its pit; others hang above. At first only its lid is seen, from inside.</summary>
public sealed class ep3_awakeningCoffin : RoomScene
{
    const string WholeView = "0,0 1920,0 1920,1080 0,1080";

    protected override void Build()
    {
        Mood = Moods.Tallow;
        Depth(back: 620, far: .8f, near: 1, vanishing: 900, tone: .1f);
        Backlight(1150, 160, 900, .05f);
        Vault();

        Paste(520, 0, Ep3Undertaker.NotCalledFor(), .04f).UsedFrom(1060, 690).Hotspot("INT_COFFIN_OTHERS");
        Paste(1120, 300, Ep3Undertaker.CellarGrating(), .06f).UsedFrom(1060, 690).Hotspot("INT_COFFIN_GRATING");
        Paste(330, 668, Ep3Undertaker.Spoil(), .06f);
        Paste(320, 612, Ep3Undertaker.Spade(), .06f, .68f).UsedFrom(500, 672).Hotspot("INT_COFFIN_SPADE");
        At(1250, 668, Ep3Undertaker.Trestle()).UsedFrom(1080, 690).Hotspot("INT_MESSAGE", new ep3_inspect_paper_Component { Paper = "COFFIN_LABEL" });

        Spot("190,706 470,706 500,800 130,800").UsedFrom(580, 796).Hotspot("INT_COFFIN_PIT");

        // he lies with his feet at this place and his head to the left, just behind the coffin's side
        foreach (var from in (string[])[nameof(ep3_forestOfMemories), nameof(ep3_startoptions), Name])
            Spawn(from, 940, 736, Right);
        At(780, 744, Ep3Undertaker.Coffin(), "CoffinClosed").Flat();
        var coffin = At(780, 744, Ep3Undertaker.Coffin(open: true), "CoffinOpened").Flat().Hidden();
        var lid = At(528, 739, Ep3Undertaker.LidAtHead(), "CoffinLid").Flat().Hidden();
        lid.State(
            "Falls off",
            1.3f,
            [
                lid
                    .Cue.Goes((0, 566, 684), (.5f, 552, 690), (1.2f, 528, 739))
                    .Turns(time => 84 * Easing.Between(time, .1f, 1.2f) - 84)
                    .Grows(time => 1.5f - .5f * Easing.Between(time, .1f, 1.2f)),
            ]
        );
        Spot("510,480 605,480 605,738 510,738").UsedFrom(600, 790).Hotspot("INT_COFFIN_LID").Highlights(lid).Hidden();
        Spot("550,660 1010,660 1010,750 550,750").UsedFrom(1070, 750).Hotspot("INT_COFFIN").Highlights(coffin).Hidden();

        // between the coffin and the door
        Area("trigger_toDrinkWaterWeGo", 1400, 60, new ep3_awakeningCoffin_trigger_toDrinkWaterWeGo_Component());
        Ray("1660,640 1780,640 1760,860 1400,860", .5f, 0, warm: true);
        LitWay<ep3_awakeningCorridor>(1700, 640, Ep3Undertaker.CellarDoor());
        Walk = "480,660 1600,660 1620,644 1800,644 1860,835 560,835";
        Particles(900, 460, Weather.Motes(520, 520));
        Point(960, 540).LoopsSound("FX_AMBIENCE_COFFIN_STORE");

        // the forest switches both sheets for his return
        BlackSheet("Blackscreen_awakeningCoffin", clear: true).Saved();
        BlackSheet("BlackscreenPost_awakeningCoffin").Saved().Hidden();
        var text = ScreenText("CoffinText", 960, 480, width: 1000);
        Lid(text);
        Knock();
        Runs(new ep3_room_awakeningCoffin_Component { Spawpoints = Spawns, Text = text });
    }

    void Vault()
    {
        Mass(.1f, "90,700 90,400 ~260,110 ~800,-50 ~1340,110 1510,400 1510,700", low: .3f, Cover.Stone);
        Mass(.6f, "170,620 170,400 ~320,150 ~800,10 ~1280,150 1430,400 1430,620", low: .78f, Cover.Stone);
        Paving(Ground.Plain, "170,620 1430,620 1510,700 1700,900 -100,900 90,700", .68f, .36f);
        FloorMaterial = "FS_EARTH";
        Murk(800, 500, 900, .94f);
        Ray("1050,150 1170,290 1130,770 ~800,800 470,760", .8f, .6f);
        Mass(.3f, "190,706 470,706 500,790 130,790", low: .02f);
        Mass(.01f, "200,726 468,726 500,800 130,800");
    }

    /// <summary>At each blow his fist is seen, and daylight starts in the joints.</summary>
    void Knock()
    {
        var joints = Hang(960, 540, Ep3Undertaker.LightInJoints()).FixedToCamera().OverAll();
        var fist = Hang(1380, 1080, Ep3Undertaker.Fist()).Tone(.04f).FixedToCamera().OverAll();
        foreach (var part in (ObjectBuilder[])[joints, fist])
            part.Renderer.SortingOrder = 2;
        Point(0, 0, "CoffinKnock")
            .NotSaved()
            .State(
                "Knock",
                .7f,
                [joints.Cue.Seen(.02f, .6f, .08f), fist.Cue.Seen(0, .6f, .06f).Goes((0, 1420, 1190), (.07f, 1380, 1080), (.3f, 1384, 1090), (.7f, 1460, 1300))]
            );
    }

    /// <summary>Every tap is a blow: the lid covers the room, and each message covers the lid.</summary>
    void Lid(SceneObject text)
    {
        Card("INT_INSIDE_COFFIN_NO_MESSAGE", Ep3Undertaker.LidFromInside())
            .Within(WholeView)
            .Hotspot(new ep3_awakeningCoffin_coffinHitNoMessage_Component())
            .WithoutWalking()
            .TakesTurns();
        var third = Message(3, new ep3_awakeningCoffin_coffinHitLast_Component { LOCK_COFFIN_HIT = "COFFIN_TO_OPEN", Text = text });
        var second = Message(
            2,
            new ep3_awakeningCoffin_coffinHit_Component
            {
                NEXT_INT_COFFIN_MESSAGE = third,
                NEXT_INSIDE_COFFIN_TEXT = "INSIDE_COFFIN_3",
                Text = text,
            }
        );
        Message(
            1,
            new ep3_awakeningCoffin_coffinHit_Component
            {
                NEXT_INT_COFFIN_MESSAGE = second,
                NEXT_INSIDE_COFFIN_TEXT = "INSIDE_COFFIN_2",
                Text = text,
            }
        );
    }

    SceneObject Message(int number, GraphComponent blow) =>
        Spot(WholeView).Hotspot($"INT_INSIDE_COFFIN_MESSAGE_{number}", blow).WithoutWalking().Hidden().NotSaved().TakesTurns();
}

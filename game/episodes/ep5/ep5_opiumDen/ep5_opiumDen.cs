namespace Lantern.Rooms;

/// <summary>Twelve sleepers lie stacked in a red glow; to their left a wife kneels by a dead man before a paper moon, to their right a door is kept.</summary>
public sealed class ep5_opiumDen : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5CityMoods.Poppy;
        Depth(back: 670, far: .7f, near: .86f, vanishing: 1050, tone: .06f);
        PaintDen();
        Paste(830, 672, Ep5Den.Bunks(3, 4), .05f, .86f).UsedFrom(1100, 720).Hotspot("INT_DEN_BUNKS").Refuses(("INV_SALTS", "SALTS_WITH_BUNKS"));
        Walk = "40,730 800,730 830,690 1860,690 1860,835 40,835";
        LeftEdge.Exits<ep5_darkStreet>();
        AddCouple();

        // he is spawned, so his hot spots stand where he does
        var post = Point(1540, 730, "SP_DeafMute").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });
        Spot("1470,400 1610,400 1610,730 1470,730")
            .UsedFrom(1320, 750)
            .Talks("DLG_DEAFMUTE", "ep5_deafmute", new ep5_opiumDen_actor_deafmute_Component())
            .AcceptsItems("CMB_DEAF-MUTE", ("INV_SALTS", "SALTS_WITH_DEAFMUTE"));
        At(1540, 730, new Cut().Put(Ep5Keepsakes.Pendant(), 30, 280, .6f), "GFX_PENDANT_WORN")
            .Flat()
            .OverPeople()
            .Hidden()
            .With(new WornByPerson { CharacterName = "DeafMute" });
        Point(1670, 700, "wp_deafmute_door");
        ServiceDoor<ep5_privateRoom>(1750, Locked("PRIVATEROOM_LOCKED"));
        Runs(new ep5_room_opiumDen_Component { Spawn_Points = Spawns, SP_DeafMute = post }, new ep5_opiumDen_cts_deafmute_opendoor_event_Component());
    }

    void PaintDen()
    {
        Backlight(1050, 420, 1100, .1f);
        Mass(.08f, "-9,-9 1929,-9 1929,670 -9,670", low: .42f, Cover.Planks);
        Gleam(90, 540, 460, 760, .55f);
        Paste(480, 480, new Cut().Oval(0, 0, 280).Tone(.84f).Oval(0, 0, 262).Tone(.72f).Ring(0, 0, 226, 5), .1f);
        Paste(720, 380, new Cut().Put(Bough(340, 3, leaves: true), flip: true), .66f);
        Mass(.66f, "830,672 830,170 1372,170 1372,672", low: .9f);
        Ray("1540,210 1590,210 1860,670 1380,670", .6f, .5f, warm: true);
        Paving(Ground.Boards, "0,670 1920,670 1920,1080 0,1080", .6f, .24f);
        Gleam(480, 730, 800, 170, .6f, warm: true);
        Billows(.3f, "-40,-40 1960,-40 1960,70 1500,60 1200,120 800,90 400,130 -40,90", low: .44f, puff: 44);
        Billows(.12f, "-40,-40 1960,-40 1960,20 1400,10 900,40 -40,30", low: .2f, puff: 36);
        Murk(1000, 480, 1500, .5f);
        foreach (var (x, drop, size) in new[] { (130, 190, 1f), (780, 170, .6f), (1565, 150, .9f) })
            Paste(x, 0, Ep5Den.PaperLantern(drop), .04f, size);
    }

    void AddCouple()
    {
        var reclining = Pose.SittingOnFloor with { Lean = -34, Nod = -6, NearHand = new(50, -20) };
        At(600, 716, Ep5Den.Divan().Put(Ep5CityPeople.DeadMan.Draw(reclining), -50, 88))
            .Flip()
            .Flat()
            .UsedFrom(820, 750)
            .Hotspot("INT_DEAD_MAN")
            .AcceptsItems("CMB_DEAD_MAN", ("INV_SALTS", "SALTS_WITH_DEAD_MAN"), ("INV_THING", "MASK_WITH_DEAD_MAN"), ("INV_PHOTO", "PHOTO_WITH_DEAD_MAN"));
        Particles(590, 520, Weather.Smoke(260));

        var wife = Ep5CityPeople.Wife;
        var shaking = Pose.Kneeling with { Lean = 14, NearHand = new(110, -30) };
        var pleading = wife.Draw(shaking);
        // he stands behind her
        var held = new Held(() => new Cut().Put(Ep5Den.Salts(), 4, -20, .5f));
        var offering = new Cut().Put(wife.Draw(Pose.Kneeling with { Nod = -12, NearHand = new(100, 6), Holds = held }), flip: true);
        var turned = new Cut().Put(wife.Draw(Pose.Kneeling), flip: true);
        At(380, 736, pleading, "DLG_WOMAN")
            .Flat()
            .UsedFrom(260, 760)
            .States(
                ("pleading", pleading),
                ("shocked", wife.Draw(Pose.Praying with { Lean = -12, Nod = -10, Mouth = 1 })),
                ("calmed", wife.Draw(Pose.Kneeling with { Nod = 18 }))
            )
            .Loops(
                "pleading",
                3,
                pleading,
                pleading,
                wife.Draw(shaking with { Lean = 20 }),
                wife.Draw(shaking with { Lean = 8 }),
                wife.Draw(shaking with { Lean = 20 })
            )
            .State("gives", 1.6f, offering, offering, offering, turned)
            .Then("gives", "calmed")
            .Talks("DLG_WOMAN", "ep5_opiumwife", new ep5_opiumDen_actor_reanimatingWoman_Component());
        Text(430, 170, 44, autohide: true).With(new ep5_opiumDen_opiumwife_ft_Component());
        Point(700, 760).With(new ep5_opiumDen_opiumwife_events_Component { rp_deadman = Point(790, 745), rp_woman_2 = Point(230, 745) });
    }
}

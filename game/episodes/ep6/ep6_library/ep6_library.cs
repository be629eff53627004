/*
 * Builds the library around its stern window, with the doors to the hall and the birds' room at
 * its ends. Targets that follow one another lie over the same place with the later ones hidden, as
 * at the shelves, the hearth and the globe. Cabin paints the walls and the view, Globe and
 * Fireside build the two sets that change, and the room's graph receives the hearth and the birds'
 * door by reference. Fireside is called inside Runs, so fire, sofa and shadows are built last.
 */
namespace Lantern.Rooms;

/// <summary>The library is a great cabin: the world stands black before a stern window full of sea, with books to the beams and a blue fire. It is heard from where he stands.</summary>
public sealed class ep6_library : ManorCabin
{
    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.Mahogany, 1290, 380);
        Cabin();
        Stand(140, Ep6Cabins.Door(), "DOOR_LIBRARY_HALL").LeadsTo<ep6_hall>(Ep6Cabins.Door(open: true));
        var birds = Stand(1780, Ep6Cabins.Door().Put(Ep6Birds.Of(1), 4, 362, .7f)).LoopsSound("AMB_BIRDS_ROOM", 900);
        birds
            .LeadsTo<ep6_birdsRoom>(Ep6Cabins.Door(open: true), Locked("BIRDSROOM_LOCKED"))
            .AcceptsItems("CMB_DOOR_LIBRARY_BIRDSROOM", ("INV_ATTICKEY", "ATTICKEY_WRONG"));
        var shelves = Mounted(750, Deck, Stacks(250, 3, 2).Put(Ep6Library.Log(), 20, 232).Sized(.8f)).Tone(.04f);
        // The first target for the shelves; INT_LIBRARY2 covers the same box from the same
        // standing point and is hidden until it takes over.
        Over(750, Deck, 160, 270).UsedFrom(880, 730).Hotspot("INT_LIBRARY1").Highlights(shelves);
        Over(750, Deck, 160, 270)
            .UsedFrom(880, 730)
            .Hotspot("INT_LIBRARY2", new ep6_library_library2_inspect_Component { DoLookAt = true })
            .Highlights(shelves)
            .Hidden();
        var soldier = Hang(750, 424, Ep6ManorItems.TinSoldier(), "GFX_SOLDIER").Size(1.3f).UsedFrom(860, 724);
        soldier.Hotspot(
            "INT_TINSOLDIER",
            new ep6_library_tinsoldier_react_Component { LookAt = soldier, Soldier_Img = FullImage(Ep6ManorItems.TinSoldier().Sized(5)) }
        );
        Globe();
        Over(1290, 350, 620, 280).UsedFrom(1080, 730).Hotspot("INT_STERN_WINDOW");
        WalkBetween(90, 1830);
        LitBy(SecondSeasonCast.zizuvurazLantern);

        // between the birds' door and the hall's, over the whole depth
        Area("TRG_AFTER_BIRDS_CTS", 980, 120, new ep6_library_trg_frontyard_door_open_Component { Door_Open = Clips("SFX_FRONT_DOOR_FAR")[0] }).Hidden();
        Runs(
            new ep6_room_Library_Component
            {
                SpawnPoints = Spawns,
                Birds = birds,
                Fireplace = Fireside(),
            },
            new Ep6LibraryAudioFix()
        );
    }

    void Cabin()
    {
        Planking(.46f, .76f);
        Gleam(770, 400, 520, 700, .8f, warm: true);
        Paste(750, 258, Stacks(260, 4, 4), .06f, .8f);
        // A dark recess among the shelves, from x 655 to 845, in which the tin soldier stands at
        // 750.
        Mass(.2f, "655,256 845,256 845,430 655,430", low: .4f);
        Paste(750, 430, new Cut().Pair(new Cut().Box(94, -270, 12, 450)), .04f);
        Paste(750, 424, Ep6Library.Atlases().Box(-104, -10, 208, 12), .05f);
        Paste(312, 170, Stacks(840, 3, 7), .05f, .8f);
        Paste(1800, 256, Stacks(400, 4, 9), .05f, .8f);
        Paste(450, 452, Ship(lit: false), .05f, .27f).UsedFrom(630, 724).Hotspot("INT_SHIP_MODEL");
        Decking(.58f);
        Murk(1000, 450, 1500, .7f);
        Outside(Moods.Mist, Offing);
        // The bars go up after the view that is seen through them; AfterTown swaps them for the
        // night window.
        Mounted(1290, 590, Ep6Library.SternBars(), "background_library")
            .Tone(.03f)
            .States(("Day", Ep6Library.SternBars()), ("AfterTown", Ep6Library.SternAtNight()));
    }

    void Offing()
    {
        // Painted from far to near. The sea shape begins at y 430 and covers the foot of the sky,
        // so the ship at 432 rests on the horizon.
        Mass(.66f, "1020,590 1560,590 1660,120 ~1490,60 ~1290,42 ~1090,60 920,120", low: 1);
        Paste(1400, 330, new Cut().Oval(0, 0, 64), 1);
        Mass(.74f, "986,430 1594,430 1560,590 1020,590", low: .58f);
        // The glints widen as they come nearer, from 34 to 83, and the remainder scatters them:
        // the first four lie at -25, 12, -1 and -14.
        Paste(1400, 440, new Cut().Repeat(8, (glints, i) => glints.Oval(i * 37 % 50 - 25, -i * 17, 34 + i * 7, 2.4f)), .98f);
        Paste(1100, 432, Ship(lit: false), .62f, .09f);
        // One beam for each step of 108 along the window. Each is 94 wide at the sill and 170 on
        // the floor, where the step grows to 190, so they fan out.
        for (var light = 0; light < 5; light++)
            Ray($"{1026 + light * 108},704 {1120 + light * 108},704 {920 + light * 190},880 {750 + light * 190},880", .7f, .05f);
    }

    /// <summary>With the fire go the shadows that it throws.</summary>
    ObjectBuilder Fireside()
    {
        var hearth = Stand(450, Ep6Library.Chimneypiece()).LoopsSound("AMB_FIREPLACE", 1100);
        Cut[] flames = [.. Enumerable.Range(0, 4).Select(Ep6Library.BlueBlaze)];
        Stand(450, flames[0], "fireplace-animation").Loops("Idle", .6f, flames);
        Over(450, Deck, 240, 200).UsedFrom(630, 724).Hotspot("INT_DECO_LI_FIREPLACE").Refuses(("INV_TINSOLDIER", "SOLDIER_WITH_FIRE")).Highlights(hearth);
        // The hidden twin of the target above; it answers to the matches where the first answers
        // to the tin soldier.
        Over(450, Deck, 240, 200).UsedFrom(630, 724).Hotspot("INT_DECO2_LI_FIREPLACE").Refuses(("INV_MATCHES", "HEARTH_MATCHES")).Highlights(hearth).Hidden();
        At(1620, 826, Sofa(300), "sofa").Flat().Size(.8f);
        // Same place and size as the other sofa, so the two can be exchanged without a jump.
        At(1620, 826, Covered(300, 190), "sofa-darkness").Flat().Size(.8f).Hidden();
        Obstacle("OBSTACLE_LIBRARY_SOFA", "1490,796 1750,796 1750,840 1490,840");
        Flicker("foregroundAnimatedDarkness", "-136,0 -100,0 -300,-130 -460,-130");
        Flicker("darkness-animated", "100,0 136,0 420,-130 290,-130");
        Flicker("shadow-chair-animation", "-70,0 70,0 110,-34 -120,-34");
        return hearth;
    }

    void Flicker(string name, string outline)
    {
        var shadow = new Cut().Shade.Shape(outline);
        // The shadow leans one way, then a little less the other, and is upright again when the
        // loop starts over.
        Mounted(450, Deck, shadow, name).Loops("Idle", .9f, shadow, shadow.Leaning(.08f), shadow.Leaning(-.05f));
    }

    void Globe()
    {
        var globe = At(1290, 730, Globes.LiddedGlobe(), "GFX_GLOBE").Size(1.55f).States(("Closed", Globes.LiddedGlobe()), ("Opened", Ep6Library.OpenGlobe()));
        Over(1290, 730, 190, 350).UsedFrom(1120, 750).LeadsTo<ep6_globe>().Highlights(globe);
        // It stands one unit in front of the globe, so the post is seen inside the open lid.
        At(1290, 731, Ep6Library.PostInGlobe(), "INT_GLOBE")
            .Flat()
            .Size(1.55f)
            .UsedFrom(1120, 750)
            .Within("1195,380 1385,380 1385,730 1195,730")
            .Hotspot(new ep6_library_envelop_react_Component { LookAt = globe, Image = FullImage(Ep6ManorItems.Envelope().Sized(6)) })
            .Highlights(globe)
            .TakesTurns()
            .Hidden();
        Over(1290, 730, 190, 350).UsedFrom(1120, 750).Hotspot("INT_GLOBE2").Highlights(globe).TakesTurns().Hidden();
    }
}

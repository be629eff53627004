namespace Lantern.Rooms;

/// <summary>The aviary is itself a great cage against the light, in which nine birds hang like an audience in their boxes; apart, in the dark, an admiral looks away.</summary>
public sealed class ep6_birdsRoom : ManorCabin
{
    static readonly int[] heights = [560, 380, 520, 365, 590, 365, 520, 380, 560];

    protected override void Build()
    {
        Width = 2400;
        BelowDecks(Ep6CabinMoods.Aviary, 1180, 380);
        GreatCage();
        // he turns left, to this door, when the bell rings
        CabinDoor<ep6_library>(160);
        for (var cage = 1; cage <= 9; cage++)
            Birdcage(cage, 355 + cage * 165, heights[cage - 1]);
        WalkBetween(110, 2290);

        Paste(2210, Deck, new Cut().Accent.Box(-130, 0, 260, 520, 130).Box(-130, 0, 260, 200), .3f);
        var bust = Stand(2210, Pedestal());
        var (away, round) = (Ep6Aviary.Admiral(), new Cut().Put(Ep6Aviary.Admiral(), flip: true));
        Hang(2210, 516, away, "GFX_BUST")
            .States(("Idle", away), ("Moved", round), ("Turning", away))
            .State("Turning", .8f, Ep6Study.Turned(away, .75f), Ep6Study.Turned(away, .35f), Ep6Study.Turned(round, .35f), Ep6Study.Turned(round, .75f), round)
            .Then("Turning", "Moved");
        var use = Over(2210, 640, 160, 330)
            .UsedFrom(2050, 724)
            .Hotspot("INT_BUST", new ep6_birdsRoom_bust_Component { LookAt = bust })
            .Highlights(bust)
            .Object.Get<InteractiveObject>()!;
        // only its graph makes it movable, or it could be turned again on every visit
        (use.HasReact, use.AutoChangeToReact) = (false, false);
        At(2200, 770, Ep6Aviary.SlackChain(), "INT_BUST2").Flat().Hidden().Hotspot();
        Runs(new ep6_room_birdsRoom_Component { SpawnPoints = Spawns });
    }

    void GreatCage()
    {
        Planking(.14f, .3f);
        Mass(.7f, "340,700 340,450 ~390,270 ~558,80 ~844,-50 1180,-100 ~1516,-50 ~1802,80 ~1970,270 2020,450 2020,700", low: .96f);
        Gleam(1180, 400, 1300, 900, .9f);
        Paste(1180, 330, new Cut().Oval(0, 0, 250), 1);
        Paste(1180, Deck, Ep6Aviary.Dome(), .66f);
        Decking(.8f);
        Shadow(1180, Deck, Ep6Aviary.Dome(), 1, -.3f, depth: .5f);
        Murk(1180, 400, 1700, .6f);
        Paste(1180, Deck, new Cut().Pair(new Cut().Line(30, "840,0 840,250 ~790,430 ~622,620 ~336,750 0,800")), .04f);
        Paste(1180, -20, Valance(1900, 90, 11), .1f);
        Mounted(160, 190, Ep6Aviary.HouseLight(lit: true), "background_birdsroom")
            .States(("Day", Ep6Aviary.HouseLight(lit: true)), ("AfterBirdCTS", Ep6Aviary.HouseLight(lit: false)));
        Particles(1180, 380, Weather.Motes(1400, 500));
    }

    /// <summary>The bird, the cage over it, and the hot spots that take turns on them. The seventh begins under the first cloth.</summary>
    void Birdcage(int number, int x, int y)
    {
        var (still, singing) = (Ep6Birds.Of(number).Sized(1.15f), Ep6Birds.Of(number, sings: true).Sized(1.15f));
        Paste(x, y - 206, new Cut().Box(-2, 0, 4, y), .04f);
        var bars = Mounted(x, y, Ep6Aviary.Cage(number)).Tone(.04f);
        var target = Bars().AcceptsItems($"CMB_JAILBIRD{number}", ("INV_MATCHES", "CAGE_MATCHES"), ("INV_LANTERN", "CAGE_LANTERN"));
        var open = Use($"INT_JAILBIRD{number}");
        var bird = Mounted(x, y - Ep6Aviary.Perch, still, $"birdJail{number}")
            .Tone(.04f)
            .States(("BirdJail", still), ("Stop", still))
            .Loops("BirdJail", .8f + number * .07f, still, singing, still, singing, singing, still);
        // they all face the middle of the house
        if (number > 5)
            bird.Flip();
        var cage = Mounted(x, y, Ep6Aviary.Rail(), $"GFX_JAILBIRD{number}").Tone(.04f).States(("Uncovered", Ep6Aviary.Rail()), ("Covered", Ep6Aviary.Night()));
        Use(
                $"INT_JAILBIRD-COVERED{number}",
                new ep6_birdsRoom_jailbird_react_Component
                {
                    INSPECTABLE_SCENEOBJECT = open,
                    GRAPHIC_TO_UNCOVER = cage,
                    CMB_JAILBIRD = target,
                }
            )
            .Hidden();
        if (number is 6 or 9)
            Use($"INT_JAILBIRD{number}-2").Hidden();
        if (number != 7)
            return;
        open.Hidden();
        Use("INT_FIRST_CLOTH", new ep6_birdsRoom_jaibird9_react_Component { LookAt = cage });

        ObjectBuilder Bars() => Over(x, y, 150, 190).UsedFrom(number % 2 == 0 ? x - 45 : x - 130, 724);

        ObjectBuilder Use(string name, params GraphComponent[] graphs) => Bars().Hotspot(name, graphs).Highlights(bars).TakesTurns();
    }
}

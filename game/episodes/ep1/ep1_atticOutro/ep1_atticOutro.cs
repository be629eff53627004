namespace Lantern.Rooms;

/// <summary>The attic again. Somebody has kept his place by the window.</summary>
partial class ep1_atticOutro
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Lit(880, 245, 1000, .8f);
        Floor();
        Wall(Cover.Planks);
        Hang(880, 295, RoundWindow(180), "CrowsComingWindow")
            .State("WindowBroken", 2.6f, RoundWindow(180), BrokenWindow(1), BrokenWindow(2), BrokenWindow(3), BrokenWindow(4));
        Hang(880, 295, BrokenWindow(4), "WINDOW_BROKEN").Hidden();
        Tunnel("300,615 300,445 880,-5 1500,445 1500,615");
        Hang(960, 135, Beam(2300, 70));
        Shaft("770,185 1000,185 1420,955 900,955", .4f);

        // he said that he would be here
        At(420, 647, DressForm());
        At(560, 651, Trunk(240, 110));
        Hang(600, 330, Portrait(110, 4)).Tone(.4f).Hot("INT_ATTIC_PICTURE", new ep1_atticOutro_react_picture_Component());
        var zavavir = At(1120, 720, UnderSheet(), "gfx_zavavir");
        zavavir.Hot(
            "INT_ZAVAVIR",
            new ep1_room_atticOutro_inspect_zavavir_Component(),
            new ep1_atticOutro_react_zavavir_Component
            {
                PositionFakePlayer1 = Point(980, 760),
                PositionFakePlayer2 = Point(900, 790),
                PositionFakePlayer3 = Point(900, 790),
            }
        );
        At(1400, 655, Covered(300, 230)).Hot("INT_SHEET", new ep1_room_atticOutro_inspect_Component());

        // they have been waiting, too
        Thing[] crows = [Perched(1, 690, 84), Perched(2, 1060, 84, flip: true), Perched(3, 1180, 84), Perched(4, 540, 527, flip: true)];
        Plays(
            new ep1_attic_outro_crows_controller
            {
                crows = [.. crows.Select(crow => crow.Object)],
                crowSprites = [.. Enum.GetValues<Bird>().Select(bird => new Sprite(Crow(bird)))],
            }
        );

        // first a few of them, then nothing else
        Swarm("CrowsEating_1", 760, 820, 1.5f);
        Swarm("CrowsEating_2", 1080, 800, 1.7f);
        Feathered("CrowsEatingBlood_1", 860, 700);
        Feathered("CrowsEatingBlood_2", 1000, 650);
        Group(
            "Crows_1",
            Coming("CROW_IN_1", 620, 700, 2),
            Coming("CROW_IN_2", 800, 760, 2.4f),
            Coming("CROW_IN_3", 1010, 740, 2.6f),
            Coming("CROW_IN_4", 1180, 790, 2.2f)
        );
        Group(
            "Crows_2",
            Coming("CROW_IN_5", 700, 830, 4),
            Coming("CROW_IN_6", 930, 850, 4.6f),
            Coming("CROW_IN_7", 1160, 840, 4.2f),
            Coming("CROW_IN_8", 880, 640, 4),
            Coming("CROW_IN_9", 1060, 600, 3.6f)
        );

        Front(1650, 1090, Trunk(420, 190));
        Front(130, 1100, Chair()).Size(1.5f);
        Front(250, 0, Cobweb(260));
        Blackout("blackscreen_ao");
        Hang(960, 600, Lettering("A Good Listener", 130), "Title").OverPeople().Hidden().Forgets();
        Spawn<ep1_office>(480, 800);
        Plays(new ep1_room_atticOutro_Component { Spawnpoints = Spawns, wp_initial = Point(760, 770) });
    }

    Thing Perched(int number, float x, float y, bool flip = false)
    {
        var crow = Hang(x, y, Crow((Bird)(number % 4)), $"CROW_ATTIC_{number}").Size(1.4f);
        return flip ? crow.Flip() : crow;
    }

    Thing Coming(string name, float x, float y, float size) => At(x, y, Crow((Bird)(name[^1] % 4)), name).Flat().Size(size).OverPeople().Hidden();

    /// <summary>Wings, and not much else to be seen.</summary>
    void Swarm(string name, float x, float y, float size) => Add(name, x, y).State("CrowsEating", 1.2f);

    void Feathered(string name, float x, float y) => Add(name, x, y).State("CrowsEatingBlood", 1);
}

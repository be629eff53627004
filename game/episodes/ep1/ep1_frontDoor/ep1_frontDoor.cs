namespace Lantern.Rooms;

/// <summary>The steps before the house; behind them the whole valley, looking elsewhere.</summary>
partial class ep1_frontDoor
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .18f;
        Lit(360, 270, 1200, .84f);
        Moon(330, 180, 76);
        Clouds(200, .74f, 4);
        Hill(.66f, "0,470 ~260,430 ~700,500 ~1300,470 1920,500");
        Hang(250, 492, Church(640)).Size(.34f).Tone(.50f);
        for (var house = 0; house < 9; house++)
            Hang(70 + house * 52 + house % 3 * 9, 494 + house % 2 * 12, House(300, 420, house + 2, 0, (Roof)(house % 3)))
                .Size(.2f)
                .Tone(.50f + house % 3 * .03f);
        Fog(430, 590, .7f);
        Spot("40,400 520,400 520,560 40,560").From(420, 700).Hot("INT_LANDSCAPE", new ep1_frontDoor_inspect_landscape_Component());
        Hill(.46f, "0,590 ~300,560 ~640,600 700,620");
        Hang(640, 625, Fence(560, 130)).Tone(.36f);
        Hang(760, 614, Tree(620, 7, -.3f)).Tone(.34f);

        // the house
        Hang(1450, 622, Facade()).Tone(.24f);
        Hang(1450, 622, PanelDoor(200, 430)).LeadsTo<ep1_hall>(open: PanelDoor(200, 430, open: true));
        Floor(Ground.Slabs);
        At(1190, 668, StreetLamp(330));
        At(1710, 668, StreetLamp(330));
        At(880, 650, Bush(200, 5));

        // a crow on the lamp, which would rather not have seen him come
        Hang(1190, 402, Crow(), "gfx_crow_on_lamp").Size(1.3f).With(new ep1_crows_look_character_Component());
        Area("CrowsLookCollider", 1000, 740, 300, 180);

        Front(1650, 1110, Balustrade(), "foreground_stairs").Size(1.5f);
        Front(300, 1110, Bush(560, 6)).Size(1.5f);
        Area("TRIGGER_STAIRS", 1650, 800, 480, 70, new ep1_frontDoor_trigger_fg_Component());
        Obstacle("NavObstacle", "0,820 220,820 220,840 0,840").Hidden();
        Spawn<ep1_entrance>(250, 800);
        Plays(new ep1_room_frontDoor_Component { Spawnpoints = Spawns, wpstart2 = Point(1100, 760) });
    }
}

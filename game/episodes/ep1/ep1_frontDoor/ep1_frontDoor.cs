namespace Lantern.Rooms;

/// <summary>The terrace before the house; behind it the whole valley, looking elsewhere.</summary>
public sealed class ep1_frontDoor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .12f;
        Backlight(360, 270, 1300, .86f);
        Moon(330, 180, 76);
        Clouds(200, .74f, 4);
        Hill(.66f, "0,430 ~260,390 ~700,450 ~1300,430 1920,460");
        Hang(300, 440, Church(640)).Size(.3f).Tone(.54f);
        Hang(270, 440, Hamlet(11)).Size(.6f).Tone(.56f);
        Hang(220, 478, Hamlet(7, 4)).Size(.9f).Tone(.48f);
        Fog(430, 600, .85f);
        Hang(620, 600, Tree(700, 7, -.4f)).Tone(.36f);
        Floor(Ground.Slabs);
        Stand(250, Balustrade(760)).Flip().Tone(.33f);
        Spot("40,340 520,340 520,520 40,520").UsedFrom(420, 700).Hotspot("INT_LANDSCAPE", new ep1_frontDoor_inspect_landscape_Component());

        // a gate leads round the house
        Stand(730, GatePosts(190, 330).Put(GateWings(190, 300, open: true))).LeadsTo<ep1_backyard>().StandsOpen();
        Stand(1420, HouseFront()).Tone(.16f);
        Stand(1030, Ivy(800)).Tone(.08f);
        Stand(1880, Ivy(560, 5)).Tone(.08f);
        Stand(1420, FrontDoor()).LeadsTo<ep1_hall>(FrontDoor(open: true));
        At(1170, 680, StreetLamp(470));
        At(1680, 680, StreetLamp(470));
        At(990, 650, Pedestal(80, 90).Put(Urn(), 0, 90));

        // a crow on the balustrade, which would rather not have seen him come
        Hang(440, 506, Crow(Bird.LooksBack), "gfx_watching_crow").Size(1.6f).Tone(.05f).With(new ep1_crows_look_character_Component());
        Area("CrowsLookCollider", 560, 740, 300, 180);

        Front(1720, 1000, Balustrade(), "foreground_stairs").Size(1.5f);
        Area("TRIGGER_STAIRS", 1650, 800, 480, 70, new ep1_frontDoor_trigger_fg_Component());
        Front(20, 1100, Bush(220, 6)).Size(3);
        Obstacle("NavObstacle", "0,820 220,820 220,840 0,840").Hidden();
        Spawn<ep1_entrance>(250, 800);
        Runs(new ep1_room_frontDoor_Component { Spawnpoints = Spawns, wpstart2 = Point(1060, 760) });
    }
}

namespace Lantern.Rooms;

/// <summary>The house from its own doorstep, too high for the picture; far below the terrace the whole valley is looking elsewhere.</summary>
public sealed class ep1_frontDoor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Depth(back: 716, far: .44f, near: .54f, vanishing: 1330, tone: .14f);
        Heavens(300, 560, .46f, .92f, stars: 200);
        Billows(.66f, "640,520 700,330 860,270 900,120 1100,60 1700,40 2000,-40 2000,700 640,700", low: .84f, puff: 50);
        Moon(380, 290, 76);
        Valley();
        Paste(340, 718, Balustrade(1600), .12f, .44f).Flip();
        Porch();
        Murk(900, 500, 1600, .45f);

        Spot("60,480 560,480 560,630 60,630").UsedFrom(500, 750).Hotspot("INT_LANDSCAPE", new ep1_frontDoor_inspect_landscape_Component());
        Spot("1250,20 1400,20 1400,170 1250,170").UsedFrom(1180, 790).Hotspot("INT_ROUND_WINDOW");
        Stand(780, ManorGrounds.SideGate()).UsedFrom(770, 728).LeadsTo<ep1_backyard>().StandsOpen();
        Stand(1330, FrontDoor().AtNight().Sized(.9f)).UsedFrom(1250, 732).LeadsTo<ep1_hall>(FrontDoor(open: true).AtNight().Sized(.9f));

        foreach (var x in new[] { 1244, 1416 })
            Spot($"{x - 28},486 {x + 28},486 {x + 28},576 {x - 28},576")
                .UsedFrom(x, 750)
                .Hotspot($"INT_PORCH_LAMP_{x}", new QEV_interactive_inspect_Component { SENTENCE = "PORCH_LAMP_DESC" });

        // a crow on the balustrade, which would rather not have seen him come
        var crow = Hang(600, 654, Crow(Bird.LooksBack), "gfx_watching_crow").Size(2).Tone(.03f).UsedFrom(720, 780);
        crow.With(new ep1_crows_look_character_Component());
        crow.Hotspot("INT_WATCHING_CROW");
        Area("CrowsLookCollider", 400, 775, 300, 120);

        Front(1760, 930, Balustrade(), "foreground_stairs");
        Area("TRIGGER_STAIRS", 1700, 815, 440, 40, new ep1_frontDoor_trigger_fg_Component());
        Obstacle("NavObstacle", "0,820 220,820 220,840 0,840").Hidden();
        Walk = "60,726 1860,726 1860,835 60,835";

        Spawn<ep1_entrance>(330, 800);
        Runs(new ep1_room_frontDoor_Component { Spawnpoints = Spawns, wpstart2 = Point(1150, 760) });
    }

    void Valley()
    {
        Hill(.68f, "0,500 ~260,470 ~560,520 ~900,490 1920,500");
        Paste(330, 562, Church(640).Muted(), .54f, .17f);
        Hill(.74f, "0,570 ~400,556 1920,570");
        Paste(300, 566, Hamlet(22), .56f, .42f);
        Hill(.7f, "0,598 ~400,590 1920,600");
        Paste(270, 598, Hamlet(18, 4), .46f, .56f);
        Fog(560, 740, .95f);
    }

    void Porch()
    {
        Paste(1330, 716, ManorGrounds.NearManor(), .2f, 1.55f);
        Paving(Ground.Slabs, "0,716 1920,716 1920,1080 0,1080", .62f, .3f);
        Paste(930, 720, Ivy(560), .04f, .6f);
        Paste(1850, 720, Ivy(760, 5), .04f, .7f);
        Gleam(1260, 620, 800, 500, 1, warm: true);
        Gleam(1300, 760, 900, 160, .7f, warm: true);
        Paste(1244, 500, BracketLantern(), .06f, .4f).Flip();
        Paste(1416, 500, BracketLantern(), .06f, .4f);
        Paste(-20, 130, Bough(620, 3), .03f);
    }
}

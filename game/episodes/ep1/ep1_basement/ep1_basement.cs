namespace Lantern.Rooms;

/// <summary>The cellar, with one piece of wall that is younger than the rest.</summary>
partial class ep1_basement
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Lit(1060, 400, 1200, .9f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(800, Vault(560, 700));
        Stand(1214, Vault(560, 700));
        Stand(1628, Vault(560, 700));
        Hang(1214, 230, Grating());

        // fresh mortar; what is behind it wants to be heard first
        var wall = Stand(1628, Brickwork(), "gfx_wall").From(1400, 700);
        wall.Hot("INT_WALLHOLE1").Hidden();
        wall.Takes("CMB_WALLHOLE").Hidden();
        Stand(1628, Brickwork(broken: true), "gfx_wallhole").Hidden();
        Hang(1650, 572, Items.Knife().Tipped(-40), "INT_WALLHOLE2").From(1540, 660).Hidden().PickUp("INV_KNIFE", "KNIFE_FOUND");
        Point(1450, 700, "RP_WALLHOLE");
        At(1628, 640, Eyes(), "CAT_ATTACK").Flat().Hidden().Moves("CatAttack", .8f, -2000, 150, frames: [Leap(150, 8), Leap(250, 0), Leap(200, -10), Leap(60, -20)]);

        Stand(800, WineRack(400, 400)).Hot("INT_WINE");
        Tunnel("70,615 70,260 ~330,40 ~960,6 ~1590,40 1850,260 1850,615", 4, 1.7f, .3f);
        Shaft("1160,200 1268,200 1240,860 900,860", .26f);
        At(520, 662, CellarSteps());
        Spot("110,170 260,170 530,600 530,660 110,660").From(580, 700).LeadsTo<ep1_baseFloorCorridor>();
        At(1130, 650, Cask(100));
        At(1300, 650, Cask(100));
        At(1400, 640, Items.Crowbar().Tipped(44).Sized(1.7f), "gfx_crowbar").Flat().From(1310, 690).PickUp("INV_CROWBAR");
        At(1730, 720, MasonsLeavings()).Size(.8f);

        Front(170, 1130, Cask()).Size(1.5f);
        Front(1800, 1120, Sack()).Size(2);
        Front(1920, 0, Cobweb(300)).Flip();
        LitBy(Ep1Cast.varazaLamp);
        Plays(new ep1_room_basement_Component { SpawnPoints = Spawns });
    }

    /// <summary>All that is seen of her in the hole.</summary>
    static Cut Eyes() => new Cut().Tone(-.3f).Put(Cat(), -10, 90, 1.9f).Lamp(0, 200, 60);

    static Cut Leap(float height, float turn) => new Cut().Put(LeapingCat(), 0, height, 1.5f, -turn, flip: true);
}

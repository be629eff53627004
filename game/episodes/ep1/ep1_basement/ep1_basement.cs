namespace Lantern.Rooms;

/// <summary>The cellar, with one piece of wall that is younger than the rest.</summary>
partial class ep1_basement
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Lit(980, 420, 1000, .76f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Hang(1490, 70, Cobweb(170));

        // the stairs up
        At(330, 662, Stairs(9, 44, 40)).Flip();
        Spot("150,650 150,330 460,480 470,660").From(530, 700).LeadsTo<ep1_baseFloorCorridor>();
        Stand(760, WineRack(300, 270)).Hot("INT_WINE");
        Hang(990, 190, Items.Lantern(false));
        Tunnel("90,615 90,330 ~380,60 ~960,20 ~1540,60 1830,330 1830,615", 4, 1.7f, .34f);

        At(1040, 668, Barrel());
        At(1130, 676, Barrel());
        At(1085, 677, Barrel().Raised(124)).Flat();
        At(1700, 668, Crate(150));
        Hang(1570, 618, Items.Crowbar(), "gfx_crowbar").Size(1.3f).PickUp("INV_CROWBAR");

        // fresh mortar; what is behind it wants to be heard first
        var wall = Stand(1370, Brickwork(), "gfx_wall");
        wall.Hot("INT_WALLHOLE1").Hidden();
        wall.Takes("CMB_WALLHOLE").Hidden();
        Stand(1370, Brickwork(broken: true), "gfx_wallhole").Hidden();
        Hang(1372, 540, Items.Knife().Sized(.7f), "INT_WALLHOLE2").Hidden().PickUp("INV_KNIFE", "KNIFE_FOUND");
        Point(1250, 720, "RP_WALLHOLE");
        At(1360, 700, Cat(), "CAT_ATTACK").Flat().Size(1.3f).Hidden().Moves("CatAttack", .9f, -900, 260, frames: [Cat(), LeapingCat(), LeapingCat()]);

        Front(150, 1100, Barrel()).Size(2.4f);
        Front(1830, 1100, WineRack(260, 240)).Size(1.3f);
        Plays(new ep1_room_basement_Component { SpawnPoints = Spawns });
    }
}

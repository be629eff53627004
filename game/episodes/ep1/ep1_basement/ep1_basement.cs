namespace Lantern.Rooms;

/// <summary>The cellar, with one piece of wall that is younger than the rest.</summary>
public sealed class ep1_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1060, 400, 1200, .9f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(800, Vault(560, 700));
        Stand(1214, Vault(560, 700));
        Stand(1628, Vault(560, 700));
        Hang(1214, 230, Grating());

        // fresh mortar; what is behind it wants to be heard first
        var wall = Stand(1628, Brickwork(), "gfx_wall").UsedFrom(1400, 700);
        wall.Hotspot("INT_WALLHOLE1").Hidden();
        wall.AcceptsItems("CMB_WALLHOLE").Hidden();
        Stand(1628, Brickwork(broken: true), "gfx_wallhole").Hidden();
        Hang(1650, 572, Items.Knife().Tipped(-40), "INT_WALLHOLE2").UsedFrom(1540, 660).Hidden().PickUp("INV_KNIFE", "KNIFE_FOUND");
        Point(1450, 700, "RP_WALLHOLE");
        Cut[] leaps = [Leap(190, 12), Leap(90, -14), Leap(0, 0), Leap(60, 10), Leap(0, -8), Leap(50, 10)];
        At(1628, 640, Eyes(), "CAT_ATTACK").Flat().OverPeople().Hidden().Moves("CatAttack", 1.3f, -1900, 190, frames: leaps);

        Stand(800, WineRack(400, 400)).Hotspot("INT_WINE");
        NestedFrames("70,615 70,260 ~330,40 ~960,6 ~1590,40 1850,260 1850,615", 4, 1.7f, .3f);
        Shaft("1160,200 1268,200 1240,860 900,860", .26f);
        At(520, 662, CellarSteps()).UsedFrom(580, 700).LeadsTo<ep1_baseFloorCorridor>().StandsOpen();
        At(1130, 650, Cask(100));
        At(1300, 650, Cask(100));
        At(1010, 650, Items.Crowbar().Tipped(44).Sized(1.7f), "gfx_crowbar").Flat().UsedFrom(920, 680).PickUp("INV_CROWBAR");
        At(1730, 720, MasonsLeavings()).Size(.8f);

        Front(90, 1060, Cask()).Size(1.5f);
        Front(1890, 1060, Sack()).Size(2);
        Front(1920, 0, Cobweb(300)).Flip();
        LitBy(Ep1Cast.varazaLamp);
        Runs(new ep1_room_basement_Component { SpawnPoints = Spawns });
    }

    /// <summary>All that is seen of her in the hole.</summary>
    static Cut Eyes() => new Cut().Put(Cat().Inked(), -10, 90, 1.9f).Lamp(0, 200, 60);

    static Cut Leap(float height, float turn) => new Cut().Put(LeapingCat().Inked(), 0, height, 1.6f, -turn, flip: true);
}

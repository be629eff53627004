namespace Lantern.Rooms;

/// <summary>A low gangway, beam behind beam down to the kitchen door, with four bells much too large on its lit wall.</summary>
public sealed class ep6_downCorridor : ShipshapeRoom
{
    protected override void Build()
    {
        Mood = Ep6HouseMoods.Oakum;
        Depth(back: 560, far: .44f, near: .98f, vanishing: 1240, tone: .14f);
        Backlight(1240, 420, 1300, .15f);
        Bays("1070,560 1070,330 ~1090,280 1150,262 1330,262 ~1390,280 1410,330 1410,560", 1100, 7, .74f, .24f, rib: 36);
        Paving(Ground.Slabs, "1070,560 1410,560 1990,1100 -420,1100", .76f, .36f);
        var left = WallAlong("1070,560 -60,880", 600, .56f, .86f, Cover.Plaster, wainscot: 130);
        var right = WallAlong("1410,560 1900,900", 600, .66f, .36f, Cover.Planks);
        Gleam(640, 400, 900, 640, .4f, warm: true);
        Gleam(1240, 470, 460, 420, .6f, warm: true);
        Murk(950, 450, 1400, .7f);
        Ray("1200,560 1280,560 1400,780 1060,780", .5f, 0, warm: true);
        Paste(1240, 90, HangingLantern(90), .04f, .7f);

        Hang(left, .9f, 0, PanelDoor()).UsedFrom(420, 810).LeadsTo<ep6_hall>(Slanted(left, .9f, 0, PanelDoor(open: true)));
        ServiceDoor<ep6_kitchen>(1240);
        Hang(right, .72f, 0, PlankDoor(), "DOOR_DOWNCORRIDOR_SERVANTROOM")
            .UsedFrom(1560, 770)
            .LeadsTo<ep6_servantsRoom>(Slanted(right, .72f, 0, PlankDoor(open: true)), Locked("SERVANTROOM_LOCKED"));
        Hang(left, .55f, 250, Ep6Fittings.Bells().Sized(1.3f)).UsedFrom(960, 660).Hotspot("INT_BELLS");
        Walk = "1090,572 1400,572 1700,835 230,835";
        Runs(new ep6_room_DownCorridor_Component { SpawnPoints = Spawns });
    }
}

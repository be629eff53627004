namespace Lantern.Rooms;

/// <summary>A wedge of grey light under the stairs, no larger than a berth: one port, a stripped bed, and the aprons that she has left.</summary>
public sealed class ep6_servantsRoom : ShipshapeRoom
{
    protected override void Build()
    {
        Mood = Ep6HouseMoods.Scullery;
        Depth(back: 680, far: .8f, near: .92f, vanishing: 900, tone: .12f);
        Backlight(1100, 420, 900, .06f);
        Mass(
            .52f,
            "380,680 380,90 700,90 700,140 830,140 830,190 960,190 960,240 1090,240 1090,290 1220,290 1220,340 1350,340 1350,390 1480,390 1480,440 1610,440 1610,680",
            low: .86f,
            Cover.Planks
        );
        Paving(Ground.Boards, "380,680 1610,680 1740,830 260,830", .62f, .16f);
        Murk(1000, 480, 900, .6f);
        Ray("950,330 1030,300 1560,600 1180,700", .5f, .3f);
        Paste(980, 340, Ep6Fittings.Port(56), .08f);
        Stand(490, PlankDoor(), "DOOR_SERVANTROOM_DOWNCORRIDOR").UsedFrom(620, 716).LeadsTo<ep6_downCorridor>(PlankDoor(open: true));
        Hang(1390, 694, Ep6Fittings.BareBed()).UsedFrom(1170, 730).Hotspot("INT_SE_BED");
        Hang(760, 430, Aprons()).UsedFrom(620, 720).Hotspot("INT_SE_APRONS");
        var (shut, open) = (Ep6Fittings.SeaChest(open: false), Ep6Fittings.SeaChest(open: true));
        var chest = Hang(1000, 700, shut, "GFX_SE_CHEST").States(("Closed", shut), ("Open", open));
        const string box = "904,590 1096,590 1096,700 904,700";
        Spot(box).UsedFrom(860, 716).Hotspot("INT_SE_CHEST", new ep6_servantRoom_chest_react_Component { LookAt = chest }).Highlights(chest);
        Spot(box).UsedFrom(860, 716).Hotspot("INT_SE_CHEST2").Highlights(chest).Hidden();
        Walk = "420,706 1300,706 1300,800 360,800";
        Runs(new ep6_room_servantRoom_Component { SpawnPoints = Spawns });
    }
}

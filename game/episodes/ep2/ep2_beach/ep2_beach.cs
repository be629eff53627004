namespace Lantern.Rooms;

/// <summary>The beach below the hospice, with a boat that nobody takes out and the stumps of a pier.</summary>
public sealed class ep2_beach : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Width = 2500;
        Backlight(1700, 260, 1900, .9f);
        Moon(1700, 200, 80);
        Sea(430, 620);
        Floor(Ground.Plain);
        FloorMaterial = "FS_SAND";

        LeftEdge.LeadsTo<ep2_backyard>();
        Spot("1200,430 1750,430 1750,560 1200,560").Hotspot("INT_SEA");
        Hang(2250, 560, Moorings(3, 120)).Hotspot("INT_PIER");
        At(650, 680, Boat()).Hotspot("INT_BOAT");
        At(980, 720, Ep2Items.FishingNet().Sized(1.2f), "gfx_net_on_beach").Flat().PickUp("INV_FISHINGNET", "FISHINGNET_FOUND");
        At(1400, 700, Ep2Items.TideLog().Tipped(-40), "gfx_tidelog").Flat().PickUp("INV_TIDELOG", "TIDELOG_FOUND");

        Bystander(1950, 660, Ep2Cast.sisterJudith, Facing.Left, name: "SISTER_JUDITH_B").Hidden().Talks("ACT_SISTERJUDITH_B", "ep2_judith_beach");
        Obstacle("NavObstacle", "1900,635 2000,635 2000,676 1900,676").Hidden().NotSaved();
        At(1950, 662, Ep2Hospice.Habit(), "nunhabit_Scene").Flat().Hidden().Hotspot("INT_NUNHABIT");

        Runs(new ep2_room_beach_Component { Spawpoints = Spawns });
    }
}

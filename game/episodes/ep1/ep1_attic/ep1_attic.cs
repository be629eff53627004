/*
 * Sets up one attic room: mood, perspective and light first, then the things that can be used, and
 * last the foreground and the walkable polygon. Runs then hands the room's Spawns to the graph
 * that brings in the player.
 */
namespace Lantern.Rooms;

/// <summary>The near end of the attic: rafters run towards a wall of boards, and somebody else's candles shine through it.</summary>
public sealed class ep1_attic : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Depth(back: 590, far: .5f, near: .98f, vanishing: 1300, tone: .1f);
        Backlight(1300, 420, 1200, .1f);
        Bays("1030,590 1030,456 1290,196 1550,456 1550,590", 1300, 7, .7f, .52f, rib: 44);
        Paving(Ground.Boards, "1030,590 1550,590 2040,1080 -60,1080 -60,860", .56f, .32f, turn: 90);
        Murk(1100, 520, 1200, .85f);

        // warm blades from between the boards, and the moon on the painter's table
        for (var gap = 0; gap < 7; gap++)
        {
            // The gaps are 72 apart at the boards and 216 apart at y 900, so the rays fan out
            // threefold: the first goes from 1076 to 640, the last from 1508 to 1936.
            var (x, end) = (1076 + gap * 72, 640 + gap * 216);
            Ray($"{x - 3},590 {x + 5},590 {end + 34},900 {end - 20},900", .7f, .05f, warm: true);
        }
        // The moonbeam ends between y 770 and 810, where the Gleam after it lights the floor.
        Ray("400,180 640,80 1090,770 470,810", .5f, .24f);
        Gleam(800, 770, 760, 170, .7f);
        Paste(520, 150, Ep1Attic.Skylight(), .04f);
        Particles(760, 440, Weather.Motes(320, 460));
        Stand(1290, Ep1Attic.Partition())
            .Size(1.02f)
            .UsedFrom(1290, 640)
            .Hotspot("INT_BOARDS")
            .AcceptsItems("CMB_BOARDS", ("INV_HAMMER", "BOARDS_WITH_HAMMER"));

        Gleam(360, 680, 620, 620, .5f, warm: true);
        Gleam(1640, 580, 520, 560, .4f);
        At(330, 810, Hatchway())
            .UsedFrom(570, 812)
            .LeadsTo<ep1_storageRoom>(null, new ClimbAway_Component { To = "ep1_storageRoom", Movement = "Crouch" })
            .StandsOpen();
        // Brushes and bottle share the spot 1030,744, which lies inside Walk; keep it there if
        // either is moved.
        var bench = At(850, 730, Table(320, 160));
        bench.On(-30, Ep1Attic.Brushes()).UsedFrom(1030, 744).Hotspot("INT_BRUSHES");
        bench.On(76, Items.Bottle().Sized(.9f), "gfx_thinner").UsedFrom(1030, 744).PickUp("INV_THINNER").Refuses(("INV_RAG", "RAG_WITH_BOTTLE"));
        At(1660, 760, Easel()).Size(1.2f).Tone(.04f).UsedFrom(1480, 770).Hotspot("INT_EASEL");

        Front(1940, 1080, Canvases().Silhouette()).Size(1.2f);
        Walk = "1060,612 1540,612 1740,835 220,835 700,700";
        Runs(new ep1_room_attic_Component { Spawnpoints = Spawns });
    }
}

namespace Lantern.Tests;

public sealed class Ep4States : StateTests
{
    const string InRedLight = "DARKROOM_LAMP DARKROOM_RED INV_LAMP INV_BLACKENVELOPE INV_VITRIOL INV_CYANIDE";
    const string AtHisChair = "summerRoom_firstTime RIREVEZER_INITIAL_CONVER_DONE";

    protected override Deed[] Table =>
        [
            new("The greenhouse is unbarred", "ep4_frontyard", "", player => Take(player, "INT_GREENHOUSE_DOOR")),
            new("The house is open", "ep4_frontyard", "", player => Take(player, "INT_HOUSE_DOOR")),
            new("The vitriol is taken", "ep4_greenHouse", "INV_LAMP", player => Take(player, "INT_VITRIOL")),
            new("The well has lost its rope", "ep4_backyard", "", player => Take(player, "INT_WELL_1")),
            new("The bucket is up", "ep4_backyard", "INV_ROPE_HOOK", player => player.Use("INV_ROPE_HOOK", "CMB_WELL")),
            new("The hatch is open", "ep4_backyard", "INV_LAMP INV_BASEMENTKEY", player => player.Use("INV_BASEMENTKEY", "CMB_BASEMENT_DOOR")),
            new("The grave is dug up", "ep4_backyard", "INV_KITCHENTOOL", player => player.Use("INV_KITCHENTOOL", "CMB_TOMB")),
            new("The box is open", "ep4_woodenBox", "INV_VITRIOL", player => player.Use("INV_VITRIOL", "CMB_LOCK")),
            new("The drawer is open", "ep4_basement", "INV_LAMP", player => Take(player, "INT_DRAWERS")),
            new("The lamp is taken", "ep4_kitchen", "", player => Take(player, "INT_LAMP"), "GFX_FLAME_0 GFX_FLAME_1"),
            new("The clock has its hand", "ep4_hall", "INV_CLOCKWISE", player =>
            {
                player.WalkTo("steps");
                player.Use("INV_CLOCKWISE", "CMB_GF_CLOCK");
            }),
            new("The chest is open", "ep4_firstFloorCorridorEast", "", player => Take(player, "INT_CHEST_1")),
            new("The envelope is taken", "ep4_office", "", player => Take(player, "INT_FIREPLACE_OFFICE")),
            new("He works by lamplight", "ep4_darkRoom", "INV_LAMP", player => Take(player, "INT_LIGHTBULB")),
            new("He works by red light", "ep4_darkRoom", "INV_LAMP DARKROOM_LAMP INV_LIGHTBULB_RED", player =>
                player.Use("INV_LIGHTBULB_RED", "CMB_LIGHTBULB")
            ),
            new("The rats are out", "ep4_darkRoom", InRedLight, player =>
            {
                player.Use("INV_BLACKENVELOPE", "CMB_SINK");
                player.Use("INV_VITRIOL", "CMB_SINK");
                player.Use("INV_CYANIDE", "CMB_SINK");
                Take(player, "INT_WATER_TAP");
            }),
            new("He has dropped his minute", "ep4_summerRoom", $"{AtHisChair} INV_PICTURE", player => player.Use("INV_PICTURE", "ACT_RIREVEZER_PHOTO")),
            new("The bird is off the floor", "ep4_summerRoom", $"{AtHisChair} INV_PICTURE SHOW_PHOTO_DONE CUCKOO_PUT CUCKOO_LAUNCHED", player =>
                Take(player, "INT_CUCKOO_BIRD")
            ),
            new("The window stands open", "ep4_summerRoom", $"{AtHisChair} INV_PICTURE INV_STARMAP", player => Take(player, "INT_SUMMER_WINDOW")),
            new("The ring is taken", "ep4_balcony", "", player => Take(player, "INT_RING")),
            new("The telescope has its lens", "ep4_tower", "INV_RING", player => player.Use("INV_RING", "CMB_TELESCOPE")),
            new("The safe is empty", "ep4_tower", "SAFEBOX_PUZZLE_RESOLVED", player => Take(player, "INT_SAFEBOX_2")),
        ];

    static void Take(Robot player, string thing)
    {
        player.Tap(thing);
        player.AwaitControl();
    }
}

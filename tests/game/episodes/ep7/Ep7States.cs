namespace Lantern.Tests;

public sealed class Ep7States : StateTests
{
    const string AfterWalk = "LORD_TAKE_A_WALK LORD_LAKESHORE_DONE LAKESHORE_VISITED";
    const string Landed = "ZIZUVURAZ_ARRIVAL MANOR_FIRST_TIME AFTER_MESSENGER AFTER_MESSENGER_FIRST_TIMES_QUAY TOWN_VISITED TOWN_VISITED_FIRST_TIMES_QUAY";

    protected override Deed[] Table =>
        [
            new("The bin and the desk are searched", "ep7_school", "", player => Tap(player, "INT_BIN", "INT_DESK", "INT_DESK")),
            new("The umbrella has lost its handle", "ep7_alley", "", player => Tap(player, "INT_UMBRELLA", "INT_UMBRELLA"), "nameless"),
            new("The bottle is out of the harbour", "ep7_quay", $"{Landed} {AfterWalk} INV_HOOK", player => player.Use("INV_HOOK", "CMB_BOTTLE_QUAY")),
            new("The mirror is dug up", "ep7_graveyard", $"{AfterWalk} DRAGON_EVENTS HAS_BURIED_MIRROR_INFO", player => Tap(player, "INT_DECO_BURIED_MIRROR")),
            new("The chain is off the bicycle", "ep7_millExt", "", player => Tap(player, "INT_BIKE")),
            new("The chain is on again", "ep7_millExt", "INV_LINK", player =>
            {
                Tap(player, "INT_BIKE");
                player.Use("INV_LINK", "INV_CHAINBROKEN");
                player.Use("INV_CHAINFIXED", "CMB_BIKE");
            }),
            new("The wheel turns", "ep7_millExt", "INV_SCREW", player => player.Use("INV_SCREW", "CMB_DECO_DINAMO")),
            new("The puppets play", "ep7_playRoom", "", player =>
            {
                GameManager.Instance.Flags.SetFlagString("_GFX_MILLEXT_WHEEL_STATE", "MillSpinFull");
                Tap(player, "INT_LEVER_PLAYROOM");
            }),
            new("The dragon is an empty skin", "ep7_playRoomBack", "", player =>
            {
                player.WalkTo("TRG_BACKSTAGE");
                Tap(player, "INT_DRAGONMASK", "INT_DRAGONMASK");
            }),
            new("The letter box is open and empty", "ep7_burntHouseExt", "", player => player.Tap("INT_MAILBOX")),
            new("The straw man burns", "ep7_burntHouseExt", "", player =>
            {
                GameManager.Instance.Flags.SetFlagBool("DIARY_READ", true);
                player.ComeBack();
                player.AwaitControl();
            }),
            new("The trapdoor is open", "ep7_burntHouseInt", "", player => Tap(player, "DOOR_BURNTHOUSEINT_BREWERY")),
            new("The barrel is drilled", "ep7_lakeshore", $"{AfterWalk} INV_BRACE", player => player.Use("INV_BRACE", "CMB_BARREL")),
            new("The barrel is dry, and its cog wheel gone", "ep7_lakeshore", $"{AfterWalk} INV_BRACE INV_CONTAINER", player =>
            {
                player.Use("INV_BRACE", "CMB_BARREL");
                player.Use("INV_CONTAINER", "CMB_BARREL2");
                Tap(player, "INT_BARREL3");
            }),
            new("The dish is off the hill", "ep7_holeHill", "", player => Tap(player, "INT_DISH")),
            new(
                "The gong hangs on its bough",
                "ep7_lighthouseTree",
                "INV_GONG",
                player =>
                {
                    player.Use("INV_GONG", "CMB_LIGHTHOUSETREE");
                    player.AwaitControl();
                    // until it hangs still
                    player.Rest(2.5f);
                },
                "GFX_KEEPER_AT_WINDOW"
            ),
            new("The works are tied, oiled and whole", "ep7_lightRoom", "INV_RIBBON INV_OIL INV_GEAR", player => new Ep7Walkthrough(player).MendTheMachinery()),
            new("The post is empty from afar, too", "ep7_lightRoom", "", player => new Ep7Walkthrough(player).TakeTheBattery()),
            new("The charged battery stands on the post, and the switch is down", "ep7_lightRoom", "INV_BATTERYCHARGED", player =>
            {
                player.Use("INV_BATTERYCHARGED", "CMB_BATTERYPOST_2");
                player.Arrive("ep7_lightroomBattery");
                player.AwaitControl();
                player.GoThrough("ep7_lightRoom");
            }),
            new("The way to the chapel is open", "ep7_tombEntrance", "LIGHTHOUSE_WORKING INV_COIN", player => new Ep7Walkthrough(player).PayTheFace()),
            new("The coffins are open, and the pages read", "ep7_holeBottom", "HOLE_BOTTOM_FIRST_TIME", player =>
                Tap(player, "DECO_COFFIN1", "DECO_COFFIN1", "INT_MAIN_COFFIN")
            ),
        ];

    static void Tap(Robot player, params string[] things)
    {
        foreach (var thing in things)
        {
            player.AwaitControl();
            player.Tap(thing);
        }
    }
}

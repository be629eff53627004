namespace Lantern.Tests;

public sealed class Ep2States : StateTests
{
    protected override Deed[] Table =>
        [
            new("The mailbox is empty", "ep2_frontYard", "COAT_HANG_EP2", player => player.Tap("INT_MAILBOX_2")),
            new("The piece of mirror is off the floor", "ep2_bathroom", "COAT_HANG_EP2", player => player.Tap("INT_MIRRORPIECE")),
            new("The music box is off its stool", "ep2_classroom", "COAT_HANG_EP2", player => player.Tap("INT_MUSICBOX")),
            new("The net is in the pipe", "ep2_window", "COAT_HANG_EP2 INV_ROCK INV_FISHINGNET", player =>
            {
                player.Tap("INT_PIPE_LEAVES");
                player.Tap("INT_PIPE_LEAVES");
                player.Use("INV_ROCK", "CMB_SHARPPIPE");
                player.Use("INV_FISHINGNET", "CMB_SMOOTHPIPE");
            }),
            new("The tapestry is down", "ep2_firstFloorCorridor", "COAT_HANG_EP2 INV_CUTTER", player => player.Use("INV_CUTTER", "CMB_TAPESTRY")),
            // who lies there is one thing while he falls, and another ever after
            new(
                "The coffin is open",
                "ep2_backyard",
                "COAT_HANG_EP2 FRANK_LIES UNDERTAKER_ABERDEEM ZIRIDUR_GONE INV_NAILTOOL",
                player => player.Use("INV_NAILTOOL", "CMB_DECO_COFFIN"),
                "DEAD_PATIENT GFX_DEAD_PATIENT"
            ),
            new("Our Lady has her tear", "ep2_patientsCorridor", "COAT_HANG_EP2 INV_TEARDROP", player => player.Use("INV_TEARDROP", "CMB_HOLYMARY")),
        ];
}

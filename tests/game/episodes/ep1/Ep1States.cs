namespace Lantern.Tests;

public sealed class Ep1States : StateTests
{
    protected override Deed[] Table =>
        [
            new("The crow lies in the bowl", "ep1_servantsRoom", "COAT_HANG INV_DEAD_CROW", player => player.Use("INV_DEAD_CROW", "CMB_BOWL")),
            new("The planks are off the door", "ep1_firstFloorCorridor", "COAT_HANG INV_LANTERN_ON_ACTIVE INV_CROWBAR", player =>
                player.Use("INV_CROWBAR", "CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM")
            ),
        ];
}

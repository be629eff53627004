namespace Lantern.Tests;

public sealed class Ep1DeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table => [new("A crow killed in the bag will do as well", "ep1_servantsRoom", "COAT_HANG INV_CROW INV_HAMMER", player =>
            {
                player.Use("INV_HAMMER", "INV_CROW");
                player.Use("INV_HAMMER", "INV_DEAD_CROW");
                player.Use("INV_DEAD_CROW", "CMB_BOWL");
                player.AwaitControl();
                Assert.True(player.Knows("CROW_IN_BOWL") && player.Has("INV_HAMMER"));
            }), new("The wall waits for the hammer, the knife for him", "ep1_basement", "COAT_HANG CATMEOW_ACTIVE INV_HAMMER", player =>
            {
                player.ComeBack();
                player.Use("INV_HAMMER", "CMB_WALLHOLE");
                player.ComeBack();
                player.Tap("INT_WALLHOLE2");
                player.AwaitControl();
                Assert.True(player.Has("INV_KNIFE") && player.Knows("CATMEOW_END"));
                Assert.False(player.Shows("CAT_ATTACK"));
            }), new("The crowbar need not wait for a look", "ep1_firstFloorCorridor", "COAT_HANG INV_LANTERN_ON_ACTIVE INV_CROWBAR", player =>
            {
                player.Use("INV_CROWBAR", "CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
                player.AwaitControl();
                Assert.False(player.Sees("INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM"));
                player.GoThrough("ep1_guestRoom");
            }), new("The hairpin lies where it fell, and falls once", "ep1_guestRoom", "COAT_HANG", player =>
            {
                player.Tap("INT_ANNA");
                player.Tap("INT_ANNA");
                player.ComeBack();
                player.Tap("INT_HAIRPIN");
                player.Tap("INT_ANNA");
                player.AwaitControl();
                Assert.True(player.Has("INV_HAIRPIN") && !player.Sees("INT_HAIRPIN"));
            }), new("The back stairs end in the dark, too", "ep1_baseFloorCorridor", "COAT_HANG", player =>
            {
                player.Tap("DOOR_BASEFLOORCORRIDOR_FIRSTFLOORCORRIDOR");
                player.AwaitControl();
                Assert.True(player.IsIn("ep1_baseFloorCorridor"));
            })];
}

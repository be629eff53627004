namespace Lantern.Tests;

public sealed class Ep1States : StateTests
{
    protected override Deed[] Table =>
        [
            new("The crow lies in the bowl", "ep1_servantsRoom", "COAT_HANG INV_DEAD_CROW", player => player.Use("INV_DEAD_CROW", "CMB_BOWL")),
            new("The window is held open", "ep1_servantsRoom", "COAT_HANG INV_ROSARY", player => player.Use("INV_ROSARY", "CMB_WINDOW_SERVANTSROOM")),
            new("The lantern is off its hook", "ep1_servantsRoom", "COAT_HANG", player => player.Tap("INT_LANTERN_OFF")),
            new("The back door is unbolted", "ep1_kitchen", "COAT_HANG", player => player.Tap("DOOR_KITCHEN_BACKYARD")),
            new("Nobody else took the crow", "ep1_backyard", "COAT_HANG CROWS_IN_LIVINGROOM", player => player.Tap("INT_DEAD_CROW")),
            new("The disc is on the gramophone", "ep1_livingRoom", "COAT_HANG INV_DISC", player => player.Use("INV_DISC", "CMB_JUKEBOX")),
            new("The cellar is open", "ep1_baseFloorCorridor", "COAT_HANG INV_BASEMENT_KEY", player =>
                player.Use("INV_BASEMENT_KEY", "CMB_DOOR_BASEFLOORCORRIDOR_BASEMENT")
            ),
            new("The wall is down", "ep1_basement", "COAT_HANG CATMEOW_ACTIVE INV_HAMMER", player => player.Use("INV_HAMMER", "CMB_WALLHOLE")),
            new("The planks are off the door", "ep1_firstFloorCorridor", "COAT_HANG INV_LANTERN_ON_ACTIVE INV_CROWBAR", player =>
                player.Use("INV_CROWBAR", "CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM")
            ),
            new("The catch of the window is lifted", "ep1_bedroom", "COAT_HANG INV_HAIRPIN", player => player.Use("INV_HAIRPIN", "CMB_DOOR_BEDROOM_OFFICE")),
            new("The hairpin lies on the floor", "ep1_guestRoom", "COAT_HANG", player =>
            {
                player.Tap("INT_ANNA");
                player.Tap("INT_ANNA");
            }),
            new("The portrait has its mouth back", "ep1_storageRoom", "COAT_HANG INV_RAG_WITH_THINNER", player =>
                player.Use("INV_RAG_WITH_THINNER", "CMB_ZAVAVIR_PICTURE")
            ),
            new("The lynx has opened her mouth", "ep1_office", "COAT_HANG INV_KNIFE", player => player.Use("INV_KNIFE", "CMB_LYNX")),
            new("The study is open from within", "ep1_office", "COAT_HANG", player => player.Tap("DOOR_OFFICE_FIRSTFLOORCORRIDOR")),
        ];
}

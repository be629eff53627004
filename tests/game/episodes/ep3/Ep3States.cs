namespace Lantern.Tests;

public sealed class Ep3States : StateTests
{
    protected override Deed[] Table => [new("The market gate is shut", "ep3_marketStreet", "", player =>
            {
                player.WalkTo("trigger_misteriousMan_1");
                player.WalkTo("trigger_misteriousMan_2");
            }), new("The lamp is taken", "ep3_fortuneTellerStreet", "MYSTERIOUS_MAN_END", player =>
            {
                player.Tap("INT_OILLAMP_EMPTY");
            }), new("The plate is hauled up", "ep3_butcherShop", "", player =>
            {
                player.Tap("INT_LEVER1_ON");
                player.Tap("INT_LEVER2_OFF");
                player.Tap("INT_LEVER4_ON");
            }), new("The still holds oil", "ep3_distillery", "INV_WHISKEYBOTTLE_DIRTY", player => player.Use("INV_WHISKEYBOTTLE_DIRTY", "CMB_DECANTER")), new("The still is empty", "ep3_distillery", "INV_WHISKEYBOTTLE_DIRTY INV_OILLAMP", player =>
            {
                player.Use("INV_WHISKEYBOTTLE_DIRTY", "CMB_DECANTER");
                player.Use("INV_OILLAMP", "CMB_DECANTER_2");
            }), new("The bathroom door has its knob", "ep3_firstFloorCorridor", "INV_OILLAMP_LIGHTED INV_DOORKNOB", player => player.Use("INV_DOORKNOB", "CMB_DOOR_FIRSTFLOORCORRIDOR_BATHROOM")), new("The doll is bald, and the record silent", "ep3_bathroom", "SOUND_LAUGH", player =>
            {
                player.Tap("INT_COURTAIN");
                player.Tap("INT_WIG");
                player.Tap("INT_GRAMOPHONE");
            }), new("The wardrobe is empty", "ep3_oldLadyRoom", "FIRST_TIME_OLD_LADY INV_WARDROBEKEY", player =>
            {
                player.Use("INV_WARDROBEKEY", "CMB_WARDROBE");
                player.Tap("INT_WARDROBE_DRESS");
            }), new("The knob is out of the ashes", "ep3_oldLadyRoom", "FIRST_TIME_OLD_LADY INV_GLOVES", player => player.Use("INV_GLOVES", "CMB_FIREPLACE")), new("The feather is down", "ep3_attic", "INV_MUSICSHEET", player => player.Use("INV_MUSICSHEET", "CMB_FEATHER")), new("The mannequin wears the dress", "ep3_violinistRoom", "INV_DRESS", player => player.Use("INV_DRESS", "CMB_MANNEQUIN")), new("The tomb is open", "ep3_backyard", "SECRET_CROWS_FAILED INV_MAUSOLEUMKEY", player => player.Use("INV_MAUSOLEUMKEY", "CMB_DOOR_BACKYARD_MAUSOLEUM")), new("The shop door has a hole", "ep3_bookstoreEntrance", "", player =>
            {
                player.Tap("DOOR_BOOKSTOREENTRANCE_BOOKSTORERECEPTION");
                player.WalkTo("trigger_right");
                player.Tap("INT_DOOR_PEEK");
                player.Tap("INT_DOOR_PEEK");
            }), new("The tree has swallowed the violin", "ep3_sewerCorridor", "FIRST_TIME_NANA INV_OILLAMP_LIGHTED INV_VIOLIN", player => player.Use("INV_VIOLIN", "CMB_TREE_HOLE")), new("The map is off the tree", "ep3_startingStreet", "first_time_ss first_time_tree_fx TREE_GROWTH MYSTERIOUS_MAN_END", player =>
            {
                player.Tap("INT_SOUND_MAP");
            }), new("The usher is off duty", "ep3_theatreEntrance", "INV_TICKETTHEATRE", player => player.Use("INV_TICKETTHEATRE", "CMB_MISTERIOUS_MAN"))];
}

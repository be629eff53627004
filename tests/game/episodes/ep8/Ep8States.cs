/*
 * Lists lasting changes in episode 8's rooms, for the base class to test. Each deed gives a title,
 * a room, the items and flags to start with, and the steps that bring the change about; two rows
 * also name an object. The steps go through the local Tap, which waits for control before it
 * touches anything.
 */
namespace Lantern.Tests;

public sealed class Ep8States : StateTests
{
    /// <summary>
    /// The starting items and flags take the place of the earlier story, so a deed can be run
    /// without the ones before it.
    /// </summary>
    protected override Deed[] Table => [new("The doorkeeper has opened the theatre", "ep8_hub1", "", player =>
            {
                // The arrival comes first, as it does in the walkthrough, before the doorkeeper is
                // tapped.
                player.WalkTo("TRG_HUB1_ARRIVAL");
                Tap(player, "INT_PLAYW_THEATRE");
            }), new("The poster is off its wall", "ep8_theatre", "", player => Tap(player, "INT_POSTER")), new("The house is whole again", "ep8_theatre", "INV_BROKENMASK", player => player.Click("INV_BROKENMASK")), new("A piece of the mask is taken", "ep8_hub2", "ZAVAVIR_SHADOW3_DONE", player => Tap(player, "INT_MASKPIECE1")), new("The birdcage is empty", "ep8_corridor", "", player => Tap(player, "INT_BIRDCAGE")), new("The disc lies on the gramophone", "ep8_corridor", "INV_SLATEDISC", player => player.Use("INV_SLATEDISC", "CMB_GRAMOPHONE")), new("The old man has opened the cage", "ep8_basement", "MORSE_DROPS_DONE", FreeTheKey), new("The disc is taken from the bed", "ep8_bedroom", "BEDROOM_SHADOW_WATCHED", player => Tap(player, "INT_SLATEDISC"), "GFX_ANNA_FACE"), new("The lynx has lost her jaw", "ep8_office", "", player => Tap(player, "INT_LYNX")), new("The root is covered", "ep8_schoolBackyard", "INV_ROOT", player =>
            {
                // Two steps: the root is put into the hole, and then the filled hole, a thing of
                // its own, is tapped.
                player.Use("INV_ROOT", "CMB_HOLE");
                Tap(player, "INT_HOLE2");
            }), new("The key is gone, and the flame is rubbed", "ep8_schoolBackyardMirror", "INV_POSTER INV_JAW ROOT_PLANTED COPY_L_DONE", player =>
            {
                Tap(player, "INT_SCHOOLKEY");
                // Tap does not wait after its last thing, so control is awaited here before the
                // poster is used.
                player.AwaitControl();
                player.Use("INV_POSTER", "CMB_SCHOOLBACKYARDMIRROR_TREE");
                // COPY_L_DONE is among the starting flags, so the rubbing follows from laying the
                // poster, and the jaw is not used by hand.
                player.ReadUntil(() => player.Knows("COPY_C_DONE"), "the rubbing, which he knows by now");
            }), new("The music is off its stand", "ep8_schoolMirror", "RORO_SHADE_2_DONE", player => Tap(player, "INT_MUSICSHEET"), "MirrorCharacterEP8-schoolmirror"), new("The piano has its music and its key", "ep8_maze", "INV_MUSICSHEET INV_PIANOKEY", player =>
            {
                player.Use("INV_MUSICSHEET", "CMB_PIANO");
                // Both items go to the same piano, and the second needs control back after the
                // first.
                player.AwaitControl();
                player.Use("INV_PIANOKEY", "CMB_PIANO");
            }), new("The thorns are in the flies", "ep8_dForest2", "INV_POSTER COPY_L_DONE COPY_C_DONE COPY_R_DONE", player => Tap(player, "ACT_PLAYW_FOREST")), new("The quill is taken", "ep8_hforest", "", player => Tap(player, "INT_FEATHER"))];

    /// <summary>
    /// Goes by way of the close-up: the shadow is tapped in the basement, its mouth in
    /// ep8_basementClose, and the deed ends when he is back.
    /// </summary>
    static void FreeTheKey(Robot player)
    {
        player.WalkTo("TRG_BASEMENT_SHADOW");
        Tap(player, "INT_BASEMENT_SHADOW");
        player.Arrive("ep8_basementClose");
        Tap(player, "INT_BASEMENT_SHADOW_MOUTH");
        player.Arrive("ep8_basement");
    }

    static void Tap(Robot player, params string[] things)
    {
        foreach (var thing in things)
        {
            // Awaited before each tap and not after, so a caller that goes on with something else
            // must wait for itself.
            player.AwaitControl();
            player.Tap(thing);
        }
    }
}

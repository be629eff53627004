/*
 * A one-time trigger, answered while he carries INV_STARMAP, breaks off his walk for a cutscene,
 * then changes the music and sends him on.
 */
namespace Lantern.Graphs;

/// <summary>As he carries the star map away from the grave, somebody screams upstairs.</summary>
public sealed class ep4_backyard_trigger_rirevezerShout : Graph
{
    public ep4_backyard_trigger_rirevezerShout() => OnTriggerOnce(Scream, when: () => InventoryHasObject("INV_STARMAP"));

    async Chain Scream()
    {
        // Read before AbortMovement, so that GoOnTo still knows the walk that the scene broke off.
        var errand = Errand;
        CutsceneStart();
        AbortMovement("Varaza");
        _ = SetAnimatorState("GFX_STARTLED_CROWS", "FlyUp");
        await PlaySoundToEnd("FX_SCREAM");
        await Think("BACKYARD_SCREAM");
        CutsceneEnd();
        StopSong(.5f);
        FlagBoolSet("PL_GAMEPLAY_3", true);
        Nested<ep4_music_control_3>().In();
        GoOnTo(errand);
    }
}

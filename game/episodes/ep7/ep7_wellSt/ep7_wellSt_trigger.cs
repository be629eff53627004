/*
 * Plays once when the trigger area is entered: it stops the doctor, sends the dragon off, records
 * its next place and ends by loading ep7_yard instead of calling CutsceneEnd.
 */
namespace Lantern.Graphs;

/// <summary>The dragon makes for the manor, and the doctor follows.</summary>
public sealed class ep7_wellSt_trigger : Graph
{
    public required SceneObject MapRP;

    public ep7_wellSt_trigger() => OnTriggerOnce(Follow);

    async Chain Follow()
    {
        CutsceneStart();
        AbortMovement();
        CharacterLookAt("", "GFX_DRAGON_WELLST");
        await Delay(1);
        await SetAnimatorState("GFX_DRAGON_WELLST", "Moving");
        // Set well before the load, so that the flag already names the yard when that room starts.
        FlagStringSet("DRAGON_LOCATION", "ep7_yard");
        await Delay(1);
        await Think("CLUE_TO_CAPTURE_DRAGON");
        await Think("DRAGON_DIRECTION_THINK");
        await MoveCharacter("", MapRP);
        LoadRoom("ep7_yard", fadeOut: true);
    }
}

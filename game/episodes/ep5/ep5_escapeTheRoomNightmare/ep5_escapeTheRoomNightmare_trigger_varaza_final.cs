/*
 * Ends the dark walk with a swap: the first time the trigger fires, movement stops, the light and
 * LIGHT_TO_HIDE's companion VARAZA_TO_HIDE vanish, and the blood trail appears in the same step,
 * with no wait between.
 */
namespace Lantern.Graphs;

/// <summary>The last light goes out; a trail leads on.</summary>
public sealed class ep5_escapeTheRoomNightmare_trigger_varaza_final : Graph
{
    public required SceneObject LIGHT_TO_HIDE;
    public required SceneObject VARAZA_TO_HIDE;
    public required SceneObject BLOOD_TRAIL;

    public ep5_escapeTheRoomNightmare_trigger_varaza_final() => OnTriggerOnce(PutOut);

    async Chain PutOut()
    {
        AbortMovement();
        PlaySound("THEATRE_LIGHTS_OFF");
        MakeInvisible(LIGHT_TO_HIDE);
        MakeInvisible(VARAZA_TO_HIDE);
        MakeVisible(BLOOD_TRAIL);
    }
}

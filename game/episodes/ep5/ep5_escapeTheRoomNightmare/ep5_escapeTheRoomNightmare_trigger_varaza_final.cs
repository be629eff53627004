namespace Lantern.Graphs;

/// <summary>The last light goes out; a trail leads on.</summary>
public sealed class ep5_escapeTheRoomNightmare_trigger_varaza_final : Graph
{
    public required SceneObject LIGHT_TO_HIDE;
    public required SceneObject VARAZA_TO_HIDE;
    public required SceneObject BLOOD_TRAIL;

    public ep5_escapeTheRoomNightmare_trigger_varaza_final() => OnTrigger(enter: PutOut);

    async Chain PutOut(SceneObject who)
    {
        AbortMovement();
        PlaySound("THEATRE_LIGHTS_OFF");
        DisableObject(Self);
        MakeInvisible(LIGHT_TO_HIDE);
        MakeInvisible(VARAZA_TO_HIDE);
        MakeVisible(BLOOD_TRAIL);
    }
}

namespace Lantern.Graphs;

/// <summary>One light goes out and the next comes on.</summary>
public sealed class ep5_escapeTheRoomNightmare_trigger_successive_varazas : Graph
{
    public required SceneObject VARAZA_TO_ENABLE;
    public required SceneObject VARAZA_TO_DISABLE;
    public required SceneObject LIGHT_TO_SHOW;
    public required SceneObject LIGHT_TO_HIDE;

    public ep5_escapeTheRoomNightmare_trigger_successive_varazas() => OnTriggerOnce(Change);

    async Chain Change()
    {
        AbortMovement();
        PlaySound("THEATRE_LIGHTS_ON");
        MakeVisible(VARAZA_TO_ENABLE);
        MakeInvisible(VARAZA_TO_DISABLE);
        MakeVisible(LIGHT_TO_SHOW);
        MakeInvisible(LIGHT_TO_HIDE);
    }
}

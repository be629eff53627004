namespace Lantern.Graphs;

/// <summary>The way from Anna into the memory of the office.</summary>
public abstract class AnnaMemoryGraph : Graph
{
    public float Pause_in_black = 3;

    protected async Chain Remember(float fade)
    {
        FlagBoolSet("BEDROOM_SHADOW_WATCHED", true);
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        StopSound("AMB_VEIL_DOOR_LAYER_1", 2);
        FadeColor(Color.White);
        await FadeOut(fade);
        await Delay(Pause_in_black);
        LoadRoom("ep8_m1Office", false);
    }
}

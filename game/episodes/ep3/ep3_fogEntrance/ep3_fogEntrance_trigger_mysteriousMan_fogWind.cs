namespace Lantern.Graphs;

/// <summary>Now that the player has the map, the man in black goes ahead into the fog.</summary>
public sealed class ep3_fogEntrance_trigger_mysteriousMan_fogWind : Ep3TriggerGraph
{
    public required SceneObject wp_mysteriousMan_fogWind;

    public ep3_fogEntrance_trigger_mysteriousMan_fogWind() => OnTriggerOnce(Leave);

    async Chain Leave()
    {
        var errand = Errand;
        HoldPlayer();
        DisableObject("NavObstacleFogLost");
        await MoveCharacter("misteriousManSound", wp_mysteriousMan_fogWind);
        EnableObject("NavObstacleFogLost");
        DisableObject("gfx_MysteriousManSound");
        FlagBoolSet("MYSTERIOUS_MAN_SOUNDMAP", false);
        CutsceneEnd();
        GoOnTo(errand);
    }
}

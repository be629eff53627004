namespace Lantern.Graphs;

/// <summary>The path ends at his coffin, and so does the dream.</summary>
public sealed class ep3_forestOfMemories_trigger_awakeningCoffin : Ep3TriggerGraph
{
    public ep3_forestOfMemories_trigger_awakeningCoffin() => OnTriggerOnce(WakeUp);

    async Chain WakeUp()
    {
        HoldPlayer();
        FlagBoolSet("FORESTOFMEMORIES_VISITED", true);
        await MoveCharacter("", FindObject("wp_forest_coffin"));
        await PlayCharacterCustomAnimation("", "LiesDown");
        EnableObject("Blackscreen_forestOfMemories");
        _ = SetAnimatorState("Blackscreen_forestOfMemories", "IdleOut");
        await SetAnimatorState("Blackscreen_forestOfMemories", "BlackScreenIn");
        StopSong(2);
        DisableObject("Blackscreen_awakeningCoffin");
        EnableObject("BlackscreenPost_awakeningCoffin");
        LoadRoom("ep3_awakeningCoffin", fadeOut: false);
    }
}

namespace Lantern.Graphs;

/// <summary>The dragon squeezes through the door, which falls shut behind him.</summary>
public sealed class ep7_alley_dragon_at_door : Graph
{
    public ep7_alley_dragon_at_door() => OnTriggerOnce(GoThrough);

    async Chain GoThrough()
    {
        PlaySound("FX_DOOR_OPEN");
        var gone = SetAnimatorState("GFX_DRAGON_AT_DOOR", "GoesThrough");
        await DelayFrame();
        MakeInvisible(GetCharacter("dragon"));
        await gone;
    }
}

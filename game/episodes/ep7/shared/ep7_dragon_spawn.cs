namespace Lantern.Graphs;

/// <summary>Puts the dragon into the room, if this is where he waits.</summary>
public sealed class ep7_dragon_spawn : Graph
{
    public async Chain In()
    {
        if (FlagBoolCheck("DRAGON_EVENTS") && FlagStringCheck("DRAGON_LOCATION", CurrentRoom) && GetObjectByName("Dragon_SP") is { } place)
            await SpawnCharacter("dragon", place, out _);
    }
}

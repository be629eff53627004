namespace Lantern.Graphs;

/// <summary>The statues keep still while he is near.</summary>
public sealed class ep4_greenHouse_trigger_statues : Graph
{
    bool isRoomLeft;

    public ep4_greenHouse_trigger_statues()
    {
        OnTrigger(enter: async _ => StopSound("FX_STATUES", .5f), exit: Stir);
        OnRoom(exit: async () => isRoomLeft = true);
    }

    /// <summary>He can leave the room from beside them, and their sound must not follow him.</summary>
    async Chain Stir(SceneObject _)
    {
        if (!isRoomLeft)
            PlaySound("FX_STATUES", loop: true);
    }
}

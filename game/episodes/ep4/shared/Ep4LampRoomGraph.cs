namespace Lantern.Graphs;

/// <summary>A room that is dark until he has the lamp; with it, he reaches only as far as it shines.</summary>
public abstract class Ep4LampRoomGraph : Ep4RoomGraph
{
    public List<SceneObject> Spawpoints = [];

    protected static bool HasLamp => InventoryHasObject("INV_LAMP");

    protected async Chain AwakeByLamp()
    {
        if (HasLamp)
        {
            await SpawnPlayer(Spawpoints, "VarazaLamp", "varazaLamp");
            EnableNearInteraction(true);
        }
        else
        {
            await SpawnPlayer(Spawpoints, "Varaza", "varaza");
        }
        RoomAwakeDone();
    }

    protected static async Chain ExitLeavingBehind([Names(Named.Sound)] string sound)
    {
        if (HasLamp)
            EnableNearInteraction(false);
        await ExitStopping(.5f, sound);
    }
}

namespace Lantern.Graphs;

/// <summary>The first stretch of the sewers. The way on opens to whoever comes with a lit lamp.</summary>
public sealed class ep3_room_sewerPipes : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_sewerPipes() =>
        OnRoom(() => AwakeWith(Spawpoints!, "Varaza", "varazaSewer"), Start, () => ExitStopping(1, "FX_AMBIENCE_SEWER"), GiveDebugItems);

    async Chain Start()
    {
        if (InventoryHasObject("INV_OILLAMP_LIGHTED") && Once("activate_sp_trigger"))
        {
            EnableObject("DOOR_SEWERPIPES_SEWERCORRIDOR");
            DisableObject("trigger_lamp_filter");
        }
        // at every visit: where the way was open already, this would lie over it
        if (InventoryHasObject("INV_OILLAMP_LIGHTED"))
            DisableObject("INT_SEWER_DARK");
        RoomStartDone();
        StopSong(1);
        PlaySound("FX_AMBIENCE_SEWER", loop: true);
    }
}

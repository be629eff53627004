namespace Lantern.Graphs;

/// <summary>The butcher's shop: no music, only flies.</summary>
public sealed class ep3_room_butcherShop : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_butcherShop() => OnRoom(Awake, Start, () => ExitStopping(1, "FX_FLIES_1"), GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlaySound("FX_FLIES_1", loop: true);
        StopSong(1);
        RoomStartDone();
    }
}

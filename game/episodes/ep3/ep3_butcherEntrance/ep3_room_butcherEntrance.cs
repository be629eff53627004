/*
 * Places him by the spawn points, starts the night music and then reports the room started, with
 * shared handlers for leaving and debugging.
 */
namespace Lantern.Graphs;

/// <summary>The street before the butcher's.</summary>
public sealed class ep3_room_butcherEntrance : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_butcherEntrance() => OnRoom(Awake, Start, ExitAtOnce, GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlayNightMusic();
        RoomStartDone();
    }
}

namespace Lantern.Graphs;

/// <summary>The lodgers' corridor. A record is already playing in the bathroom when he first comes up.</summary>
public sealed class ep3_room_firstFloorCorridor : Ep3DarkRoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_firstFloorCorridor() => OnRoom(() => AwakeWithLamp(Spawpoints!), Start, LeaveTheDark, GiveDebugItems);

    async Chain Start()
    {
        if (Once("laugh"))
            FlagBoolSet("SOUND_LAUGH", true);
        Nested<ep3_music_control_2>().In();
        SendCustomEvent("GRAMOPHONE_SOUND", toAll: true);
        RoomStartDone();
    }
}

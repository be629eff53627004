namespace Lantern.Graphs;

/// <summary>The sewer under the bookstore, where the tree sings until it has its violin.</summary>
public sealed class ep3_room_sewerCorridor : Ep3DarkRoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep3_room_sewerCorridor() => OnRoom(() => AwakeWithLamp(SpawnPoints!), Start, Exit, GiveDebugItems);

    async Chain Start()
    {
        if (!FlagBoolCheck("TREE_GROWTH"))
            PlaySong("MUSIC_NANA_SOLO_VOZ_V2", loop: true);
        PlaySound("FX_AMBIENCE_SEWER", loop: true);
        _ = NoticeLullaby();
        if (FlagBoolCheck("DOOR_SEWERCORRIDOR_STAIRWELL_OPEN") || PreviousRoomIs("ep3_stairwell"))
            OpenStairwell();
        RoomStartDone();
    }

    static void OpenStairwell()
    {
        FlagBoolSet("DOOR_SEWERCORRIDOR_STAIRWELL_OPEN", true);
        EnableObjects("DOOR_SEWERCORRIDOR_STAIRWELL", "door-opened");
        DisableObject("door-closed");
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        await ExitStopping(1, "FX_AMBIENCE_SEWER");
    }
}

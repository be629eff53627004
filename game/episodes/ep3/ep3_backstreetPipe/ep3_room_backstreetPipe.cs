namespace Lantern.Graphs;

/// <summary>The street with the pipe, in which the day turns into night.</summary>
public sealed class ep3_room_backstreetPipe : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_backstreetPipe() => OnRoom(Awake, Start, () => ExitStopping(0, "FX_WATER_DRIPPING", "FX_AMBIENCE_STREET_NIGHT"), Debug);

    async Chain Awake()
    {
        if (FlagBoolCheck("BACKSTREETPIPE_NGT"))
            await AwakeWith(Spawpoints, "Varaza", "varaza");
        else
            await AwakeWith(Spawpoints, "varazaThirsty", "VarazaThirsty");
    }

    async Chain Start()
    {
        PlaySound("FX_WATER_DRIPPING", loop: true);
        if (FlagBoolCheck("BACKSTREETPIPE_NGT"))
        {
            PlaySound("FX_AMBIENCE_STREET_NIGHT", loop: true);
            DisableObject("BACKSTREETPIPE_NavObstacle");
        }
        else
        {
            PlaySong("MUSIC_ANOTHER_SUBURB", loop: true);
        }
        RoomStartDone();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        if (!FlagBoolCheck("BACKSTREETPIPE_NGT"))
            return;
        EnableObjects("backgroundNGT", "WaterPipeNGT", "DOOR_BACKSTREETPIPE_MARKETSTREETNGT", "INT_DECO1");
        DisableObjects("backgroundDay", "WaterPipeDay", "DOOR_BACKSTREETPIPE_FAKEDOOR");
    }
}

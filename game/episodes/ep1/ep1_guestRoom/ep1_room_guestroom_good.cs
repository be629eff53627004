namespace Lantern.Graphs;

/// <summary>The guest room; the first time nobody expects her.</summary>
public sealed class ep1_room_guestroom_good : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_room_guestroom_good() => OnRoom(Awake, Start, Exit, GiveDebugItems);

    Chain Awake() => AwakeWithVaraza(Spawnpoints);

    async Chain Start()
    {
        if (!FlagBoolCheck("DISCOVER_ANNA"))
        {
            await DiscoverAnna();
        }
        else
        {
            if (Once("guestroom_secondtime"))
            {
                StopSound("FX_SCARY_OVERWHELM_4", 1);
                await Delay(1);
            }
            await PlayMusic();
        }
        RoomStartDone();
    }

    async Chain DiscoverAnna()
    {
        CutsceneStart();
        StopSong(0);
        AbortMovement("Varaza");
        _ = Scare();
        await RoomIsSeen();
        await Think("FIRST_TIME_ANNA");
        FlagBoolSet("DISCOVER_ANNA", true);
        FlagBoolSet("EP1_GUESTROOM_VISITED", true);
        CutsceneEnd();
    }

    async Chain Scare()
    {
        await PlaySoundToEnd("FX_SCARY_OVERWHELM_4");
        await PlayMusic();
    }

    /// <summary>Into the storage room the fright goes with him.</summary>
    async Chain Exit()
    {
        if (!NextRoomIs("ep1_storageRoom"))
            StopSound("FX_SCARY_OVERWHELM_4", 1);
        RoomExitDone();
    }
}

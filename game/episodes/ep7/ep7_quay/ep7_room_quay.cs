namespace Lantern.Graphs;

/// <summary>The landing: the boatman first, then the messenger, and at last nobody.</summary>
public sealed class ep7_room_quay : Graph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject Arrival;
    public required SceneObject ep7_school;
    public required SceneObject ep7_wellSt;
    public required SceneObject MessengerSP_SchoolSt;
    public required SceneObject MessengerSP_wellSt;
    public required SceneObject MESSENGER_WAYPOINT_SCHOOL_ST;
    public required SceneObject MESSENGER_WAYPOINT_WELL_ST;
    public required SceneObject BOAT_AUDIO_SOURCE;

    bool arrives;

    bool messengerIsDue;

    public ep7_room_quay() => OnRoom(Awake, Start, Exit, Debug);

    bool CameFromSchool => PreviousRoomIs("ep7_schoolSt");

    async Chain Awake()
    {
        arrives = Once("ZIZUVURAZ_ARRIVAL");
        await SpawnPlayer(Entries(), "Zizuvuraz", "zizuvuraz");
        messengerIsDue = FlagFirstTime("TOWN_VISITED", true, "_QUAY");
        if (messengerIsDue)
            await SpawnCharacter("messenger", CameFromSchool ? MessengerSP_SchoolSt : MessengerSP_wellSt, out _);
        if (FlagFirstTime("LAKESHORE_VISITED", true, "_QUAY"))
            Desert();
        RoomAwakeDone();
    }

    List<SceneObject> Entries()
    {
        if (arrives)
            return [Arrival];
        if (FlagFirstTime("AFTER_MESSENGER", true, "_QUAY"))
            return [FlagStringCheck("SPAWNED_ROOM_MESSENGER", "ep7_schoolSt") ? ep7_school : ep7_wellSt];
        return SpawnPoints;
    }

    void Desert()
    {
        EnableAllChildren("BOTTLE_QUAY");
        DisableObjects("GFX_BOAT_ANIMATION", "ACT_BOATMAN");
        DisableAllChildren("QUAY_CHARACTERS");
        FlagBoolSet("NPCS_GONE", true);
    }

    async Chain Start()
    {
        PlaySound("AMB_SEASHORE", loop: true);
        if (!FlagBoolCheck("LAKESHORE_VISITED"))
            PlaySound("SFX_BOAT_CREAKING", BOAT_AUDIO_SOURCE, loop: true);
        if (arrives)
            await StepAshore();
        if (messengerIsDue)
        {
            await ReceiveInvitation();
            return;
        }
        if (FlagFirstTime("NPCS_GONE", true, ""))
            await ThinkAfter(2, "THINK_NPCS_GONE");
        RoomStartDone();
    }

    async Chain StepAshore()
    {
        CutsceneStart();
        await Delay(1.5f);
        await PlayDialog("ep7_boatman");
        await Delay(1);
        await MoveCharacter("", FindObject("arrival_cutscene_waypoint"));
        await ThinkInCutscene("ARRIVAL_THINK_1", "ARRIVAL_THINK_2", "ARRIVAL_THINK_3");
    }

    async Chain ReceiveInvitation()
    {
        AbortMovement();
        CutsceneStart();
        await RoomIsSeen();
        await MoveCharacter("messenger", CameFromSchool ? MESSENGER_WAYPOINT_SCHOOL_ST : MESSENGER_WAYPOINT_WELL_ST);
        CharacterLookAt("messenger", Player);
        await Delay(.5f);
        await PlayDialog("ep7_messenger");
        await PlayCharacterAnimation("messenger", PickPing);
        await PlayCharacterAnimation("", Pick);
        await PlayCharacterAnimation("messenger", PickPong, backToIdle: true);
        await ShowPaperUI("INVITATION_CONTENT");
        FlagBoolSet("INVITATION_READ", true);
        InventoryAddItem("INV_INVITATION");
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP7_MANOR");
        FlagBoolSet("AFTER_MESSENGER", true);
        FlagStringSet("SPAWNED_ROOM_MESSENGER", PreviousRoom);
        LoadRoom("ep7_map", fadeOut: true);
    }

    async Chain Exit()
    {
        StopSound("AMB_SEASHORE");
        StopSound("SFX_BOAT_CREAKING");
        await FadeOutAudioSource("audio", .3f);
        RoomExitDone();
    }

    async Chain Debug()
    {
        InventoryAddItem("INV_HOOK");
        FlagBoolSet("ZIZUVURAZ_ARRIVAL", false);
        FlagBoolSet("LAKESHORE_VISITED", false);
    }
}

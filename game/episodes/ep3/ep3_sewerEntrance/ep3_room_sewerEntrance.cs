namespace Lantern.Graphs;

/// <summary>The crossing above the sewer. The man in black waits on the side that the player has not come from.</summary>
public sealed class ep3_room_sewerEntrance : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public string PREVIOUS_ROOM = "";

    public ep3_room_sewerEntrance()
    {
        OnRoom(Awake, Start, Exit, Debug);
        OnCustomEvent("BOOKSTORE_DOOR", LeaveGateOpen);
        OnCustomEvent("MYSTERIOUS_MAN_CONTROLLER", PlaceTheMan);
    }

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlayNightMusic();
        SendCustomEvent("BOOKSTORE_DOOR");
        if (!AnyFlag("MYSTERIOUS_MAN_AT_FOG_ENTRANCE", "MYSTERIOUS_MAN_END"))
            SendCustomEvent("MYSTERIOUS_MAN_CONTROLLER");
        RoomStartDone();
    }

    async Chain LeaveGateOpen()
    {
        if (PreviousRoomIs("ep3_bookstoreEntrance") && Once("open_se_be_door"))
            DoorOpen("DOOR_SEWERENTRANCE_BOOKSTOREENTRANCE");
    }

    async Chain PlaceTheMan()
    {
        if (!FlagBoolCheck("MYSTERIOUS_MAN_ROAD_2"))
            return;
        EnableFastTravel("DOOR_SEWERENTRANCE_FORTUNETELLERSTREET", false);
        EnableFastTravel("DOOR_SEWERENTRANCE_FOGENTRANCE", false);
        EnableFastTravel("DOOR_SEWERENTRANCE_SEWERPIPES", false);
        if (PreviousRoomIs("ep3_fortuneTellerStreet") || PreviousRoomIs("ep3_sewerPipes"))
        {
            EnableObjects("gfx_MysteriousManRight", "trigger_mysteriousManRight");
        }
        else if (PreviousRoomIs("ep3_fogEntrance"))
        {
            EnableObjects("gfx_MysteriousManLeft", "trigger_mysteriousManLeft");
            CharacterLookAtDirection("misteriousManLeft", Right);
        }
    }

    async Chain Exit()
    {
        DisableObjects("gfx_MysteriousManLeft", "gfx_MysteriousManRight", "trigger_mysteriousManLeft", "trigger_mysteriousManRight");
        RoomExitDone();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        SetPreviousRoom(PREVIOUS_ROOM);
    }
}

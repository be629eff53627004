namespace Lantern.Graphs;

/// <summary>Anna is heard through her door from the time the key is found until he has seen her.</summary>
public sealed class ep8_room_corridor : HouseRoomGraph
{
    public required SceneObject anna_audio_source;
    public bool GRAMOPHONE_ENABLED = true;

    protected override async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        SendCustomEvent("GRAMOPHONE_SOUND_EVENT", toAll: true);
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        FollowGramophone();
        if (FlagBoolCheck("GRAMOPHONE_ENABLED") && Once("OFFICE_DOOR_ENABLED"))
            EnableObject("DOOR_CORRIDOR_OFFICE");
        RoomStartDone();
        KeepLooping(Whispering);
        if (FlagBoolCheck("BASEMENT_SHADOW_DONE") && !FlagBoolCheck("BEDROOM_SHADOW_WATCHED"))
            PlaySound("SFX_ANNA_CRY_FAR", anna_audio_source, loop: true);
        StopSound("SFX_ANNA_CRY_MEDIUM", .5f);
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_BEDROOMKEY");
        InventoryAddItem("INV_SLATEDISC");
        FlagBoolSet("GRAMOPHONE_ENABLED", GRAMOPHONE_ENABLED);
    }
}

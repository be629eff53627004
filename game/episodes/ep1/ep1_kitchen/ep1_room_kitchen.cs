namespace Lantern.Graphs;

/// <summary>The kitchen, where the cat is heard from far away.</summary>
public sealed class ep1_room_kitchen : Ep1CatRoomGraph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_room_kitchen() => OnRoom(Awake, Start, ExitAtOnce, Debug, onOwnObject: true);

    async Chain Awake()
    {
        StopSound("FX_FRONTDOOR_AMBIENCE");
        StopSound("FX_BACKYARD_AMBIENCE");
        await SpawnAndCount(Spawnpoints);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        if (FlagBoolCheck("CATMEOW_ACTIVE"))
        {
            await HearCat("FX_CAT_FAR");
            return;
        }
        await PlayMusic();
        RoomStartDone();
    }

    async Chain Debug()
    {
        DoorClose("DOOR_KITCHEN_BACKYARD");
        await GiveDebugItems();
    }
}

namespace Lantern.Graphs;

/// <summary>Before the house; the first time he walks up to it by himself.</summary>
public sealed class ep1_room_frontDoor : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;
    public required SceneObject wpstart2;

    public ep1_room_frontDoor() => OnRoom(Awake, Start, Exit, GiveDebugItems, onOwnObject: true);

    async Chain Awake()
    {
        await SpawnDressed(Spawnpoints);
        if (!FlagBoolCheck("COAT_HANG"))
            InventoryAddItem("INV_LENS");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        _ = WalkUp();
        if (SoundPlaying("FX_FRONTDOOR_AMBIENCE"))
            return;
        StopSong(1);
        PlaySound("FX_FRONTDOOR_AMBIENCE", loop: true);
    }

    async Chain WalkUp()
    {
        if (!FlagBoolCheck("ENTRANCE"))
        {
            CutsceneStart();
            await MoveCharacter("CoatVaraza", wpstart2);
            CharacterLookAtDirection("CoatVaraza", Right);
            EnableObject("NavObstacle");
            FlagBoolSet("ENTRANCE", true);
            CutsceneEnd();
        }
        RoomStartDone();
    }

    static Chain Exit() => ExitStopping(0.25f, "FX_FRONTDOOR_AMBIENCE");
}

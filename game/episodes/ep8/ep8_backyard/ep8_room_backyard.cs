namespace Lantern.Graphs;

/// <summary>After Zavavir's last memory the stones are gone from the wall, and its sign can be rubbed.</summary>
public sealed class ep8_room_backyard : HouseRoomGraph
{
    public required SceneObject WallObstacle;

    public ep8_room_backyard() => OnCustomEvent("POSTER_WRONG_COMBINATION", TakePosterOff);

    protected override Chain Awake() => AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz_poster");

    protected override async Chain Start()
    {
        StopSound("SFX_WIND_1", 3);
        KeepLooping("SFX_CROWS");
        if (FlagFirstTime("ZAVAVIR_SHADOW3_DONE", true, "_BACKYARD"))
        {
            DisableAllChildren("DECO_ROCKS_DOOR");
            EnableAllChildren("SYMBOLS_BACKYARD");
        }
        FollowGramophone();
        ToggleComponent<PathObstacle>(WallObstacle, !FlagBoolCheck("ZAVAVIR_SHADOW3_DONE"));
        RoomStartDone();
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_SLATEDISC");
        InventoryAddItem("INV_JAW");
        InventoryAddItem("INV_POSTER");
        FlagBoolSet("ZAVAVIR_SHADOW3_DONE", true);
    }

    Chain TakePosterOff() => Nested<PosterDrop>().From("CMB_SYMBOLS_BACKYARD_2", "CMB_SYMBOLS_BACKYARD", PickPong);
}

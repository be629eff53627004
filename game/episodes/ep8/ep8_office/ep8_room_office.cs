namespace Lantern.Graphs;

/// <summary>Once the attic has shown what it has, the way up is shut for good.</summary>
public sealed class ep8_room_office : HouseRoomGraph
{
    protected override async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        if (FlagFirstTime("ZAVAVIR_SHADOW3_DONE", true, "OFFICE"))
        {
            DisableObjects("DOOR_OFFICE_ATTIC", "CMB_DOOR_OFFICE_ATTIC");
            EnableAllChildren("WAY_BLOCKED_ATTIC");
        }
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        if (Once("OFFICE_SCARE_DONE"))
        {
            _ = SetAnimatorState("GFX_LEAVING_SHADOW", "Leaves");
            await PlaySoundToEnd("SFX_SHADOW_1");
        }
        if (PreviousRoomIs("ep8_attic"))
            await ClimbDown();
        else
            FollowGramophone();
        RoomStartDone();
    }

    protected override async Chain Debug() => InventoryAddItem("INV_GOLDENKEY");

    async Chain ClimbDown()
    {
        CutsceneStart();
        await StartFakeAnimation("GFX_FAKE_LADDER_ZIZUVURAZ", "Ladder-down");
        FinishFakeAnimation("GFX_FAKE_LADDER_POS");
        await SetAnimatorState("GFX_FAKE_LADDER_ZIZUVURAZ", "Off");
        CutsceneEnd();
    }
}

/*
 * Sets up the outside of the tower on entry and plays the arrival that fits. Awake places the
 * player and settles how the wicker man looks; Start then reads firstVisit to choose between the
 * camera's run down the tower, the descent from the tree, and no scene. How far the wicker man's
 * story has come is read from LIGHTHOUSE_WORKING and from WICKERMAN_HANG_SOUND, which his fall
 * sets to Inactive.
 */
namespace Lantern.Graphs;

/// <summary>The first view runs down the tower. From the tree he comes down the stairs; once the lamp works, the wicker man burns.</summary>
public sealed class ep7_room_lightHouseExt : Graph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject First_time_spawn_point;
    public required SceneObject Room_Camera;
    public float FadeTime = 4;

    bool firstVisit;
    /// <summary>
    /// Filled only on the first visit, for the FollowPlayer event to hand to the camera; on later
    /// visits it stays null.
    /// </summary>
    SceneObject? newcomer;

    public ep7_room_lightHouseExt()
    {
        OnRoom(Awake, Start, Exit, async () => FlagBoolSet("LIGHTHOUSE_WORKING", false));
        OnCustomEvent("ShowInventory", BringBarBack);
        OnCustomEvent("FollowPlayer", async () => CameraFollowObject(newcomer, inmediate: true));
    }

    async Chain Awake()
    {
        // Kept in a field because Start needs the same answer after Awake is done.
        firstVisit = Once("LIGHTHOUSE_FIRST_TIME");
        if (firstVisit)
        {
            FlagBoolSet("DO_LIGHTHOUSE_TRAVELLING", true);
            await SpawnCharacter("zizuvuraz", First_time_spawn_point, out newcomer);
            SetPlayerCharacter("", newcomer);
        }
        else
        {
            await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
            ToggleComponent<Animator>(Room_Camera, false);
        }
        if (FlagFirstTime("LIGHTHOUSE_WORKING", true, "_LIGHTHOUSEEXT"))
        {
            EnableAllChildren("WICKERMAN_LIGHTHOUSEEXT_BURNING");
            DisableAllChildren("WICKERMAN_LIGHTHOUSEEXT");
            EnableObject("TRG_LIGHTHOUSEEXT_WICKERMAN_BURNING");
        }
        else if (GetState("WICKERMAN_HANG_SOUND") == "Inactive")
        {
            // whoever left during the fall finds him on the ground
            DisableAllChildren("WICKERMAN_LIGHTHOUSEEXT_BURNING");
            EnableAllChildren("WICKERMAN_LIGHTHOUSEEXT_FLOOR");
        }
        // whoever is in a hurry sees it fall, too
        if (FlagBoolCheck("LIGHTHOUSE_WORKING") && GetState("WICKERMAN_HANG_SOUND") != "Inactive")
            EnableFastTravel("DOOR_LIGHTHOUSEEXT_MAP", false);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_SOFT_WIND_CALM", loop: true);
        if (firstVisit)
            await RunDownTower();
        else if (PreviousRoomIs("ep7_lighthouseTree"))
            await ComeDownstairs();
        RoomStartDone();
    }

    async Chain RunDownTower()
    {
        CutsceneStart();
        ShowInventory(false);
        // Awaited, so the animator is toggled and control returned only when the travelling is
        // over.
        await SetAnimatorState(Room_Camera, "Travelling");
        ToggleComponent<Animator>(Room_Camera);
        CutsceneEnd();
    }

    async Chain ComeDownstairs()
    {
        CutsceneStart();
        // The picture comes up while he is already descending. The double is disabled only after
        // the fake animation has been finished at the anchor.
        _ = FadeIn(FadeTime);
        await StartFakeAnimation("GFX_FAKE_STAIRS_ZIZUVURAZ", "downstairs");
        FinishFakeAnimation("anchor_point");
        DisableObject("GFX_FAKE_STAIRS_ZIZUVURAZ");
        CutsceneEnd();
    }

    /// <summary>
    /// RunDownTower hides the inventory and leaves it hidden; it returns 2.5 seconds after the
    /// ShowInventory event.
    /// </summary>
    async Chain BringBarBack()
    {
        await Delay(2.5f);
        ShowInventory(true);
    }

    async Chain Exit()
    {
        await ExitStopping(0.5f, "AMB_SOFT_WIND_CALM");
        AchCheck(AchievementIds.ACHIEVEMENT_08);
    }
}

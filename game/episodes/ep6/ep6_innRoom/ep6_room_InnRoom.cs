/*
 * Decides on entry which visit this is and stages it. Awake reads both first-time checks into
 * fields, arranges the room and picks where he appears; Start then plays the matching scene from
 * those fields. A first visit is a closed scene that ends by loading the map, while other visits
 * hand over to the player.
 */
namespace Lantern.Graphs;

/// <summary>Three kinds of visit: his friend has fallen ill, is ill, has died.</summary>
public sealed class ep6_room_InnRoom : Ep6StagedRoomGraph
{
    public required SceneObject InnRoomDoor;
    public required SceneObject Behind_Door_SP;
    public required SceneObject Dwayne_Obstacle;
    public required SceneObject Entrance;
    bool isFirstVisit;
    bool hasJustDied;

    public ep6_room_InnRoom() => OnRoom(Awake, Start, ExitAtOnce, async () => DebugSetFlags(["RIZADAVU_GET_ILL", "MENTOR_DEAD"]));

    async Chain Awake()
    {
        // Both answers are kept because a first-time check is used up by asking, and Start needs
        // them again.
        isFirstVisit = Once("RIZADAVU_GET_ILL");
        hasJustDied = FlagFirstTime("MENTOR_DEAD", true, "");
        if (isFirstVisit)
        {
            // So long a fade keeps the room dark until CallOnHim fades it in over six seconds.
            SetFadeDuration(9999);
            _ = SetAnimatorState("fakeforeground", "fake-wall");
        }
        if (hasJustDied)
            LayHimOut();
        if (hasJustDied || isFirstVisit)
            await SpawnAt(hasJustDied ? Entrance : Behind_Door_SP);
        else
            await AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");
    }

    /// <summary>
    /// Runs on one visit alone, the first after the death. The patient's talk and item targets give
    /// way to the spot over the body.
    /// </summary>
    void LayHimOut()
    {
        DisableObjects("ACT_RIZADAVU_INNROOM", "CMB_RIZADAVU_INNROOM");
        EnableAllChildren("DWAYNE");
        _ = SetState("GFX_RIZADAVU_INNROOM", "zorozazo-morti");
        EnableObject("INT_INNROOM_ZOROZAZO");
    }

    async Chain Start()
    {
        if (FlagBoolCheck("MENTOR_DEAD"))
            EnableObject(Dwayne_Obstacle);
        if (isFirstVisit)
        {
            await CallOnHim();
            // RoomStartDone is left out because CallOnHim has already asked for another room.
            return;
        }
        if (hasJustDied)
            await ComeTooLate();
        RoomStartDone();
    }

    async Chain CallOnHim()
    {
        CutsceneStart();
        await ShowTitleUI("DATE");
        CutsceneStart();
        ShowInventory(false);
        await FadeIn(6);
        await PlaySoundToEnd("SFX_KNOCK_DOOR", InnRoomDoor);
        await PlayDialog("ep6_rizadavu_innRoom");
        CutsceneStart();
        ShowInventory(false);
        await Delay(1.5f);
        FlagBoolSet("INNROOM_INITIAL_CTS_DONE", true);
        CutsceneEnd();
        LoadRoom("ep6_map", fadeOut: true);
    }

    async Chain ComeTooLate()
    {
        CutsceneStart();
        ShowInventory(false);
        await Delay(2);
        ShowInventory(true);
        await PlayDialog("ep6_dwayne");
        CutsceneEnd();
    }
}

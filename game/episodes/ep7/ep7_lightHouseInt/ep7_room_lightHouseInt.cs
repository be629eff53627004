/*
 * Prepares the keeper's room and stages the first entrance. Awake spawns the player only on later
 * visits; on the first, Start lets the keeper sit down and a double walk in, and the player
 * himself is spawned where that walk ends. KeeperSitsDown starts the cutscene and WalkIn ends it,
 * so the two have to run as a pair and in this order.
 */
namespace Lantern.Graphs;

/// <summary>The first time, the keeper lets him in and sits down again.</summary>
public sealed class ep7_room_lightHouseInt : Graph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject fake_zizuvuraz;
    public required SceneObject Spawnt_Point_After;
    public float Fade_In_duration = 1;
    public float Delay_after_cts_start = 2;
    public float Delay_after_sit = 2;

    bool firstEntrance;

    public ep7_room_lightHouseInt()
    {
        OnRoom(Awake, Start, () => ExitStopping(0.5f, "AMB_STOVE", "SFX_MACHINERY_NEXT_DOOR", "SFX_OIL_DROP"), Debug);
        // Raised by the falling drop's animation in the room, once in each loop.
        OnCustomEvent("SFX_OIL_DROP", async () => PlaySound("SFX_OIL_DROP"));
    }

    async Chain Awake()
    {
        firstEntrance = Once("HOUSEKEEPER_FIRST_TIME");
        // With the ribbon used the leak is gone on each later entry: drip and pipe can no longer
        // be inspected, and the pail takes the drip's place.
        if (FlagBoolCheck("RIBBON_USED"))
        {
            DisableObjects("KEEPER_LEAK", "INT_KEEPER_DRIP", "INT_KEEPER_PIPE");
            EnableObject("INT_KEEPER_PAIL");
        }
        if (!firstEntrance)
            await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_STOVE", loop: true);
        if (FlagBoolCheck("MACHINERY_FIXED"))
            PlaySound("SFX_MACHINERY_NEXT_DOOR", loop: true);
        if (firstEntrance)
        {
            await KeeperSitsDown();
            await WalkIn();
        }
        RoomStartDone();
    }

    async Chain KeeperSitsDown()
    {
        // A fade of no length darkens the picture first, so the keeper is put into Idle unseen
        // before it comes up again.
        await FadeOut(0);
        _ = SetAnimatorState("GFX_KEEPER", "Idle");
        CutsceneStart();
        _ = FadeIn(Fade_In_duration);
        await Delay(Delay_after_cts_start);
        await SetAnimatorState("GFX_KEEPER", "Opening-and-sitting");
        await SetAnimatorState("GFX_KEEPER", "Sit");
        await Delay(Delay_after_sit);
    }

    async Chain WalkIn()
    {
        // asked for before he is shown: else he would be seen for a moment where the walk ends
        var walk = SetAnimatorState(fake_zizuvuraz, "Fake-zizuvuraz-enter");
        EnableObject(fake_zizuvuraz);
        // Not awaited, so he grows visible during the first .4 seconds of his walk.
        _ = ChangeSpriteRendererColor(fake_zizuvuraz.Name, Color.White, .4f);
        await walk;
        // The double goes before the player is spawned on the same spot, else two of him could be
        // seen there.
        DisableObject(fake_zizuvuraz);
        await SpawnCharacter("zizuvuraz", Spawnt_Point_After, out var doctor);
        SetPlayerCharacter("", doctor);
        CameraFollowObject(doctor, inmediate: false);
        CutsceneEnd();
    }

    async Chain Debug()
    {
        foreach (var item in new[] { "INV_CHAINBROKEN", "INV_LINK", "INV_OIL", "INV_GEAR", "INV_RIBBON", "INV_BATTERYCHARGED" })
            InventoryAddItem(item);
    }
}

/*
 * Sets the street from story flags and runs its sounds. Arrange opens the ways to the graveyard
 * and the alley, each in exchange for the object that held its place, and puts the dragon there
 * when it is here. Start loops the village, the wind and a ribbon sound for each of the three
 * flags, and Exit ends them before it reports RoomExitDone.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_wellSt : VillageGraph
{
    public required SceneObject flag_1;
    public required SceneObject flag_2;
    public required SceneObject flag_3;
    /// <summary>
    /// This list and the next may stay empty; PlaceDragon then has nothing more to switch.
    /// </summary>
    public List<SceneObject> Alerts_to_enable = [];
    public List<SceneObject> Doors_to_disable = [];

    protected override void Arrange()
    {
        FlagBoolSet("TOWN_VISITED", true);
        if (FlagBoolCheck("LAKESHORE_VISITED"))
        {
            DoorOpen("DOOR_WELLST_GRAVEYARD");
            DisableObject("INT_FAKE_DOOR_GRAVEYARD");
            EnableObject("DOOR_WELLST_GRAVEYARD");
        }
        if (FlagFirstTime("ALLEY_VISITED", true, "_WELLST"))
        {
            DisableObject("INT_ALLEY_BOLTED");
            EnableObject("DOOR_WELLST_ALLEY");
        }
        // Comes last, so that Doors_to_disable can also shut a door that was enabled just above.
        if (DragonIsHere)
            PlaceDragon();
    }

    void PlaceDragon()
    {
        EnableObjects("trg_dragon_ep7_wellSt", "GFX_DRAGON_WELLST");
        ForbidFastTravel("DOOR_WELLST_ALLEY", "DOOR_WELLST_QUAY", "DOOR_WELLST_GRAVEYARD", "DOOR_WELLST_MAP");
        foreach (var alert in Alerts_to_enable)
            EnableObject(alert);
        foreach (var door in Doors_to_disable)
            DisableObject(door);
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_VILLAGE", loop: true);
        PlaySound("SFX_GRASS_SOFT_WIND", loop: true);
        foreach (var flag in new[] { flag_1, flag_2, flag_3 })
            PlaySound("SFX_RIBBON", flag, loop: true);
        StopSongUnlessChasing();
        await HearMirrorBreak(Right);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        StopSound("AMB_VILLAGE");
        StopSound("SFX_GRASS_SOFT_WIND");
        // All three fades last .3 seconds, so awaiting only the last one started gives the other
        // two time to end.
        _ = FadeOutAudioSource("flag2", .3f);
        _ = FadeOutAudioSource("flag3", .3f);
        await FadeOutAudioSource("flag1", .3f);
        RoomExitDone();
    }

    protected override async Chain Debug()
    {
        FlagStringSet("DRAGON_LOCATION", "ep7_wellSt");
        DebugSetFlags(["DRAGON_EVENTS", "LAKESHORE_VISITED"]);
    }
}

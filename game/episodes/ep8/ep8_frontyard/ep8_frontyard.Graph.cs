/*
 * Brings the player into the front yard and starts its sounds. Awake waits for the spawn before it
 * calls the gramophone and reports itself done; Start then follows the gramophone and keeps the
 * whispering and crows looping.
 */
namespace Lantern.Graphs;

public sealed class ep8_frontyard : HouseRoomGraph
{
    protected override async Chain Awake()
    {
        StopSound("SFX_WIND_1", .3f);
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        SendCustomEvent("GRAMOPHONE_SOUND_EVENT", toAll: true);
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        FollowGramophone();
        RoomStartDone();
        KeepLooping(Whispering);
        KeepLooping("SFX_CROWS");
    }

    protected override async Chain Debug() => FlagBoolSet("GRAMOPHONE_ENABLED", true);
}

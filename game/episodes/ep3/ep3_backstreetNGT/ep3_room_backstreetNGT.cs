namespace Lantern.Graphs;

/// <summary>The back street by night: a secret, for whoever walks back to it.</summary>
public sealed class ep3_room_backstreetNGT : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_backstreetNGT() => OnRoom(Awake, Start, () => ExitStopping(0, "FX_AMBIENCE_STREET_NIGHT"), GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlaySound("FX_AMBIENCE_STREET_NIGHT", loop: true);
        if (!FlagBoolCheck("BACKSTREETNGT_FIRST_TIME_VISITED"))
            await Discover();
        RoomStartDone();
    }

    async Chain Discover()
    {
        await Delay(0.5f);
        PlaySound("FX_FEAR_FX_20");
        FlagBoolSet("BACKSTREETNGT_FIRST_TIME_VISITED", true);
        SecretFound("SECRET_3_1");
    }
}

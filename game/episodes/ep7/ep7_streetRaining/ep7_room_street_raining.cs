namespace Lantern.Graphs;

public sealed class ep7_room_street_raining : Graph
{
    public required List<SceneObject> SpawnPoints;

    public ep7_room_street_raining() => OnRoom(Awake, Start, () => ExitStopping(.3f, "AMB_RAINING"));

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvurazUmbrella");
        SetFollowTarget(Player, resetOrientation: false);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_RAINING", loop: true);
        ShowInventory(false);
        RoomStartDone();
        PlaySong("REQUIEM", loop: false);
    }
}

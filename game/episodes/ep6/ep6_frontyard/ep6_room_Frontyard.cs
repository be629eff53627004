namespace Lantern.Graphs;

/// <summary>The first visit is the arrival. When he comes back from the town, the front door has been bolted.</summary>
public sealed class ep6_room_Frontyard : ManorYardGraph
{
    public required SceneObject rizadavu_initial_cts;
    public required SceneObject zizuvuraz_initial_cts;
    public required SceneObject rizadavu_frontyard_halldoor;
    public required SceneObject backyard_sp;

    bool FrontyardFirstCTS;

    protected override async Chain Awake()
    {
        FrontyardFirstCTS = Once("FRONTYARD_INITIAL_CTS");
        if (FrontyardFirstCTS)
        {
            await SpawnCharacter("rizadavuFY", rizadavu_initial_cts, out _);
            await SpawnCharacter("zizuvuraz", zizuvuraz_initial_cts, out _);
        }
        else
            await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "_FRONTYARD"))
        {
            DoorClose("DOOR_FRONTYARD_HALL");
            DoorClose("DOOR_HALL_FRONTYARD");
        }
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        StopSound("AMB_INTERIOR_HOUSE", .5f);
        PlaySound("AMB_EXTERIOR_HOUSE", loop: true);
        if (FrontyardFirstCTS)
            _ = Nested<ep6_frontyard_cts_arrival>().In(rizadavu_frontyard_halldoor, backyard_sp);
        else
            RoomStartDone();
        ResumeMusic();
    }
}

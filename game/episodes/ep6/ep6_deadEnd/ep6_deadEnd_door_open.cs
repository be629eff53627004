namespace Lantern.Graphs;

public sealed class ep6_deadEnd_door_open : Graph
{
    public ep6_deadEnd_door_open() => OnDoorLocked(Refuse);

    async Chain Refuse()
    {
        await ThinkInCutscene("NO_LANTERN_BEFORE_LEAVE");
        DoorLockedDone();
    }
}

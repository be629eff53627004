/*
 * Runs the quay: Arrange brings in the drunk after he has left the pub, and Start sets the
 * ambience and, where the flags allow it, the necklace. ShowNecklace runs beside Start, which
 * doesn't wait for it.
 */
namespace Lantern.Graphs;

/// <summary>After the bells, the tide holds out a necklace for a little while, which stands still while he talks or thinks.</summary>
public sealed class ep6_room_port() : Ep6TownRoomGraph("AMB_SOFT_WIND_SEA")
{
    public float WAIT_FOR_NECKLACE;
    public float TIME_NECKLACE_SHOW;

    protected override void Arrange()
    {
        if (FlagFirstTime("DRUNK_LEAVE_PUB", true, "PORT"))
            EnableAllChildren("DRUNK_PORT");
    }

    protected override async Chain Start()
    {
        PlayAmbience();
        if (FlagBoolCheck("NECKLACE_IN_PORT") && !FlagBoolCheck("LOVERNECKLACE_DONE"))
            _ = ShowNecklace();
        await Delay(2);
        Nested<square>().In();
        RoomStartDone();
    }

    /// <summary>
    /// Sets the flag that Start needs before it shows the necklace.
    /// </summary>
    protected override async Chain Debug() => FlagBoolSet("NECKLACE_IN_PORT", true);

    async Chain ShowNecklace()
    {
        await Delay(WAIT_FOR_NECKLACE);
        await SetAnimatorState("LOVERNECKLACE", "Show");
        // Each round waits a second and then until the player is free, so 30 rounds last 30
        // seconds plus whatever time he is busy.
        for (var second = 0; second < TIME_NECKLACE_SHOW; second++)
        {
            await Delay(1);
            await PlayerIsFree();
        }
        // Whoever gets to the flag first wins: if the necklace has been taken, there is nothing
        // left to hide.
        if (!Once("LOVERNECKLACE_DONE"))
            return;
        await SetAnimatorState("LOVERNECKLACE", "Hide");
        _ = SetAnimatorState("LOVERNECKLACE", "Off");
    }
}

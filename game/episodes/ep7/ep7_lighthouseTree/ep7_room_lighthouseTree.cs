/*
 * Moves the keeper to and from his window until the lighthouse is solved. Arrange sends
 * KEEPER_MOVES to start ComeAndGo, which loops on the state of LHKEEPER. LeaveWindow answers the
 * event raised by the lamp's GoesDown state and ends the loop through keeperLeft.
 */
namespace Lantern.Graphs;

/// <summary>Until he has heard the gong, the keeper comes to his window by turns.</summary>
public sealed class ep7_room_lighthouseTree : Season2RoomGraph
{
    public float TimeAbsent;

    bool keeperLeft;

    public ep7_room_lighthouseTree()
    {
        OnCustomEvent("KEEPER_MOVES", ComeAndGo);
        OnCustomEvent("KEEPER_LEAVES_WINDOW", LeaveWindow);
    }

    protected override void Arrange()
    {
        if (!FlagBoolCheck("LIGHTHOUSE_ENTRANCE_SOLVED"))
            SendCustomEvent("KEEPER_MOVES");
    }

    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_SOFT_WIND_CALM", loop: true);
        PlaySound("AMB_HILLS", loop: true);
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_SOFT_WIND_CALM", "AMB_HILLS");

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_RIBBON");
        InventoryAddItem("INV_DISH");
        InventoryAddItem("INV_LINK");
    }

    async Chain ComeAndGo()
    {
        // Checked only between turns, so a change during a wait takes effect when that wait is
        // over. A third state, such as Disabled, also ends the loop.
        while (!keeperLeft && GetState("LHKEEPER") is "Right" or "Absent")
        {
            if (GetState("LHKEEPER") == "Absent")
            {
                await SetState("LHKEEPER", "Right");
                continue;
            }
            _ = SetState("LHKEEPER", "Absent");
            await Delay(TimeAbsent);
        }
    }

    async Chain LeaveWindow()
    {
        DisableAllChildren("LHKEEPER");
        keeperLeft = true;
    }
}

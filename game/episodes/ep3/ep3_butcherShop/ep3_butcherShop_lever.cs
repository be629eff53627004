/*
 * Runs one pull of a lever as a chain of events. Pull copies the list of levers into a queue and
 * sends NEXT_LEVER, FlipNext flips one and sends it again, and the empty queue leads to
 * CHECK_LEVERS, which plays a sound or lifts the plate. The state of the puzzle is kept in four
 * flags, not in this graph, so each lever's graph sees what the others did.
 */
namespace Lantern.Graphs;

/// <summary>A lever, which drags others with it. When all four are off the plate lifts, and they move no more.</summary>
public sealed class ep3_butcherShop_lever : Graph
{
    /// <summary>Of "LEVER1" to "LEVER4".</summary>
    public List<string> LEVERS_TO_SWITCH = [];

    Queue<string> stillToFlip = [];

    public ep3_butcherShop_lever()
    {
        OnReact(Pull);
        OnCustomEvent("NEXT_LEVER", FlipNext);
        OnCustomEvent("CHECK_LEVERS", CheckLevers);
        OnCustomEvent("PLAY_LEVER_SOUND", async () => PlaySound(RandomBool() ? "FX_LEVER_1" : "FX_LEVER_2"));
    }

    bool AreAllOff => AllFlags("LEVER1_OFF", "LEVER2_OFF", "LEVER3_OFF", "LEVER4_OFF");

    async Chain Pull()
    {
        if (!AreAllOff)
        {
            _ = PlayCharacterCustomAnimation("", "PullsLever");
            // A new queue leaves LEVERS_TO_SWITCH whole for the next pull.
            stillToFlip = new(LEVERS_TO_SWITCH);
            SendCustomEvent("NEXT_LEVER");
        }
        ReactDone();
    }

    async Chain FlipNext()
    {
        if (stillToFlip.TryDequeue(out var lever))
        {
            Flip(lever);
            SendCustomEvent("NEXT_LEVER");
        }
        else
        {
            SendCustomEvent("CHECK_LEVERS");
        }
    }

    async Chain CheckLevers()
    {
        if (AreAllOff)
            LiftPlate();
        else
            SendCustomEvent("PLAY_LEVER_SOUND");
    }

    static void Flip(string lever)
    {
        switch (lever)
        {
            case "LEVER1":
                Flip("LEVER1_OFF", "INT_LEVER1_ON", "INT_LEVER1_OFF");
                break;
            case "LEVER2":
                Flip("LEVER2_OFF", "INT_LEVER2_ON", "INT_LEVER2_OFF");
                break;
            case "LEVER3":
                Flip("LEVER3_OFF", "INT_LEVER3_ON", "INT_LEVER3_OFF");
                break;
            case "LEVER4":
                Flip("LEVER4_OFF", "INT_LEVER4_ON", "INT_LEVER4_OFF");
                break;
        }
    }

    static void Flip([Names(Named.Flag)] string flag, [Names(Named.Here), Names(Named.Shown)] string on, [Names(Named.Here), Names(Named.Shown)] string off)
    {
        // A lever that is on has its flag unset, so the on object is hidden, the off object shown
        // and the flag set to true. The next flip undoes all three.
        var wasOff = FlagBoolCheck(flag);
        DisableObject(wasOff ? off : on);
        EnableObject(wasOff ? on : off);
        FlagBoolSet(flag, !wasOff);
    }

    void LiftPlate()
    {
        PlaySound("FX_LEVER_DONE");
        DisableObject("INT_METAL_PLATE");
        _ = SetAnimatorState("gfx_PlateHauled", "Goes up");
        EnableObject("gfx_PlateHauled");
        EnableObject("DOOR_BUTCHERSHOP_DISTILLERY");
        DoorOpen("DOOR_BUTCHERSHOP_DISTILLERY");
        // The room's graph listens for this event and ends the levers' use, so it is sent beyond
        // this graph.
        SendCustomEvent("PLATE_IS_UP", toAll: true);
    }
}

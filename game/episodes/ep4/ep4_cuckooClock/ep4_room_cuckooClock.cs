/*
 * Start opens the bird's door if the cuckoo has flown and runs ep4_music_control_1; when that
 * graph comes out, FollowHallClock sets the hands and reports the room started. The time arrives
 * in two number flags, and TO_SYNC tells whether it is new. The hands are moved by custom events
 * that this graph both sends and answers.
 */
namespace Lantern.Graphs;

/// <summary>The cuckoo clock shows the time that the lever in the hall sent last.</summary>
public sealed class ep4_room_cuckooClock : Ep4ClockGraph
{
    public ep4_room_cuckooClock()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, Debug);
        OnCustomEvent("DISABLE_ALL_HANDS", HideHands);
        OnCustomEvent("SYNC_HOURS", ShowHourHand);
        OnCustomEvent("SYNC_MINUTES", ShowMinuteHand);
        Nested<ep4_music_control_1>().Out += (_, _) => FollowHallClock();
    }

    async Chain Start()
    {
        ShowInventory(false);
        if (FlagBoolCheck("CUCKOO_LAUNCHED"))
            EnableObject("gfx_cuckooDoorOpen");
        Nested<ep4_music_control_1>().In();
    }

    void FollowHallClock()
    {
        if (FlagBoolCheck("TO_SYNC"))
        {
            // Showing a hand does not hide the previous one, so all have to go first, or two hours
            // could stand on the dial.
            SendCustomEvent("DISABLE_ALL_HANDS");
            SendCustomEvent("SYNC_HOURS");
            SendCustomEvent("SYNC_MINUTES");
            // Marks the time as taken over, so a later visit leaves the hands alone until the flag
            // is set again.
            FlagBoolSet("TO_SYNC", false);
        }
        RoomStartDone();
    }

    static async Chain HideHands()
    {
        foreach (var numeral in ClockHands.Numerals)
            DisableObjects(numeral + "_MINUTE_CUCKOO", numeral + "_HOUR_CUCKOO");
    }

    static async Chain ShowHourHand()
    {
        // For a number without a numeral NumeralOf gives null, and no hour hand is shown.
        if (ClockHands.NumeralOf(FlagNumberGet("THIS_HOUR_TO_SYNC")) is { } numeral)
            EnableObject(numeral + "_HOUR_CUCKOO");
    }

    static async Chain ShowMinuteHand()
    {
        if (ClockHands.NumeralOf(FlagNumberGet("THIS_MINUTE_TO_SYNC")) is { } numeral)
            EnableObject(numeral + "_MINUTE_CUCKOO");
    }

    async Chain Debug()
    {
        await GiveDebugStory();
        FlagNumberSet("THIS_HOUR_TO_SYNC", _HOURS);
        FlagNumberSet("THIS_MINUTE_TO_SYNC", _MINUTES);
    }
}

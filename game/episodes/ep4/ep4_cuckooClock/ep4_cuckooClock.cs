namespace Lantern.Rooms;

/// <summary>The cuckoo clock of the summer room: a dial behind glass, and a wire that runs down through the floor.</summary>
public sealed class ep4_cuckooClock : ClockCloseUp
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(960, 420, 1000);
        Hang(960, 500, Ep4Clocks.CuckooCase()).Hotspot("INT_CUCKOO_DIAL", new ep4_cuckooClock_clock_inspect_Component());

        // five to three
        Hand(960, 500, Ep4Clocks.Hand(100), "_HOUR_CUCKOO", shownAt: 3);
        Hand(960, 500, Ep4Clocks.Hand(160), "_MINUTE_CUCKOO", shownAt: 11);

        WayBack<ep4_summerRoom>();
        Runs(new ep4_room_cuckooClock_Component());
    }
}

/*
 * Builds the close-up around one axle: wall and shadows first, then weights, wire and case, and
 * the dial before the hands that turn on it. The hands carry names ending in _HOUR_CUCKOO and
 * _MINUTE_CUCKOO, by which ep4_room_cuckooClock later shows and hides them.
 */
namespace Lantern.Rooms;

/// <summary>The cuckoo clock, black and leafy in the light of a window, with a red wire that runs down from it to the hall.</summary>
public sealed class ep4_cuckooClock : ClockCloseUp
{
    /// <summary>
    /// Moving the axle takes case, dial, door and hands along, but the outlines of the spots and
    /// the height of the weights are absolute and have to be moved separately.
    /// </summary>
    const int AxleX = 860;
    const int AxleY = 575;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Rafters, .3f);
        Backlight(700, 400, 1500, .3f);
        Mass(.3f, "-9,-9 1929,-9 1929,1089 -9,1089", low: .26f, Cover.Stripes);
        Mass(.66f, "330,-9 1500,-9 1800,1089 300,1089", low: .9f, Cover.Stripes);
        Shadow("300,1089 330,-9 380,-9 370,1089", .3f);
        // The outline of the case itself, thrown 250 to the right and 70 down.
        Shadow(AxleX + 250, AxleY + 70, Ep4Clocks.CuckooCase(), 1.15f, 1.05f, lean: -.1f, depth: .5f);
        Shadow("1330,-9 1366,-9 1620,1089 1570,1089", .4f);
        Murk(AxleX, 520, 1250, .85f);

        Paste(AxleX - 110, 830, ClockWeight(60), .05f, .9f);
        Paste(AxleX + 110, 830, ClockWeight(120), .05f, .9f);
        Paste(AxleX + 270, AxleY + 130, new Cut().Accent.Line(7, "0,0 330,0 ~356,-10 366,-36 366,-400").Put(Wheel(10, 3), 330, -38), .06f);
        Paste(AxleX, AxleY, Ep4Clocks.CuckooCase(), .06f);
        Hang(AxleX, AxleY, Ep4Clocks.Dial(212).Put(Ep4Clocks.Glass(212))).Tone(.06f).Hotspot("INT_CUCKOO_DIAL", new ep4_cuckooClock_clock_inspect_Component());

        // Hidden until the room's graph finds CUCKOO_LAUNCHED at the start; the flag decides this
        // on each visit, so the object's own state need not be saved.
        Hang(AxleX, AxleY - 246, Ep4Clocks.OpenBirdDoor().Put(Ep4Clocks.Spring(), 0, 40), "gfx_cuckooDoorOpen").Tone(.06f).Hidden().NotSaved();
        Spot("770,210 950,210 950,340 770,340").UsedFrom(AxleX, 900).Hotspot("INT_CUCKOO_DOOR", new ep4_cuckooClock_door_inspect_Component());
        Spot("620,10 1100,10 980,150 740,150").Hotspot("INT_CUCKOO_ANTLERS");
        Spot("1130,670 1530,670 1530,834 1130,834").Hotspot("INT_CUCKOO_WIRE");

        // five to three
        Hand(AxleX, AxleY, Ep4Clocks.HourHand(124), "_HOUR_CUCKOO", shownAt: 3, minutes: "THIS_MINUTE_TO_SYNC");
        // Numeral 11 stands for 55 minutes, 11 * 5.
        Hand(AxleX, AxleY, Ep4Clocks.MinuteHand(192), "_MINUTE_CUCKOO", shownAt: 11);

        WayBack<ep4_summerRoom>();
        Runs(new ep4_room_cuckooClock_Component());
    }
}

namespace Lantern.Rooms;

/// <summary>The dial of the hall clock, with an arrow for each way and the lever whose wire runs upstairs.</summary>
public sealed class ep4_grandfatherClock : ClockCloseUp
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 420, 1000);
        Hang(960, 440, Ep4Clocks.Dial(330));

        // eight o'clock; the minute hand is missing until the graph shows it
        Hand(960, 440, Ep4Clocks.Hand(170), "_HOUR", shownAt: 8);
        Hand(960, 440, Ep4Clocks.Hand(270), "_MINUTE", shownAt: null);
        Hang(960, 440, new Cut().Flame.Oval(0, 0, 18), "circle_gfClock").Hidden();

        Arrow(470, new Cut().Put(Carvings.BentArrow(), size: 1.6f, flip: true), "LEFT");
        Arrow(1450, Carvings.BentArrow().Sized(1.6f), "RIGHT");

        Hang(1700, 520, Ep4Clocks.Lever(pulled: false), "gfx_clockLeverOn").NotSaved();
        Hang(1700, 520, Ep4Clocks.Lever(pulled: true), "gfx_clockLeverOff").Hidden().NotSaved();
        Spot("1640,330 1790,330 1790,700 1640,700").Hotspot("INT_CLOCK_LEVER", new ep4_grandfatherClock_clockLever_Component());

        WayBack<ep4_hall>();
        Runs(new ep4_room_grandfatherClock_Component());
    }

    /// <summary>Its dummy stands in for it while the other arrow is held.</summary>
    void Arrow(float x, Cut look, string side)
    {
        Button(x, 300, look, $"INT_CLOCK_{side}").With(new ClockArrow { SpinEvent = $"SPIN_{side}_CLOCK" });
        Hang(x, 300, look.Darker(.5f), $"INT_CLOCK_FAKE_{side}").Hidden();
    }
}

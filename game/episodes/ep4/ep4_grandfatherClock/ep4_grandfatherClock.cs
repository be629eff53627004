namespace Lantern.Rooms;

/// <summary>Inside the hall clock's hood: one great dial, wheels that strain and slip back, and Death kept waiting before a muffled bell.</summary>
public sealed class ep4_grandfatherClock : ClockCloseUp
{
    const int AxleX = 660;
    const int AxleY = 450;

    /// <summary>How long one thinks of the clock upstairs when nothing flies out of it.</summary>
    const float ShownSeconds = 2.4f;

    protected override void Build()
    {
        (Mood, Glare) = (Ep4IndoorMoods.Brass, .35f);
        Backlight(1400, 400, 1500);
        foreach (
            var (x, y, teeth, tone) in new[]
            {
                (1180, 180, 84, .76f),
                (1660, 520, 88, .76f),
                (260, 240, 60, .3f),
                (330, 850, 70, .32f),
                (1020, 900, 64, .5f),
                (1640, 940, 56, .54f),
            }
        )
            Paste(x, y, Wheel(teeth, 4 + teeth % 3).Muted(), tone);
        Frame(.05f, 1080, "130,1020 130,250 ~200,200 ~260,90 ~420,40 1500,40 ~1660,90 ~1720,200 1800,250 1800,1020", gilt: true);
        Paste(1230, 470, new Cut().Box(-110, -14, 200, 14).Box(-9, -560, 18, 550).Put(Palmette(26, 7), 0, -96), .08f);

        // the wire that goes upstairs
        Paste(
            1620,
            520,
            new Cut().Accent.Line(7, "0,0 0,530").Body.Box(-7, -510, 14, 420).Repeat(2, (eyes, i) => eyes.Box(-14, 230 + i * 150, 200, 12, 6)),
            .06f
        );

        // what turns is written after all papers
        var great = Hang(1230, 760, Wheel(54, 6)).Tone(.08f);
        var small = Hang(1466, 884, Wheel(24, 3)).Tone(.08f);
        Hang(1210, 470, BellJack()).Tone(.04f).Hotspot("INT_BELL_JACK");
        Hang(1450, 40, Ep4Clocks.MuffledBell()).Tone(.06f).Hotspot("INT_MUFFLED_BELL");
        Always(2, great.Cue.Turns(Strains(3)), small.Cue.Turns(Strains(-7)));

        // eight o'clock; the minute hand is missing until the graph shows it
        Hang(AxleX, AxleY, Ep4Clocks.HallDial(330), "gfx_hallDial").Tone(.05f).NotSaved();
        Hand(AxleX, AxleY, Ep4Clocks.HourHand(196), "_HOUR", shownAt: 8, minutes: "THIS_MINUTE");
        Hand(AxleX, AxleY, Ep4Clocks.MinuteHand(300), "_MINUTE", shownAt: null);
        Hang(AxleX, AxleY, new Cut().Flame.Oval(0, 0, 15).Deep.Line(3, "-9,-5 9,5"), "circle_gfClock").Hidden();

        var rim = Enumerable.Range(0, 24).Select(i => $"{AxleX + 330 * float.SinPi(i / 12f):0},{AxleY + 330 * float.CosPi(i / 12f):0}");
        Button(AxleX, AxleY, new Cut().Oval(0, 0, 1), "INT_CLOCK_DIAL").Within(string.Join(' ', rim)).With(new ClockDial());
        Arrow(AxleX - 360, "LEFT");
        Arrow(AxleX + 360, "RIGHT");

        var lever = Hang(1620, 560, Ep4Clocks.Lever(pulled: false), "gfx_clockLeverOn").Tone(.06f).NotSaved();
        Hang(1620, 560, Ep4Clocks.Lever(pulled: true), "gfx_clockLeverOff").Tone(.06f).Hidden().NotSaved();
        Spot("1570,390 1750,390 1750,730 1570,730").Hotspot("INT_CLOCK_LEVER", new ep4_grandfatherClock_clockLever_Component()).Highlights(lever);

        WayBack<ep4_hall>();
        PictureGroup("gfx_clockHood", ShutHood).OverAll().Hidden().NotSaved();
        Upstairs();
        Runs(new ep4_room_grandfatherClock_Component());
    }

    /// <summary>Until the clock can be set, he sees no more of it than its dial, through the round glass of the hood.</summary>
    void ShutHood()
    {
        var (straight, slant) = (404, 286);
        Frame(
            .05f,
            1120,
            $"~{AxleX},{AxleY - straight} ~{AxleX + slant},{AxleY - slant} ~{AxleX + straight},{AxleY} ~{AxleX + slant},{AxleY + slant} "
                + $"~{AxleX},{AxleY + straight} ~{AxleX - slant},{AxleY + slant} ~{AxleX - straight},{AxleY} ~{AxleX - slant},{AxleY - slant}",
            gilt: true
        );
        Paste(1480, 440, new Cut().Put(Palmette(120, 9)).Put(Palmette(120, 9), turn: 180), .3f);
    }

    /// <summary>What the lever does to the cuckoo clock, as one pictures it from down here.</summary>
    void Upstairs()
    {
        const int x = 1400;
        const int y = 440;
        const int clockX = x - 80;
        const float size = .52f;
        const float clockY = y - 50;
        const float doorY = clockY - 246 * size;
        var wall = Over(x, y, Ep4Clocks.WallUpstairs(350));
        var clock = Over(clockX, clockY, Ep4Clocks.CuckooCase().Put(Ep4Clocks.HourHand(124), turn: -90).Put(Ep4Clocks.MinuteHand(192)).Sized(size));
        var door = Over(clockX, doorY, Ep4Clocks.OpenBirdDoor().Sized(size));
        var bird = Over(clockX, doorY, Items.WoodenBird().Sized(1.5f));
        var still = Over(clockX, clockY, Ep4Clocks.CuckooCase().Sized(size));
        var hour = Over(clockX, clockY, Ep4Clocks.HourHand(124).Sized(size));
        var minute = Over(clockX, clockY, Ep4Clocks.MinuteHand(192).Sized(size));
        Point(x, y, "gfx_upstairs")
            .State(
                "BirdFlies",
                3.4f,
                [
                    wall.Cue.Seen(0, fade: .3f),
                    clock.Cue.Seen(0, fade: .3f),
                    door.Cue.Seen(.2f, fade: .05f),
                    bird
                        .Cue.Seen(.25f, fade: .05f)
                        .Goes(
                            (.25f, clockX, doorY),
                            (.5f, clockX + 44, doorY + 10),
                            (.85f, clockX + 16, doorY + 4),
                            (1.15f, clockX + 44, doorY + 10),
                            (1.5f, clockX + 16, doorY + 4),
                            (1.8f, clockX + 44, doorY + 10),
                            (2.1f, clockX + 170, doorY - 50),
                            (2.4f, clockX + 190, y + 240),
                            (2.6f, clockX + 176, y + 206),
                            (2.8f, clockX + 166, y + 240)
                        )
                        .Grows(time => .5f + .5f * Easing.Between(time, .25f, .5f))
                        .Turns(time => -100 * Easing.Between(time, 2, 2.45f)),
                ]
            )
            .State("TakesAnHour", ShownSeconds, [Shown(wall), Shown(still), Shown(hour).Turns(Sweeps("THIS_HOUR")), Shown(minute).Turns(Sweeps("THIS_MINUTE"))])
            .State("NobodyComes", 1.6f, [wall.Cue.Seen(0, fade: .3f), clock.Cue.Seen(0, fade: .3f), door.Cue.Seen(.4f, fade: .05f)]);

        ObjectBuilder Over(float at, float height, Cut cut) => Hang(at, height, cut).OverAll();

        static Cue Shown(ObjectBuilder part) => part.Cue.Seen(0, ShownSeconds, .3f);

        // from twelve to where the hands of the hall clock stand
        static Func<float, float> Sweeps(string flag) => time => -30 * (float)GameManager.Instance.Flags.GetFlagNumber(flag) * Easing.Between(time, .4f, 1.2f);
    }

    /// <summary>A wheel creeps on by so many degrees, and is jerked back.</summary>
    static Func<float, float> Strains(float degrees) => time => degrees * (time / 2 - Easing.Between(time, 1.85f, 2));

    /// <summary>Its half of the dial does the same, for whoever pushes at the hands. Its dummy stands in for it while the other arrow is held.</summary>
    void Arrow(float x, string side)
    {
        var look = new Cut().Put(Ep4Clocks.Winder(), flip: x < AxleX);
        var corners = new[] { (230, 700), (300, 645), (440, 640), (440, 850), (230, 850) };
        var outline = string.Join(' ', corners.Select(point => $"{AxleX + Math.Sign(x - AxleX) * point.Item1},{point.Item2}"));
        Button(x, 745, look, $"INT_CLOCK_{side}").Within(outline).With(new ClockArrow { SpinEvent = $"SPIN_{side}_CLOCK" });
        Hang(x, 745, look.Muted(), $"INT_CLOCK_FAKE_{side}").Hidden();
    }
}

namespace Lantern.Rooms;

/// <summary>Forty years of Sundays spread in rings from a chalk eye, between two hills of burnt-down candles. The undertaker waits out of sight.</summary>
public sealed partial class ep2_secretRoom : Ep2OathRoom
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Apse();
        Gleam(1060, 690, 1700, 620, .9f);
        Inset(980, 330, 0, Dome, () => Paste(EyeX, EyeY, Ep2Cellar.Tally(), .8f));
        Murk(1060, 520, 1250, .7f);
        Gleam(330, 520, 760, 760, .8f, warm: true);
        Gleam(1700, 560, 620, 620, .7f, warm: true);
        Oil();
        var fire = Firelight();
        Paste(150, 712, Ep2Cellar.Stubs(rows: 7), .04f);
        Paste(1830, 712, Ep2Cellar.Stubs(rows: 5), .04f).Flip();
        var eye = Paste(EyeX, EyeY, Ep2Cellar.ChalkEye(), 0);
        eye.Prop!.Movable = true;
        var iris = Paste(EyeX, EyeY, Ep2Cellar.Iris(), 0);
        var withLantern = Ep2Cast.monsignorold with { Figure = People.Verare with { Held = Held.Lamp }, IsExtra = true };
        var monsignor = Person(2080, 740, withLantern, Facing.Left).Does(Burning()).Speaks();
        monsignor.Raises("Monsignorold-burning-1", LanternFalls, "LANTERN_FALLS");
        Blaze(fire, iris, monsignor);

        // he comes from the right, and needs a good three seconds: by then Varaza has risen and turned
        var spade = new Held(Ep2Cellar.Spade) { Swings = true };
        Person(
                2140,
                816,
                Regulars.Zuduzev.As("undertaker", "Undertaker") with
                {
                    Figure = People.Zuduzev with { Held = spade },
                    IsExtra = true,
                    Paces = 14,
                },
                Facing.Left
            )
            .Does(new Move("Threating", .6f, Pose.Idle, Pose.Idle with { Lean = -8, NearHand = new(20, 100), FarHand = new(30, 80) }));

        BlackSheet("blackscreen", clear: true);
        FromWithin();
        Spawn<ep2_secretRoomRmb>(150, 780);
        Runs(
            new ep2_room_secretRoom_Component
            {
                Spawpoints = Spawns,
                wp_durududu1 = Point(380, 770),
                wp_durududu2 = Point(620, 750),
                wp_durududu3 = Point(720, 770),
                wp_verare1 = Point(1400, 760),
                wp_verare2 = Point(PyreX, PyreY),
                wp_verare3 = Point(1560, 740),
                lp_eye = eye,
                wp_durududu5 = Point(860, 790),
                wp_durududu4 = Point(1000, 800),
                wp_zuduzev1 = Point(1330, 816),
                Text_burning = ScreenText("Text_burning", 960, 540, size: 84),
            }
        );
    }

    void Oil()
    {
        const string Pool = "900,752 ~1000,722 ~1200,716 ~1400,728 ~1470,752 ~1330,778 ~1120,786 ~960,776";
        Mass(.14f, Pool, low: .06f);
        Paste(1170, 752, Ep2Cellar.ChalkEye().Put(Ep2Cellar.Iris()).Warped(SkiaSharp.SKMatrix.CreateScale(.5f, -.12f)).Silhouette(), .6f);
        At(900, 712, Ep2Cellar.OilCan()).Flat();
    }

    /// <summary>He lets go of the lantern when it is heard to fall; from then on the flames hide him, and his shadow prays.</summary>
    static Move[] Burning()
    {
        var holdingOut = Pose.Idle with { Nod = -14, NearHand = new(110, -20) };
        var letGo = holdingOut with { Holds = Held.None };
        var praying = Pose.Praying with { Holds = Held.None };
        return
        [
            new("Monsignorold-burning-1", 3, Pose.Idle, holdingOut, letGo, letGo, praying),
            new("Monsignorold-burning-2", .4f, praying),
            new("Monsignorold-burning-3", .5f, praying with { Lean = 40, Nod = 30 }),
        ];
    }
}

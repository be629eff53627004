namespace Lantern.Rooms;

/// <summary>The room of the oath tonight: the old monsignor with a lantern, oil on the floor, and the undertaker out of sight.</summary>
public sealed class ep2_secretRoom : Ep2OathRoom
{
    protected override void Build()
    {
        var eye = Furnish();
        var withLantern = Ep2Cast.monsignorold with { Figure = People.Verare with { Held = Held.Lamp }, IsExtra = true };
        Person(2080, 680, withLantern, Facing.Left).Does(Burning()).Speaks();

        // he comes from the right, and needs a good three seconds: by then Varaza has risen and turned
        var spade = new Held(() => new Cut().Line(7, "-30,0 150,0").Box(140, -24, 70, 48, 8)) { Swings = true };
        Person(
                2100,
                790,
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
        Spawn<ep2_secretRoomRmb>(150, 780);
        Runs(
            new ep2_room_secretRoom_Component
            {
                Spawpoints = Spawns,
                wp_durududu1 = Point(380, 770),
                wp_durududu2 = Point(620, 730),
                wp_durududu3 = Point(720, 770),
                wp_verare1 = Point(1400, 740),
                wp_verare2 = Point(1120, 700),
                wp_verare3 = Point(1520, 680),
                lp_eye = eye,
                wp_durududu5 = Point(850, 780),
                wp_durududu4 = Point(980, 770),
                wp_zuduzev1 = Point(1240, 790),
                Text_burning = ScreenText("Text_burning", 960, 540, size: 84),
            }
        );
    }

    /// <summary>He lets go of the lantern 1.1 seconds in, when it is heard to fall; then he prays in the flames, lower each time.</summary>
    static Move[] Burning()
    {
        var holdingOut = Pose.Idle with { Nod = -14, NearHand = new(110, -20) };
        var letGo = holdingOut with { Holds = Held.None };
        var bowed = Pose.Praying with { Lean = 50, Nod = 30 };
        return
        [
            new("Monsignorold-burning-1", 3, Pose.Idle, holdingOut, letGo, InFlames(letGo, 0, 1.4f), InFlames(Pose.Idle, 1, 2)),
            new("Monsignorold-burning-2", .4f, InFlames(Pose.Praying, 0, 2.6f), InFlames(Pose.Praying, 1, 2.6f)) { Loops = true },
            new("Monsignorold-burning-3", .5f, InFlames(bowed, 2, 1.8f), InFlames(bowed, 3, 1.8f)) { Loops = true },
        ];

        static Pose InFlames(Pose pose, int seed, float size) =>
            pose with
            {
                Holds = new(() => new Cut().Put(Blaze(seed), -30, pose.Sink + pose.Lean - pose.NearHand.Y - 340, size)),
            };
    }
}

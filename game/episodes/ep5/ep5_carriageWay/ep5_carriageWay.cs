namespace Lantern.Rooms;

/// <summary>Daybreak: the cab comes from the doctor's door and over a long bridge that stands on its own reflection.</summary>
public sealed class ep5_carriageWay : RoomScene
{
    const float Door = 330;
    const float Pace = 40;

    /// <summary>Further from the door he does not come while the doctor thinks, however long that is.</summary>
    const float Farthest = 1000;

    protected override void Build()
    {
        Mood = Ep5HillMoods.Daybreak;
        Depth(back: 480, far: .6f, near: .7f, tone: .02f);
        Heavens(1000, 560, .42f, .98f, stars: 40);
        Gleam(900, 420, 1300, 700, .7f);
        Paste(860, 380, new Cut().Tone(1).Oval(0, 0, 190), 1);
        Clouds(170, .6f, 4, 7);
        Hill(.7f, "800,700 ~1100,560 ~1400,400 ~1680,310 1920,340");
        Paste(1680, 322, Ep5Hill.Asylum(), .56f, .2f);
        Paste(1300, 690, Hamlet(60, 3).Muted(), .6f, .9f);
        Paste(0, 690, Bridge(), .1f);
        for (var x = 1160; x < 1920; x += 340)
            Paste(x, 484, Ep5Hill.GasGlobe(), .08f, .4f);
        Paste(380, 690, Tenement(3, 4, 1), .03f, .62f);
        foreach (var x in new[] { 1230, 1275, 1390, 1600, 1640 })
            Paste(x, 448, Crow(), .05f, .7f).Flip();
        Water(690);
        var cab = At(Door, 484, Cab());
        cab.Prop!.HasShadow = false;
        var drives = Drives(cab);
        // the cab's own two lights are seen first
        var lamps = OverTheDark("", new Cut().Flame.Box(0, 0, 36, 34, 3).Oval(93, 31, 5.4f));
        AtFirst(
            5,
            lamps
                .Cue.Fades(time => (.8f + .2f * MathF.Sin(time * 9)) * (Easing.Between(time, .2f, 1) - Easing.Between(time, 3.6f, 5)))
                .Goes(time => new(AtWalk(time) - 106, 354))
        );
        Runs(new ep5_room_carriageWay_Component { CarriageCutScene = drives });
    }

    static float AtWalk(float time) => Door + Farthest * (1 - MathF.Exp(-time * Pace / Farthest));

    /// <summary>At a walk while he thinks, and from wherever that has brought him at a trot.</summary>
    static ObjectBuilder Drives(ObjectBuilder cab)
    {
        const float StepLength = 6;
        Cut[] steps = [.. Enumerable.Range(0, 8).Select(step => Cab(step / 8f))];
        var x = Door;
        return cab.State("Walks", 600, [cab.Cue.Goes(time => new(x = AtWalk(time), 484)).Looks(time => Cue.InTurn(steps, (AtWalk(time) - Door) / StepLength))])
            .State("LaunchCTS", 9, [cab.Cue.Goes(time => new(x + time * Pace + time * time * 12, 484)).Cycles(13, steps)]);
    }

    static Cut Bridge()
    {
        var arches = Enumerable
            .Range(0, 6)
            .SelectMany(arch =>
                Enumerable.Range(0, 17).Select(i => $"{170 + arch * 340 - 140 * MathF.Cos(i * MathF.PI / 16):0.#},{165 * MathF.Sin(i * MathF.PI / 16):0.#}")
            );
        return new Cut()
            .Shape($"0,208 0,0 {string.Join(' ', arches)} 2040,0 2040,208")
            .Box(0, 238, 2040, 4)
            .Repeat(100, (cut, i) => cut.Box(i * 20, 206, 3, 34))
            .Lift.Box(0, 186, 2040, 6);
    }
}

namespace Lantern.Rooms;

/// <summary>The doctor wakes three times in this episode: he lies there for a moment, sits up, puts his feet down, and in the end stands beside the bed.</summary>
static class Waking
{
    const float FootOfBed = 62;

    /// <param name="height">Of the mattress.</param>
    public static Cut Asleep(float height) => People.Zizuvuraz.Draw(Pose.Lying).Raised(height);

    public static Cut OnEdge => People.Zizuvuraz.Draw(Pose.Seated);

    public static ObjectBuilder Wakes(this ObjectBuilder sleeper, string state, float height)
    {
        Cut asleep = Asleep(height),
            up = SitsUp(1),
            edge = OnEdge;
        return sleeper.State(state, 3, [.. Still(asleep, 7), SitsUp(.3f), SitsUp(.6f), SitsUp(.85f), .. Still(up, 7), TurnsOut(.35f), TurnsOut(.7f), edge]);

        Cut SitsUp(float part) => People.Zizuvuraz.Draw(Pose.Mix(Pose.Lying, Pose.SittingOnFloor, part)).Raised(height);
        Cut TurnsOut(float part) => People.Zizuvuraz.Draw(Pose.Mix(Pose.SittingOnFloor, Pose.Seated, part)).Raised(height * (1 - part));
        static IEnumerable<Cut> Still(Cut look, int frames) => Enumerable.Repeat(look, frames);
    }

    /// <summary>His feet stay where they are; so far to the right he stands then.</summary>
    public static ObjectBuilder GetsUp(this ObjectBuilder sleeper)
    {
        var rising = Pose.Seated with { Sink = 44, Lean = 26, NearFoot = new(24, 0), FarFoot = new(44, 0), Ahead = 36 };
        var standing = Pose.Idle with { Ahead = FootOfBed };
        return sleeper.State(
            "GetsUp",
            .9f,
            [
                .. new[] { Pose.Seated, Pose.Mix(Pose.Seated, rising, .5f), rising, Pose.Mix(rising, standing, .5f), standing }.Select(pose =>
                    People.Zizuvuraz.Draw(pose)
                ),
            ]
        );
    }
}

namespace Lantern.Rooms;

/// <summary>What the villagers do while nobody talks to them.</summary>
static class Ep7Habits
{
    static readonly Pose marking = Pose.Seated with { Lean = 10, Nod = 18, NearHand = new(78, -74) };
    static readonly Pose markingOn = marking with { NearHand = new(94, -68) };
    static readonly Pose atSeam = Pose.Reach with { Lean = 9, NearHand = new(112, -66), FarHand = new(96, -60) };
    static readonly Pose atPane = Pose.Seated with { Lean = 12, Nod = -10, FarHand = new(46, 26) };
    static readonly Pose beating = Pose.Idle with { Nod = -4, NearHand = new(66, -34) };

    /// <summary>A mark each round, in red.</summary>
    public static readonly Move Marks = new(
        "Idle",
        14,
        [.. Enumerable.Repeat(Pose.Seated, 12), .. Enumerable.Repeat<Pose[]>([marking, markingOn], 4).SelectMany(stroke => stroke)]
    )
    {
        Loops = true,
    };

    public static readonly Move Sews = Move.Habit(6, Pose.Reach, atSeam, atSeam with { NearHand = new(84, -26) }, atSeam);

    public static readonly Move LooksOut = Move.Habit(9, Pose.Seated, atPane, atPane, atPane with { Lean = 16 });

    public static readonly Move BeatsTime = Move.Habit(
        7,
        Pose.Idle,
        beating,
        beating with
        {
            NearHand = new(80, -2),
        },
        beating,
        beating with
        {
            NearHand = new(80, -2),
        }
    );

    public static readonly Move FeelsTheWater = Move.Habit(8, Pose.Idle, Pose.Idle with { Lean = 5, Nod = 12 }, Pose.Idle with { Lean = -3, Nod = -6 });
}

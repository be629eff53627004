/*
 * Defines the villagers' habits and the keeper's gestures as static Move values, each a run of
 * poses. The poses are varied from a base such as Pose.Seated, so a change to the base reaches
 * them too. Static initialisers run from top to bottom, so a pose or an array has to stand above
 * the move that uses it. Pedalling is a method and can stand anywhere.
 */
namespace Lantern.Rooms;

/// <summary>What the villagers do while nobody talks to them, and how the keeper answers.</summary>
static class Ep7Habits
{
    static readonly Pose marking = Pose.Seated with { Lean = 10, Nod = 18, NearHand = new(78, -74) };
    /// <summary>
    /// Only the near hand differs, by 16 and 6. Marks rests for 12 poses and then alternates the
    /// two four times, 20 poses in all.
    /// </summary>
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

    /// <summary>
    /// The near hand rises by 40, from -66 to -26, and comes back to the seam for the next stitch.
    /// </summary>
    public static readonly Move Sews = Move.Habit(6, Pose.Reach, atSeam, atSeam with { NearHand = new(84, -26) }, atSeam);

    public static readonly Move LooksOut = Move.Habit(9, Pose.Seated, atPane, atPane, atPane with { Lean = 16 });

    static readonly Pose pointing = Pose.Seated with { Nod = -14, NearHand = new(66, 84), FarHand = new(84, 74) };

    public static readonly Move PointsUp = new(
        "PointsUp",
        4,
        Pose.Seated,
        Pose.Seated with
        {
            Nod = 16,
        },
        Pose.Seated,
        pointing,
        pointing,
        pointing,
        Pose.Seated
    )
    {
        Then = "Idle",
    };

    static readonly Pose overShoulder = Pose.Seated with { Lean = -6, NearHand = new(-100, -26) };

    public static readonly Move PointsAway = new("PointsAway", 3, Pose.Seated, overShoulder, overShoulder, overShoulder, Pose.Seated) { Then = "Idle" };

    /// <summary>
    /// TastesAndPedals holds this for 12 poses, then shakes the head: step / 2 % 2 runs 0, 0, 1, 1,
    /// so Back changes between 0 and .3 every two poses.
    /// </summary>
    static readonly Pose tasting = Pose.Seated with { Lean = 18, Nod = 12, NearHand = new(86, -10) };
    /// <summary>
    /// Eight steps make one turn, so 40 steps give five turns; Pedals and TastesAndPedals share the
    /// array.
    /// </summary>
    static readonly Pose[] pedalling = [.. Enumerable.Range(0, 40).Select(step => Pedalling(step / 8f))];

    /// <summary>With his hands.</summary>
    public static readonly Move Pedals = new("Pedals", 4, [Pose.Seated, .. pedalling, Pose.Seated]) { Then = "Idle" };

    /// <summary>The battery is flat: he shakes his head, and shows what would help.</summary>
    public static readonly Move TastesAndPedals = new(
        "TastesAndPedals",
        6,
        [
            Pose.Seated,
            .. Enumerable.Repeat(tasting, 12),
            .. Enumerable.Range(0, 12).Select(step => Pose.Seated with { Back = .3f * (step / 2 % 2) }),
            .. pedalling,
            Pose.Seated,
        ]
    )
    {
        Then = "Idle",
    };

    static Pose Pedalling(float turn)
    {
        // The hands are opposite ends of a circle of radius 26 round (84, -58): at turn 0 they are
        // at (110, -58) and (58, -58), at turn .25 at (84, -84) and (84, -32).
        var (x, y) = (26 * float.CosPi(2 * turn), 26 * float.SinPi(2 * turn));
        return Pose.Seated with { Lean = 6, NearHand = new(84 + x, -58 - y), FarHand = new(84 - x, -58 + y) };
    }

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

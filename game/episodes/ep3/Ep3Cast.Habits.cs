namespace Lantern.Rooms;

// What people do with their hands while nobody wants anything of them.
public static partial class Ep3Cast
{
    static readonly Pose readingOn = Pose.Idle with { Nod = 14, NearHand = new(62, -60) };
    static readonly Pose holdingUp = Pose.Talk with { Nod = -10, NearHand = new(70, 50) };
    static readonly Pose stirring = Pose.Idle with { Lean = 14, Nod = 12, NearHand = new(84, -84) };
    static readonly Pose shuffling = Pose.Seated with { Nod = 16, NearHand = new(68, -64), FarHand = new(58, -68) };

    public static readonly Move CriesWares = Move.Habit(5, Pose.Idle, Pose.Talk, holdingUp, holdingUp with { NearHand = new(84, 44) }, Pose.Talk);

    public static readonly Move StirsTub = Move.Habit(
        4.5f,
        stirring,
        stirring with
        {
            NearHand = new(100, -78),
        },
        stirring with
        {
            NearHand = new(92, -64),
        },
        stirring with
        {
            NearHand = new(74, -70),
        }
    );

    /// <summary>He reads on, and looks up to see whether they have gone.</summary>
    public static readonly Move ReadsOn = Move.Habit(
        8,
        readingOn,
        readingOn with
        {
            FarHand = new(80, -52),
        },
        readingOn with
        {
            Nod = -6,
        },
        readingOn with
        {
            Nod = -6,
        }
    );

    /// <summary>He is out.</summary>
    public static readonly Move HidesUnderHat = Move.Habit(
        9,
        Pose.Seated,
        Pose.Seated with
        {
            NearHand = new(34, 72),
        },
        Pose.Seated with
        {
            Nod = 14,
            NearHand = new(36, 60),
        }
    );

    public static readonly Move ShufflesCards = Move.Habit(
        6,
        Pose.Seated,
        shuffling,
        shuffling with
        {
            NearHand = new(78, -48),
        },
        shuffling,
        shuffling with
        {
            NearHand = new(78, -48),
        },
        shuffling
    );
}

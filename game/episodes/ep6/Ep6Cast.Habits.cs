/*
 * Holds idle gestures, each a static Move made by Move.Habit from a number and a run of poses. A
 * pose is usually a base pose changed by "with", so whatever a step does not name stays as it was
 * in the base. Three bases are private fields that several steps share, and they stand above the
 * moves because static fields are set in the order of the text within a file. Moved below, a base
 * would be read before it is set.
 */
namespace Lantern.Rooms;

// What people do with their hands while nobody wants anything of them.
public static partial class Ep6Cast
{
    static readonly Pose atCounter = Pose.Idle with { Lean = 6, Nod = 10, NearHand = new(70, -98), FarHand = new(56, -104) };
    static readonly Pose inHisBook = Pose.Idle with { Nod = 16, NearHand = new(56, -62), FarHand = new(66, -66) };
    /// <summary>
    /// The book is set here, so it stays in hand through each step of TurnsPage.
    /// </summary>
    static readonly Pose readingAloud = Pose.Seated with { Nod = 12, NearHand = new(70, -54), Holds = Held.Book };

    /// <summary>
    /// The near hand goes from 70,-98 to 106,-92 and back, then out again, while the far hand, lean
    /// and nod keep still.
    /// </summary>
    public static readonly Move WipesCounter = Move.Habit(
        5,
        atCounter,
        atCounter with
        {
            NearHand = new(106, -92),
        },
        atCounter,
        atCounter with
        {
            NearHand = new(106, -92),
        }
    );

    /// <summary>He is on watch, and has been for thirty years.</summary>
    public static readonly Move NodsOff = Move.Habit(
        8,
        Pose.Seated,
        Pose.Seated with
        {
            Nod = 12,
        },
        Pose.Seated with
        {
            Lean = 4,
            Nod = 26,
        },
        Pose.Seated with
        {
            Nod = -8,
        }
    );

    /// <summary>
    /// The lean swings from -3 to 4, and the near hand is moved only in the second pose.
    /// </summary>
    public static readonly Move RollsLikeShip = Move.Habit(3, Pose.Idle with { Lean = -3 }, Pose.Idle with { Lean = 4, NearHand = new(-4, -136) });

    /// <summary>
    /// The hand stays at 44,34 through the last two poses, so between them only the lean grows,
    /// from 6 to 8.
    /// </summary>
    public static readonly Move ShadesEyes = Move.Habit(
        8,
        Pose.Idle,
        Pose.Idle with
        {
            Lean = 6,
            NearHand = new(44, 34),
        },
        Pose.Idle with
        {
            Lean = 8,
            NearHand = new(44, 34),
        }
    );

    /// <summary>
    /// The near hand never leaves 56,-62. The far hand runs from 66,-66 to 78,-54 and then to
    /// 62,-70, where the nod drops from 16 to 2.
    /// </summary>
    public static readonly Move AddsUp = Move.Habit(
        7,
        inHisBook,
        inHisBook with
        {
            FarHand = new(78, -54),
        },
        inHisBook with
        {
            Nod = 2,
            FarHand = new(62, -70),
        }
    );

    public static readonly Move FeelsLine = Move.Habit(
        6,
        Pose.Reach,
        Pose.Reach with
        {
            Lean = 9,
            NearHand = new(110, -58),
        },
        Pose.Reach with
        {
            Lean = 2,
            NearHand = new(112, -34),
        }
    );

    /// <summary>
    /// The hands change sides: the near one goes from x 34 to 44 while the far one goes from 40 to
    /// 32.
    /// </summary>
    public static readonly Move WringsHands = Move.Habit(
        5,
        Pose.Idle with
        {
            NearHand = new(34, -92),
            FarHand = new(40, -88),
        },
        Pose.Idle with
        {
            Nod = 8,
            NearHand = new(44, -84),
            FarHand = new(32, -94),
        }
    );

    /// <summary>
    /// The last step starts again from readingAloud, not from the step before it, so the nod
    /// returns from 8 to 12.
    /// </summary>
    public static readonly Move TurnsPage = Move.Habit(
        8,
        readingAloud,
        readingAloud with
        {
            Nod = 8,
            FarHand = new(92, -44),
        },
        readingAloud with
        {
            FarHand = new(64, -56),
        }
    );

    /// <summary>Is never spawned: he lends his digging to the doctor, who kneels already.</summary>
    public static readonly CharacterTemplate diggingDoctor = Regulars.Zizuvuraz.As("diggingDoctor", "diggingDoctor").Knowing(DoctorMoves.Digs);
}

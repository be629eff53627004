/*
 * Builds the second group of people, together with the moves that only they make. The poses come
 * first because static fields are filled in text order and the templates below read them while
 * they are being built. Beast gives the animals one shared set of moves, and OfTheCity passes the
 * group on to All.
 */
namespace Lantern.Rooms;

// The people of the den, of the dream and of the morning after.
public static partial class Ep5Cast
{
    static readonly Pose lookingAtHer = Pose.Idle with { Nod = 6, NearHand = new(70, 10), Holds = new(() => Ep5Keepsakes.Pendant().Sized(.4f)) };
    /// <summary>
    /// Starts from Pose.Idle and not from lookingAtHer, so the pendant is not carried over: it
    /// leaves his hand whenever he reaches for his neck and is back when he looks at it again.
    /// </summary>
    static readonly Pose atNeck = Pose.Idle with { Nod = 10, NearHand = new(22, 14), FarHand = new(30, 18) };
    static readonly Pose atHeart = Pose.Idle with { Nod = 12, NearHand = new(24, -30) };
    static readonly Pose withEye = Pose.Reach with { Holds = Ep5Moves.EyeInFist };
    /// <summary>
    /// Holds the same thing as withEye, so that it stays in his fist when FitsEye goes from the one
    /// pose to the other.
    /// </summary>
    static readonly Pose fitting = Pose.Idle with { Nod = 8, NearHand = new(40, 34), Holds = Ep5Moves.EyeInFist };

    /// <summary>
    /// The template's name has a hyphen, which a C# identifier cannot have. Use the string, not the
    /// field's name, wherever he is looked up by name.
    /// </summary>
    public static readonly CharacterTemplate NPC_DEAF_MUTE = new("NPC_DEAF-MUTE", "DeafMute", Ep5CityPeople.DeafMute)
    {
        IsExtra = true,
        Moves =
        [
            new("Talk", .6f, Pose.Idle, Pose.Reading with { Holds = Ep5CityPeople.Slate }) { Facing = Facing.Left },
            new("Board", .5f, Pose.Reach with { Holds = Ep5CityPeople.Slate }) { Facing = Facing.Left },
            new("NoBoard", .5f, Pose.Reach, Pose.Idle) { Facing = Facing.Left },
            new("Photo", .6f, Pose.Idle, Pose.Reading with { Holds = new(() => Ep5Keepsakes.Photograph().Sized(.11f)) }) { Facing = Facing.Left },
            new("Takes", 1.3f, Pose.Idle, Pose.Idle, Pose.Reach, Pose.Reach, Pose.Idle) { Facing = Facing.Left },
            // the clasp takes him three tries
            new(
                "PutsPendantOn",
                4.6f,
                lookingAtHer,
                lookingAtHer,
                atNeck,
                atNeck with
                {
                    Nod = 20,
                },
                lookingAtHer with
                {
                    Nod = 14,
                },
                atNeck,
                atNeck with
                {
                    Nod = 24,
                },
                lookingAtHer with
                {
                    Nod = 14,
                },
                atNeck,
                atNeck with
                {
                    Nod = 20,
                },
                atHeart,
                atHeart
            )
            {
                Facing = Facing.Left,
            },
            new("Open", .8f, Pose.Idle, Pose.Reach, Pose.Idle) { Then = "Idle" },
        ],
    };

    public static readonly CharacterTemplate NPC_SINISTERMAN = new("NPC_SINISTERMAN", "SinisterMan", Ep5CityPeople.SinisterMan)
    {
        IsExtra = true,
        Paces = 10,
        Moves =
        [
            new("Hand-left", .8f, Pose.Idle, Pose.Reach) { Facing = Facing.Left },
            new("Insists", 1, Pose.Reach, Pose.Reach with { Lean = 16, Ahead = 24, Nod = 10 }, Pose.Reach) { Facing = Facing.Left },
            new("FitsEye", 1.9f, withEye, withEye, withEye, fitting, fitting with { Nod = -18 }, fitting) { Facing = Facing.Left },
            .. Ep5Moves.OneEyes,
        ],
    };

    public static readonly CharacterTemplate Vulture = Beast("Vulture", Ep5Beasts.Vulture);
    public static readonly CharacterTemplate Snake = Beast("Snake", Ep5Beasts.Snake);
    public static readonly CharacterTemplate Wolf = Beast("Wolf", Ep5Beasts.Wolf);
    /// <summary>
    /// The copy differs from the regular only in IsExtra; the regular's own template stays as it
    /// was.
    /// </summary>
    public static readonly CharacterTemplate rizadavu = Regulars.Rizadavu with { IsExtra = true };
    static CharacterTemplate[] OfTheCity => [NPC_SINISTERMAN, NPC_DEAF_MUTE, Vulture, Snake, Wolf, rizadavu];

    /// <summary>
    /// Both speeches run rest, declaim, nod, rest. Declaims sets Nod to -12 and the next pose
    /// overrides it with 10, so the head swings by 22 while lean, hand and mouth stay put. Standing
    /// speech goes on to Idle; the seated one names no move to follow, as Idle would belong to a
    /// standing beast.
    /// </summary>
    static CharacterTemplate Beast(string name, Figure figure) =>
        new(name, name, figure)
        {
            IsExtra = true,
            Moves =
            [
                new("Sit", .1f, Pose.Seated),
                new("SpeaksSeated", 1.6f, Pose.Seated, Declaims(Pose.Seated), Declaims(Pose.Seated) with { Nod = 10 }, Pose.Seated),
                new("Speaks", 1.6f, Pose.Idle, Declaims(Pose.Idle), Declaims(Pose.Idle) with { Nod = 10 }, Pose.Idle) { Then = "Idle" },
            ],
        };

    /// <summary>To the last row.</summary>
    static Pose Declaims(Pose pose) => pose with { Lean = -6, Nod = -12, NearHand = new(104, 20), Mouth = 1 };
}

/*
 * Builds the manor's character templates and lists those that All takes in. A variant is made by
 * copying a template with "with", renaming it with As and adding moves with Knowing. A new
 * template reaches All only when it is named in OfTheManor too.
 */
namespace Lantern.Rooms;

// The people of the manor.
public static partial class Ep6Cast
{
    public static readonly CharacterTemplate housekeeper = new("housekeeper", "housekeeper", Ep6Housekeeper.Vurez)
    {
        IsExtra = true,
        Voice = new(.86f, .82f, .64f),
    };

    /// <summary>
    /// Is the base of the template below, so it must be set first.
    /// </summary>
    public static readonly CharacterTemplate rizadavuInTheYard = Regulars.Rizadavu with { IsExtra = true };

    /// <summary>
    /// The two moves mirror each other: "knock" ends in Reach, where "knock-stop" begins, so one
    /// can follow the other without a jump.
    /// </summary>
    public static readonly CharacterTemplate rizadavuFY = rizadavuInTheYard
        .As("rizadavuFY", "Rizadavu")
        .Knowing(new Move("knock", .5f, Pose.Idle, Pose.Reach), new Move("knock-stop", .5f, Pose.Reach, Pose.Idle));

    /// <summary>Rizadavu among his teacher's papers.</summary>
    public static readonly CharacterTemplate rizadavuReading = Regulars.Rizadavu.Knowing(
        new Move("idle", .3f, Pose.Idle),
        new Move("idle-left", .3f, Pose.Idle) { Facing = Facing.Left },
        new Move("searching", 2.4f, Pose.Pick, Pose.Pick with { Nod = 24, NearHand = new(56, -100) }) { Loops = true },
        new Move("takepaper", .8f, Pose.Pick, Pose.Reading),
        new Move("paper-pong", .6f, Pose.Reading, Pose.Idle),
        new Move("hand", .6f, Pose.Reading, Pose.Reach) { Facing = Facing.Left }
    );

    static CharacterTemplate[] OfTheManor => [housekeeper, rizadavuInTheYard, rizadavuFY];
}

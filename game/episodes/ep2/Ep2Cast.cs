/*
 * Declares the episode's characters as static templates, new ones from names and a figure, others
 * copied from the Regulars. All builds its list at each read, when the static fields of the class
 * have been set, so it does not depend on the order of their initializers. Templates marked
 * IsExtra are left out of it; one that a graph is to spawn has to be added there by hand.
 */
namespace Lantern.Rooms;

/// <summary>The people of episode 2.</summary>
public static partial class Ep2Cast
{
    /// <summary>
    /// Turns a copy of TakeCoatOff to the right; the standard move itself stays as it is.
    /// </summary>
    public static readonly CharacterTemplate coatVaraza = new("coatVaraza", "CoatVaraza", People.Varaza)
    {
        Moves = [StandardMoves.TakeCoatOff with { Facing = Facing.Right }],
    };

    /// <summary>
    /// The spreads copy whole sets into one list behind OverSill, so a move added to one of those
    /// sets turns up here without a change.
    /// </summary>
    public static readonly CharacterTemplate varaza = new("varaza", "Varaza", People.VarazaAtHome)
    {
        Moves = [StandardMoves.OverSill, .. Ep2Moves.OnTheLedge, .. Ep2Moves.WithTheMirror, .. Ep2Moves.WithBlades, .. Ep2SchoolMoves.Inspector],
    };

    public static readonly CharacterTemplate motherElizabeth = new("motherElizabeth", "MotherElizabeth", Ep2People.MotherElizabeth)
    {
        IsExtra = true,
        // as she has announced, she runs
        Paces = 5,
        Voice = new(.78f, .8f, .96f),
        Moves = [StandardMoves.Pray with { Name = "MotherElizabethKneeling", Facing = Facing.Left }],
    };

    public static readonly CharacterTemplate sisterAgnes = new("sisterAgnes", "SisterAgnes", Ep2People.SisterAgnes)
    {
        IsExtra = true,
        Voice = new(.98f, .86f, .56f),
    };

    public static readonly CharacterTemplate sisterJudith = new("sisterJudith", "SisterJudith", Ep2People.SisterJudith)
    {
        IsExtra = true,
        Paces = 12,
        Voice = new(.66f, .88f, .9f),
    };

    public static readonly CharacterTemplate undertaker = Regulars.Zuduzev with { IsExtra = true };

    public static readonly CharacterTemplate matthew = new("matthew", "Matthew", Ep2People.Matthew) { IsExtra = true, Voice = new(.72f, .9f, .66f) };

    /// <summary>
    /// The three moves start from Pose.Seated and face left; the last holds two poses that differ
    /// only in Back.
    /// </summary>
    public static readonly CharacterTemplate meryVinge = new("meryVinge", "MeryVinge", Ep2People.Mery)
    {
        IsExtra = true,
        Voice = new(.96f, .68f, .6f),
        Moves =
        [
            new("IdleSitting", .4f, Pose.Seated) { Facing = Facing.Left },
            new("LookingAtTheCeiling", .4f, Pose.Seated with { Lean = -10, Nod = -38 }) { Facing = Facing.Left },
            new("MeryVingeSittingLeft", .4f, Pose.Seated, Pose.Seated with { Back = 1 }) { Facing = Facing.Left },
        ],
    };

    public static readonly CharacterTemplate ziridur = Regulars.Ziridur with { IsExtra = true };

    public static readonly CharacterTemplate knocker = new("knocker", "Knocker", Ep2People.Knocker) { IsExtra = true };

    public static readonly CharacterTemplate sleeper = new("sleeper", "Sleeper", Ep2People.Sleeper) { IsExtra = true, Voice = new(.78f, .78f, .74f) };

    /// <summary>Those whom graphs spawn; the others are placed by the plans.</summary>
    public static IReadOnlyList<CharacterTemplate> All => [coatVaraza, varaza, motherElizabeth, monsignorold, monsignorNoClothes, varazaLamp, varazaRmb];
}

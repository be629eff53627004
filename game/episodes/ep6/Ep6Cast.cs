/*
 * Gathers the episode's cast from this class's groups and from the second season into one list,
 * All. The groups are properties, not fields, so they are read when All is first asked for, after
 * the static fields are set. The order in which fields of a partial class are set across its files
 * is not defined, so a list built in a field could catch templates that are still null.
 */
namespace Lantern.Rooms;

/// <summary>The people of episode 6.</summary>
public static partial class Ep6Cast
{
    static readonly Pose looming = Pose.Idle with { Lean = 14, Nod = -6, NearHand = new(30, -130), FarHand = new(56, -116) };
    static readonly Pose embracing = looming with { Lean = 22, NearHand = new(70, -100), FarHand = new(104, -64) };

    public static readonly CharacterTemplate zizuvuraz = SecondSeasonCast.zizuvuraz.Knowing([.. Ep6Moves.Gifts, .. Ep6Moves.AtCages]);

    public static readonly CharacterTemplate monster = new("Monster", "Monster", GrownRoro.Figure)
    {
        IsExtra = true,
        Footstep = nameof(EP6MonsterFootstepsHandler.OnMonster_Footstep),
        Moves = [new("Idle", 1, looming), new("Stopping", 1.2f, looming, embracing)],
    };

    /// <summary>
    /// Unlike monster it names no footstep handler, and it draws back first: the lean goes from 14
    /// to -6 and then to 22.
    /// </summary>
    public static readonly CharacterTemplate monsterFinal = new("MonsterFinal", "MonsterFinal", GrownRoro.Figure)
    {
        IsExtra = true,
        Moves = [new("Idle", 1, looming), new("Monster_take", 1.4f, looming, looming with { Lean = -6 }, embracing)],
    };

    /// <summary>
    /// Is built at the first reading and kept, so later readings get the same list.
    /// </summary>
    public static IReadOnlyList<CharacterTemplate> All =>
        field ??= [zizuvuraz, SecondSeasonCast.zizuvurazLantern, .. OfTheManor, .. Underground, monster, monsterFinal];
}

namespace Lantern.Rooms;

/// <summary>The people of episode 6.</summary>
public static partial class Ep6Cast
{
    static readonly Figure stooped = new()
    {
        Height = 540,
        Girth = 1.25f,
        Head = .7f,
        Skirt = 184,
        Flare = 54,
        Hair = Hair.Long,
        Hat = Hat.Veil,
        Marks = Marks.Cape,
        Nose = 2.2f,
        Brow = 1,
    };

    static readonly Pose looming = Pose.Idle with { Lean = 16, Nod = 18, NearHand = new(70, -110), FarHand = new(84, -96) };
    static readonly Pose embracing = looming with { Lean = 26, NearHand = new(126, -20), FarHand = new(120, 16) };

    public static readonly CharacterTemplate monster = new("Monster", "Monster", stooped)
    {
        IsExtra = true,
        Footstep = nameof(EP6MonsterFootstepsHandler.OnMonster_Footstep),
        Moves = [new("Idle", 1, looming), new("Stopping", 1.2f, looming, embracing)],
    };

    public static readonly CharacterTemplate monsterFinal = new("MonsterFinal", "MonsterFinal", stooped)
    {
        IsExtra = true,
        Moves = [new("Idle", 1, looming), new("Monster_take", 1.4f, looming, looming with { Lean = -6 }, embracing)],
    };

    public static IReadOnlyList<CharacterTemplate> All => field ??= [.. SecondSeasonCast.All, .. OfTheManor, .. Underground, monster, monsterFinal];
}

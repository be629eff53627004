namespace Lantern.Rooms;

/// <summary>The people of the hills and the lighthouse, and what the doctor's doubles do there.</summary>
public static class Ep7HillsCast
{
    public static readonly CharacterTemplate lord = Regulars.Lord with { IsExtra = true };
    public static readonly CharacterTemplate zizuvuraz_veil = Regulars.ZizuvurazInFog.As("zizuvuraz_veil", "Zizuvuraz");

    public static readonly CharacterTemplate Keeper = new("keeper", "Keeper", Ep7Tower.Keeper) { Voice = new(.9f, .9f, .62f) };
    public static readonly CharacterTemplate Decorator = new("decorator", "Decorator", Ep7HillFolk.Decorator) { Voice = new(.96f, .66f, .62f) };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [lord, zizuvuraz_veil];

    /// <summary>On tiptoe after something high up.</summary>
    public static Move Stretch(string name)
    {
        var high = Pose.Reach with { Nod = -20, NearHand = new(70, 100), Rise = 10 };
        return new(name, 2.2f, Pose.Idle, Pose.Reach, high, high, Pose.Idle);
    }

    /// <summary>Four steps from one offset to another, each so far ahead and so high.</summary>
    public static Move Steps(string name, (float Ahead, float Rise) from, (float Ahead, float Rise) to)
    {
        const int Poses = 16;
        return new(name, 2.2f, [.. Enumerable.Range(0, Poses + 1).Select(pose => At((float)pose / Poses))]);

        Pose At(float part) => Pose.Walk(2 * part % 1) with { Ahead = float.Lerp(from.Ahead, to.Ahead, part), Rise = float.Lerp(from.Rise, to.Rise, part) };
    }
}

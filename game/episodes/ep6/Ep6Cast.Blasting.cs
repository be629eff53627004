namespace Lantern.Rooms;

// Rururi as he was thirty years before, and his work at the pillar.
public static partial class Ep6Cast
{
    static readonly Pose tying = Pose.Reach with { Lean = 8, NearHand = new(104, -84), FarHand = new(70, -60) };
    static readonly Pose passingRope = tying with { Lean = 12, FarHand = new(104, -112) };
    static readonly Pose striking = Pose.Kneeling with { Lean = 16, Nod = 14, NearHand = new(64, -116), FarHand = new(52, -112) };
    static readonly Pose lighting = striking with { Lean = 24, NearHand = new(88, -120), Holds = Ep6Townsfolk.LowMatch };

    public static readonly CharacterTemplate wright = Regulars
        .Rururi.As("wright", "Rururi")
        .Knowing(new Move("LightFuse", 1.6f, Pose.Idle, striking, lighting, lighting)) with
    {
        Figure = Ep6Blasting.Surgeon,
    };

    /// <summary>Is never spawned: he borrows its movements for as long as he has the sticks under his arm.</summary>
    public static readonly CharacterTemplate ladenWright = new("ladenWright", "ladenWright", Ep6Blasting.Surgeon with { Held = Ep6Blasting.Armful })
    {
        Moves = [new("Tie", 2.2f, Pose.Idle, tying, passingRope, tying, passingRope, tying)],
    };
}

namespace Lantern.Rooms;

/// <summary>The hooded man of the prelude.</summary>
public static class Ep0Cast
{
    static readonly Pose lighting = Pose.Reach with { Lean = 16, Nod = 12, NearHand = new(112, -70) };

    public static readonly CharacterTemplate unknown = new("Unknown1", "Unknown", Ep0People.Unknown) { Paces = 10, Moves = TorchMoves };

    /// <summary>Is never spawned: the other borrows his movements for as long as he carries the torch.</summary>
    public static readonly CharacterTemplate torchBearer = new("TorchBearer", "TorchBearer", Ep0People.Unknown with { Held = Ep0Rite.Torch })
    {
        Paces = 10,
        Moves = TorchMoves,
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [unknown];

    static Move[] TorchMoves => [new("IdleTorch", 1, Pose.Idle), new("Lighting", 1.6f, Pose.Idle, lighting, lighting, Pose.Idle)];
}

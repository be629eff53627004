namespace Lantern.Rooms;

/// <summary>The people of episode 4.</summary>
public static partial class Ep4Cast
{
    public static readonly CharacterTemplate varaza = Regulars
        .Varaza.Knowing(Ep4Moves.Outdoors)
        .Knowing(Ep4Moves.WithThings)
        .Knowing(Ep4Moves.AsGuest)
        .Knowing(Ep4Moves.TakesSeat, Ep4UpstairsMoves.Unscrew);
    public static readonly CharacterTemplate varazaLamp = Regulars.VarazaWithLamp.Knowing(Ep4UpstairsMoves.ByLamplight);

    /// <summary>Those whom a room can spawn; whoever else is there stands in its plan.</summary>
    public static IReadOnlyList<CharacterTemplate> All => [varaza, varazaLamp, VarazaDarkroom, VarazaFog, Rirevezer];
}

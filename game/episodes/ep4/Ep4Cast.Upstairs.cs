namespace Lantern.Rooms;

// The inspector in the dark room and in the fog, and his host.
public static partial class Ep4Cast
{
    public static CharacterTemplate VarazaDarkroom { get; } = Regulars.Varaza.As("VarazaDarkroom", "varazaDarkRoom").Knowing(Ep4UpstairsMoves.ByRedLight);

    public static CharacterTemplate VarazaFog { get; } = Regulars.VarazaInFog.As("VarazaFog", "VarazaFog");

    /// <summary>As he is played before the titles.</summary>
    public static CharacterTemplate Rirevezer { get; } =
        Regulars.Rirevezer.As("Rirevezer", "rirevezerPlayer").Knowing(Ep4UpstairsMoves.Rehearsing).Knowing(Ep4UpstairsMoves.OpenHand);

    /// <summary>As he waits in the cellar and in the fog.</summary>
    public static CharacterTemplate Host { get; } =
        Regulars.Rirevezer.As("rirevezer", "rirevezer").Knowing(Ep4UpstairsMoves.OpenHand, Ep4UpstairsMoves.Beckons, Ep4UpstairsMoves.SetNeedle);

    public static CharacterTemplate Invalid { get; } =
        Regulars.Rirevezer.Knowing(Ep4UpstairsMoves.InWheelchair) with
        {
            Figure = People.Rirevezer with { Behind = null },
        };

    public static CharacterTemplate Veridovade { get; } = new("veridovade", "Veridovade", Ep4People.Veridovade) { Voice = new(.95f, .78f, .66f) };
}

/*
 * Derives the school's characters from the Regulars by copying them with changes, so the Regulars
 * stay as they were. The two monsignors without IsExtra and the two Varazas also stand in All;
 * those marked IsExtra do not.
 */
namespace Lantern.Rooms;

// The monsignor, and the school as Varaza remembers it.
public static partial class Ep2Cast
{
    public static readonly CharacterTemplate monsignorold = Regulars.Verare.As("monsignorold", "Monsignorold") with
    {
        Paces = 12,
        Moves = Ep2SchoolMoves.Undressing,
    };

    /// <summary>
    /// Starts from the same Verare as monsignorold but replaces the Figure; the Penance moves come
    /// before the Undressing ones.
    /// </summary>
    public static readonly CharacterTemplate monsignorNoClothes = Regulars.Verare.As("monsignorNoClothes", "MonsignorNoClothes") with
    {
        Figure = People.Verare with { Skirt = 130, Flare = 8, Marks = Marks.White, Behind = null },
        Paces = 12,
        Moves = [.. Ep2SchoolMoves.Penance, .. Ep2SchoolMoves.Undressing],
    };

    public static readonly CharacterTemplate varazaLamp = Regulars.VarazaWithLamp;

    public static readonly CharacterTemplate varazaRmb = Regulars.YoungVaraza with { Paces = 6, Moves = Ep2SchoolMoves.Pupil };

    public static readonly CharacterTemplate monsignorYoung = Regulars.YoungVerare.As("monsignorYoung", "MonsignorYoung") with { IsExtra = true, Paces = 10 };

    public static readonly CharacterTemplate zavavirRmb = Regulars.YoungZavavir.As("zavavirRmb", "ZavavirRmb") with { IsExtra = true };

    public static readonly CharacterTemplate ziridurRmb = Regulars.Ziridur with { Figure = Ep2Attic.YoungZiridur, IsExtra = true };
}

/*
 * Holds the shared character templates as static fields, and makes variants of some by copying
 * them with changes. WithLamp replaces only what the figure holds. InFog adds 6 to the figure's
 * own stoop, replaces what it holds, sets Paces to 10 and gives a callback that turns the person's
 * sprite white at .86 opacity, for which the person must have a SpriteRenderer. As then gives the
 * copy names of its own.
 */
namespace Lantern.Rooms;

/// <summary>Those who come back in several episodes, each with his figure and his voice. A cast gives them the names that its graphs use.</summary>
public static class Regulars
{
    /// <summary>
    /// Has to stay above its variants: static fields are set in the order they are written, and a
    /// variant placed higher would read this one before it is set.
    /// </summary>
    public static readonly CharacterTemplate Varaza = new("varaza", "Varaza", People.Varaza);
    /// <summary>
    /// Only the figure is replaced, so it keeps Varaza's names, unlike the lamp and fog copies,
    /// which are renamed through As.
    /// </summary>
    public static readonly CharacterTemplate VarazaAtHome = Varaza with { Figure = People.VarazaAtHome };
    public static readonly CharacterTemplate VarazaWithLamp = WithLamp(Varaza).As("varazaLamp", "VarazaLamp");
    public static readonly CharacterTemplate VarazaInFog = InFog(Varaza).As("VarazaFog", "varazaFog");
    public static readonly CharacterTemplate YoungVaraza = new("varazaRmb", "VarazaRmb", People.YoungVaraza);

    /// <summary>
    /// The lamp and fog copies take this Voice along. SecondSeasonCast hands out this template and
    /// its lamp copy, so a change here reaches the doctor there too.
    /// </summary>
    public static readonly CharacterTemplate Zizuvuraz = new("zizuvuraz", "Zizuvuraz", People.Zizuvuraz) { Voice = new(.72f, .86f, .74f) };
    public static readonly CharacterTemplate ZizuvurazWithLamp = WithLamp(Zizuvuraz).As("zizuvurazLantern", "ZizuvurazLantern");
    public static readonly CharacterTemplate ZizuvurazInFog = InFog(Zizuvuraz).As("zizuvurazFog", "ZizuvurazFog");

    public static readonly CharacterTemplate Zavavir = new("zavavir", "Zavavir", People.Zavavir) { Voice = new(.96f, .74f, .46f) };
    /// <summary>
    /// A full entry and not a copy of Zavavir: the Voice repeats his numbers, so a change to one
    /// must be made in both if they are to stay alike.
    /// </summary>
    public static readonly CharacterTemplate YoungZavavir = new("youngZavavir", "YoungZavavir", People.YoungZavavir) { Voice = new(.96f, .74f, .46f) };
    public static readonly CharacterTemplate Anna = new("anna", "Anna", People.Anna) { Voice = new(.82f, .88f, .98f) };
    public static readonly CharacterTemplate Rirevezer = new("rirevezer", "Rirevezer", People.Rirevezer) { Voice = new(.78f, .74f, .98f) };
    public static readonly CharacterTemplate Playwright = new("playwright", "Playwright", People.Playwright) { Voice = new(1, .88f, .5f) };
    public static readonly CharacterTemplate Roro = new("roro", "Roro", People.Roro) { Voice = new(.7f, .8f, .84f) };
    public static readonly CharacterTemplate Verare = new("verare", "Verare", People.Verare) { Voice = new(.94f, .58f, .56f) };
    /// <summary>
    /// Verare's Voice numbers, written out again in the same way.
    /// </summary>
    public static readonly CharacterTemplate YoungVerare = new("youngVerare", "YoungVerare", People.YoungVerare) { Voice = new(.94f, .58f, .56f) };
    public static readonly CharacterTemplate Ziridur = new("ziridur", "Ziridur", People.Ziridur) { Voice = new(.76f, .84f, .62f) };
    public static readonly CharacterTemplate Zuduzev = new("zuduzev", "Zuduzev", People.Zuduzev) { Voice = new(.8f, .7f, .56f) };
    public static readonly CharacterTemplate ManInBlack = new("manInBlack", "ManInBlack", People.ManInBlack) { Voice = new(.68f, .74f, .88f) };
    public static readonly CharacterTemplate Vezir = new("vezir", "Vezir", People.Vezir) { Voice = new(.66f, .88f, .86f) };
    public static readonly CharacterTemplate Rizadavu = new("rizadavu", "Rizadavu", People.Rizadavu) { Voice = new(.98f, .68f, .5f) };
    public static readonly CharacterTemplate Rururi = new("rururi", "Rururi", People.Rururi) { Voice = new(.6f, .78f, .94f) };
    public static readonly CharacterTemplate Zizevaruv = new("zizevaruv", "Zizevaruv", People.Zizevaruv) { Voice = new(.9f, .68f, .84f) };
    public static readonly CharacterTemplate Lord = new("lord", "Lord", People.Lord) { Voice = new(.86f, .62f, .72f) };

    /// <summary>
    /// The inner copy keeps the rest of the figure, the outer one the Voice and the names; the
    /// template passed in stays as it was.
    /// </summary>
    static CharacterTemplate WithLamp(CharacterTemplate who) => who with { Figure = who.Figure with { Held = Held.Lamp } };

    /// <summary>He goes slowly, feels his way with one hand, and is paled by the air.</summary>
    static CharacterTemplate InFog(CharacterTemplate who) =>
        who with
        {
            Figure = who.Figure with { Stoop = who.Figure.Stoop + 6, Held = Held.None with { Carriage = new(130, -4) } },
            Paces = 10,
            Brings = person => person.Get<SpriteRenderer>()!.Color = Color.White with { A = .86f },
        };
}

/*
 * Draws two instruments and a cast list as Cut pictures. For the list, CastList lays down a sheet,
 * writes the players in rows, strikes out those who are not in stillToCome, and lets Scrawl add
 * the last name letter by letter.
 */
namespace Lantern.Art;

/// <summary>Cooper's instruments, and what he finds with them.</summary>
public static class Ms1Items
{
    static readonly string[] players = ["Vozar", "Ruvi", "Ziridur", "Zeza", "Razov", "Roro", "Zavavir", "Varaza"];
    /// <summary>
    /// Spelled exactly as in players, or the row is struck out. As it stands, five of the eight
    /// names get a line.
    /// </summary>
    static readonly string[] stillToCome = ["Ziridur", "Roro", "Varaza"];

    public static Cut Scalpel() =>
        Items.Turned(-32, new Cut().Body.Box(-5, -6, 10, 68, 4).Flame.Box(-5, 56, 10, 6).Pale.Shape("-3,62 3,62 ~10,80 ~8,98 -3,114"));

    public static Cut Pincers() =>
        Items.Turned(28, new Cut().Body.Taper(9, 3, "0,-4 ~-13,50 ~-12,92 -3,116").Taper(9, 3, "0,-4 ~13,50 ~12,92 3,116").Flame.Box(-7, -8, 14, 22, 4));

    /// <summary>All the way up the screen. The last name is written crookedly, in fresh red.</summary>
    public static Cut CastList()
    {
        const string sheet = "-270,0 -40,6 -20,18 0,4 262,8 268,330 256,348 270,362 274,660 240,692 -262,700 -268,360 -258,348 -268,338";
        // The same outline goes down first in the deep tone, a little lower and 3 percent larger,
        // so that its edge shows round the pale sheet.
        var list = new Cut()
            .Put(new Cut().Deep.Shape(sheet), 0, -10, 1.03f)
            .Pale.Shape(sheet)
            .Shade.Line(2, "-266,350 268,346")
            .Line(2, "0,4 4,694")
            .Line(4, "-236,34 232,38 236,640 214,664 -232,668 -236,34")
            .Shape("274,660 238,656 240,692");
        foreach (var (i, name) in players.Index())
        {
            // Rows step down by 60, from 600 for the first name to 180 for the eighth, which
            // leaves the space below for the scrawl at 92.
            var y = 600 - i * 60;
            list.Put(Pictures.Lettering(name, 44, dark: true), 0, y);
            if (!stillToCome.Contains(name))
                list.Deep.Line(5, $"-130,{y + 10} ~0,{y + 19} 130,{y + 14}");
        }
        return list.Put(Scrawl("Dr Zizuvuraz"), -200, 92, turn: -4);
    }

    /// <summary>No two letters of one size, and the last smeared by a thumb.</summary>
    static Cut Scrawl(string name)
    {
        var scrawl = new Cut();
        var x = 0f;
        foreach (var (i, letter) in name.Index())
        {
            // The remainder is taken before the sum, so the first four letters have sizes 42, 49,
            // 56 and 47. The unevenness hangs on the index alone and is the same at each drawing.
            var shape = Pictures.Lettering($"{letter}", 42 + i * 7 % 16).Scraps[0].Path;
            var width = letter == ' ' ? 16 : shape.Bounds.Width + 2;
            // x is the letter's left edge, but it is put by its middle, hence half the width. The
            // turn stays between -12 and 12.
            scrawl.Put(new Cut().Accent.Add(shape), x + width / 2, i * 5 % 11, turn: i * 13 % 25 - 12);
            x += width;
        }
        // By now x is the right end of the name; the four smears run from 22 before it to 22 after
        // it, each 7 above the last.
        return scrawl.Accent.Repeat(4, (smear, i) => smear.Taper(4, 1, $"{x - 22},{8 + i * 7} {x + 22},{i * 7 - 8}"));
    }
}

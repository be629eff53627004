namespace Lantern.Art;

/// <summary>Cooper's instruments, and what he finds with them.</summary>
public static class Ms1Items
{
    static readonly string[] players = ["Vozar", "Ruvi", "Ziridur", "Zeza", "Razov", "Roro", "Zavavir", "Varaza"];
    static readonly string[] stillToCome = ["Ziridur", "Roro", "Varaza"];

    public static Cut Scalpel() =>
        Items.Turned(-32, new Cut().Body.Box(-5, -6, 10, 68, 4).Flame.Box(-5, 56, 10, 6).Pale.Shape("-3,62 3,62 ~10,80 ~8,98 -3,114"));

    public static Cut Pincers() =>
        Items.Turned(28, new Cut().Body.Taper(9, 3, "0,-4 ~-13,50 ~-12,92 -3,116").Taper(9, 3, "0,-4 ~13,50 ~12,92 3,116").Flame.Box(-7, -8, 14, 22, 4));

    /// <summary>All the way up the screen. The last name is written crookedly, in fresh red.</summary>
    public static Cut CastList()
    {
        var list = new Cut().Pale.Shape("-270,0 262,8 274,690 -262,700").Shade.Line(2, "-266,350 268,346").Line(2, "0,4 4,694");
        foreach (var (i, name) in players.Index())
        {
            var y = 620 - i * 62;
            list.Put(Pictures.Lettering(name, 44, dark: true), 0, y);
            if (!stillToCome.Contains(name))
                list.Deep.Line(5, $"-130,{y + 10} ~0,{y + 19} 130,{y + 14}");
        }
        return list.Put(new Cut().Accent.Add(Pictures.Lettering("Dr Zizuvuraz", 52).Scraps[0].Path), 0, 80, turn: -7);
    }
}

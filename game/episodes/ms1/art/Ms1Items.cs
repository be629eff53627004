namespace Lantern.Art;

/// <summary>Cooper's instruments, and what he finds with them.</summary>
public static class Ms1Items
{
    static readonly string[] struckOut = ["Verare", "Ziridur", "Roro", "Zavavir"];

    public static Cut Scalpel() =>
        Items.Turned(-32, new Cut().Body.Box(-5, -6, 10, 68, 4).Flame.Box(-5, 56, 10, 6).Pale.Shape("-3,62 3,62 ~10,80 ~8,98 -3,114"));

    public static Cut Pincers() =>
        Items.Turned(28, new Cut().Pale.Taper(9, 3, "0,-4 ~-13,50 ~-12,92 -3,116").Taper(9, 3, "0,-4 ~13,50 ~12,92 3,116").Body.Box(-7, -8, 14, 22, 4));

    /// <summary>All the way up the screen. The last name is written crookedly, in fresh red.</summary>
    public static Cut CastList()
    {
        var list = new Cut().Pale.Shape("-270,0 262,8 274,690 -262,700").Shade.Line(2, "-266,350 268,346").Line(2, "0,4 4,694");
        for (var i = 0; i < struckOut.Length; i++)
            list.Put(Pictures.Lettering(struckOut[i], 58, dark: true), 0, 590 - i * 92)
                .Deep.Line(5, $"-160,{604 - i * 92} ~0,{614 - i * 92} 160,{608 - i * 92}");
        var fresh = new Cut().Accent.Add(Pictures.Lettering("Dr Zizuvuraz", 58).Scraps[0].Path);
        return list.Put(Pictures.Lettering("Varaza", 58, dark: true), 0, 222).Put(fresh, 0, 96, turn: -7);
    }
}

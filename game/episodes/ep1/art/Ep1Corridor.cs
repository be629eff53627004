namespace Lantern.Art;

/// <summary>The corridor of the ground floor.</summary>
public static class Ep1Corridor
{
    /// <summary>A window that gives on to a blind wall, with a little moon on its bricks.</summary>
    public static Cut BlindWindow(bool open = false) =>
        new Cut()
            .Box(-112, -12, 224, 272)
            .Shape("-126,-26 126,-26 118,-10 -118,-10")
            .Sky.Box(-98, 0, 196, 246)
            .Shade.Box(-98, 0, 196, 246)
            .Shape("-98,0 98,0 98,40 -98,190")
            .Repeat(10, (cut, i) => cut.Box(-98, i * 24 + 22, 196, 2.4f))
            .Repeat(30, (cut, i) => cut.Box(-80 + i % 3 * 62 + i / 3 % 2 * 31, i / 3 * 24, 2.4f, 22))
            .Body.Box(-98, 118, 196, 10)
            .Box(-3, open ? 120 : 0, 6, open ? 126 : 246)
            .Box(-98, open ? 104 : 0, 196, 16)
            .Flame.Line(5, (-14, open ? 112 : 8), (14, open ? 112 : 8));

    /// <summary>Five bells on their springs, and the wires that come to them from the left.</summary>
    public static Cut Bells() => new Cut().Box(-230, 96, 460, 20, 4).Repeat(5, (cut, i) => cut.Put(Bell(), i * 92 - 184, 96, turn: i == 4 ? 24 : 0));

    static Cut Bell() =>
        new Cut().Ring(0, -14, 13, 3).Line(4, "0,-26 0,-40").Oval(0, -88, 6).Flame.Shape("-28,-84 28,-84 ~17,-66 ~13,-44 ~0,-38 ~-13,-44 ~-17,-66");
}

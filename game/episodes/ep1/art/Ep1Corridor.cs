namespace Lantern.Art;

/// <summary>The corridor of the ground floor.</summary>
public static class Ep1Corridor
{
    /// <summary>A window that gives on to a blind wall, with a little moon on its bricks.</summary>
    public static Cut BlindWindow(bool open = false)
    {
        var cut = new Cut()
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
        return open ? cut.Put(DoorsAndWindows.Muslin(88, 150), -98, 104) : cut;
    }

    /// <summary>Five bells on their springs, and the wires that come to them from the left.</summary>
    public static Cut Bells() => new Cut().Box(-230, 96, 460, 20, 4).Repeat(5, (cut, i) => cut.Put(Bell(), i * 92 - 184, 96, turn: i == 4 ? 24 : 0));

    static Cut Bell()
    {
        const string cup = "-28,-84 28,-84 ~17,-66 ~13,-44 ~0,-38 ~-13,-44 ~-17,-66";
        return new Cut().Ring(0, -14, 13, 3).Line(4, "0,-26 0,-40").Oval(0, -88, 6).Shape(cup).Flame.Shape(cup);
    }

    /// <summary>Round a canvas whose lower edge has its middle at 0,0.</summary>
    public static Cut GiltFrame(float w, float h)
    {
        var corners = $"{-w / 2},0 {w / 2},0 {w / 2},{h} {-w / 2},{h} {-w / 2},0";
        return new Cut()
            .Line(26, corners)
            .Pair(new Cut().Oval(w / 2, 0, 20).Oval(w / 2, h, 20).Taper(16, 3, $"0,{h + 8} ~30,{h + 30} ~60,{h + 16} 90,{h + 18}"))
            .Flame.Line(4, corners)
            .Pair(new Cut().Flame.Oval(w / 2, 0, 8).Oval(w / 2, h, 8));
    }

    /// <summary>Bow and oar still show under the strokes.</summary>
    public static Cut PaintedOverBoat() =>
        new Cut().Shape("-66,44 ~-36,14 40,14 62,42 ~0,32").Line(3, "10,50 56,0").Tone(.6f).Line(15, "-40,54 30,58 -42,38 36,40 -38,20 30,20");

    public static Cut SinkingRoof() =>
        new Cut()
            .Shape("-80,110 -54,150 10,150 10,176 28,236 46,176 46,110")
            .Box(-40, 146, 12, 24)
            .Tone(.26f)
            .Repeat(7, (ripples, i) => ripples.Line(5, $"{-78 + i * 13 + i % 2 * 9},{100 - i * 13} {48 - i % 2 * 12},{100 - i * 13}"));

    public static Cut SunkenHouse() =>
        new Cut()
            .Tone(-.14f)
            .Shape("-130,-40 -130,100 -90,160 10,160 10,200 40,296 70,200 70,100 110,70 110,-40")
            .Box(-70, 150, 18, 44)
            .Tone(.1f)
            .Repeat(6, (windows, i) => windows.Box(-100 + i % 3 * 56, i / 3 * 62, 22, 36))
            .Flame.Box(28, 150, 24, 38, 6)
            .Lamp(40, 170, 110)
            .Tone(.6f)
            .Repeat(5, (bubbles, i) => bubbles.Ring(84 + i * 7 % 16, 190 + i * 26, 3 + i, 1.6f));

    /// <summary>Water that runs from under a frame, down the wall, and spreads in rings.</summary>
    public static Cut Overflow() =>
        new Cut()
            .Repeat(9, (runs, i) => runs.Taper(22 - i * 5 % 14, 5, $"{i * 30 - 120},0 {i * 30 - 120},{(i % 3 == 0 ? -50 : -112)}"))
            .Tone(.26f)
            .Repeat(3, (rings, i) => rings.Ring(0, -146, 60 + i * 56, 2, 8 + i * 11));
}

/*
 * Builds the still pictures of the hall and of the house's doors, as static methods that return a
 * Cut. A picture is a chain of calls in which later shapes lie over earlier ones, so the order of
 * a chain matters. Standing things have their foot at y = 0 and y grows upwards, while the clock
 * parts turn about 0,0. Larger pictures are put together from smaller ones: FiveToFour from Dial
 * and Hand, Pegs from Peg, Ledgers from Ledger. Where repeated parts differ, the difference is
 * worked out from their index.
 */
namespace Lantern.Art;

/// <summary>The entrance hall of the hospice, and the doors that the whole house has.</summary>
public static class Ep2Lobby
{
    /// <summary>
    /// Height of the desk's upper face: WritingDesk hangs its 16-thick slab below this and stands a
    /// small box on it. Whatever is put on the desk needs this as its y.
    /// </summary>
    public const float DeskTop = 168;

    /// <summary>
    /// Dial turns entry i by -i * 30 degrees, so XII must come first and there must be twelve
    /// entries. Negative turns run clockwise: III is entry 2 + 1 = 3, at -90.
    /// </summary>
    static readonly string[] hours = ["XII", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI"];

    /// <summary>Its frosted glass shows that a lamp burns behind it.</summary>
    public static Cut GlazedDoor(bool open = false) =>
        open
            ? Ways.DoorAjar(200, 460)
            : Ways.DoorAjar(200, 460)
                .Tone(.14f)
                .Box(-100, 0, 200, 460)
                .Tone(.5f)
                .Repeat(4, (door, i) => door.Box(-76 + i % 2 * 80, 240 + i / 2 * 100, 72, 92))
                .Shade.Box(-76, 36, 152, 150)
                .Flame.Oval(80, 212, 8);

    /// <summary>Iron-bound, with a grating and a lock much too large.</summary>
    public static Cut CellDoor(bool open = false)
    {
        var frame = new Cut().Shape(Ep2Infirmary.Pointed(250, 540));
        if (open)
            return frame.Flame.Shape(Ep2Infirmary.Pointed(206, 506)).Tone(.1f).Shape("-103,0 -50,26 -50,440 -103,370");
        // The leaf is 206 wide, so the two bands start at -103, half of that. A change of width
        // has to reach the bands and the open door above, whose edge also starts at -103.
        return frame
            .Tone(.24f)
            .Shape(Ep2Infirmary.Pointed(206, 506))
            .Deep.Repeat(4, (door, i) => door.Line(3, $"{-62 + i * 41},4 {-62 + i * 41},420"))
            .Box(-103, 70, 206, 18)
            .Box(-103, 290, 206, 18)
            .Box(26, 166, 68, 84, 8)
            .Accent.Box(-7, 340, 14, 110)
            .Box(-34, 404, 68, 14)
            .Flame.Oval(60, 218, 10)
            .Shape("60,218 50,182 70,182");
    }

    /// <summary>The glass face of the school clock, about its middle.</summary>
    public static Cut Dial() =>
        new Cut()
            .Oval(0, 0, 316)
            .Sky.Oval(0, 0, 292)
            .Body.Ring(0, 0, 268, 4)
            .Ring(0, 0, 190, 6)
            .Repeat(60, (dial, i) => dial.Put(new Cut().Box(-1.5f, 268, i % 5 == 0 ? 7 : 3, 26), turn: i * 6))
            .Repeat(12, (dial, i) => dial.Put(Pictures.Lettering(hours[i], 62, dark: true).Raised(207), turn: -i * 30))
            .Fuse();

    /// <summary>Points up from its pin.</summary>
    public static Cut Hand(float length) =>
        new Cut()
            .Taper(15, 6, $"0,-50 0,{length - 50}")
            .Shape($"0,{length} ~7,{length - 36} ~19,{length - 58} 0,{length - 76} ~-19,{length - 58} ~-7,{length - 36}")
            .Ring(0, -58, 13, 7)
            .Oval(0, 0, 18);

    /// <summary>
    /// Turns run anticlockwise, so 30 sets the long hand on XI. The short hand at -117 is 117 / 30
    /// = 3.9 hours past XII, just short of IV.
    /// </summary>
    public static Cut FiveToFour() => Dial().Put(Hand(262), turn: 30).Put(Hand(182), turn: -117);

    /// <summary>Five pegs over a boot bench; the third has a fresh label.</summary>
    public static Cut Pegs() =>
        new Cut()
            .Box(-200, 330, 400, 34)
            .Repeat(5, (rail, i) => rail.Put(Peg(), -160 + i * 80, 334))
            .Pale.Box(-22, 342, 44, 18)
            .Body.Box(-200, 74, 400, 14)
            .Box(-184, 0, 14, 76)
            .Box(170, 0, 14, 76);

    public static Cut Peg() => new Cut().Line(7, "0,4 ~0,-26 ~14,-38 26,-20").Oval(27, -16, 7);

    /// <summary>It hangs from 0,0.</summary>
    public static Cut HungCoat() =>
        new Cut()
            .Shape("0,4 ~26,-20 ~46,-60 56,-220 ~0,-228 -54,-218 ~-44,-60 ~-24,-20")
            .Slit.Line(2, "4,-30 8,-222")
            .Line(2, "-30,-56 ~-34,-120 -28,-176")
            .Accent.Taper(18, 14, "-10,-2 ~14,-40 20,-130");

    /// <summary>The names stop half way down.</summary>
    public static Cut HonoursBoard() =>
        new Cut()
            .Shape("-150,0 150,0 150,290 168,290 0,370 -168,290 -150,290")
            .Tone(.1f)
            .Box(-132, 18, 264, 256)
            .Flame.Ring(0, 318, 17, 5)
            .Repeat(4, (board, i) => board.Box(-116, 246 - i * 26, 36, 6).Box(-64, 246 - i * 26, 170 - i * 37 % 70, 6))
            .Slit.Repeat(5, (board, i) => board.Box(-116, 142 - i * 26, 36, 5));

    /// <summary>A leaning pile of registers.</summary>
    public static Cut Ledgers(int count, float sway) =>
        new Cut().Repeat(count, (pile, i) => pile.Put(Ledger(i), MathF.Sin(i * .22f) * sway + i * 37 % 17, i * 29, turn: i * 7 % 5 - 2));

    public static Cut WritingDesk() =>
        new Cut()
            .Box(-170, DeskTop - 16, 340, 16)
            .Box(-156, 0, 100, DeskTop)
            .Box(-156, 116, 312, 40)
            .Shape("134,0 148,0 156,120 130,120")
            .Slit.Repeat(3, (desk, i) => desk.Line(2, $"-146,{38 + i * 40} -66,{38 + i * 40}").Oval(-106, 20 + i * 40, 4))
            .Body.Box(-34, DeskTop, 26, 22, 5);

    public static Cut OpenRegister() =>
        new Cut().Accent.Box(-74, 0, 148, 8).Pale.Shape("-68,8 68,8 64,24 ~30,34 0,20 ~-30,34 -64,24").Shade.Line(2, "0,8 0,20");

    /// <summary>
    /// The two posts are 14 wide and centred on -85 and 85, the edges of the 170-wide back, with
    /// their points above them. The seat comes last and so covers the foot of the back.
    /// </summary>
    public static Cut AbbessChair() =>
        new Cut()
            .Shape(Ep2Infirmary.Pointed(170, 430))
            .Repeat(2, (chair, i) => chair.Box(i * 170 - 92, 0, 14, 350).Shape($"{i * 170 - 97},348 {i * 170 - 85},400 {i * 170 - 73},348"))
            .Box(-4, 420, 8, 50)
            .Box(-17, 446, 34, 8)
            .Accent.Shape(Ep2Infirmary.Pointed(136, 400))
            .Body.Box(-86, 0, 172, 116);

    /// <summary>
    /// The left edge stays at -62 and the width varies from 112 to 135: number 1 gives 123, and
    /// number 3 gives 112 + 33 % 24 = 121. The height of 28 goes with the step of 29 in Ledgers.
    /// </summary>
    static Cut Ledger(int number) => new Cut().Tone(number % 3 * .04f).Box(-62, 0, 112 + number * 11 % 24, 28, 4).Slit.Box(-44, 8, 30, 11).Box(30, 2, 3, 24);
}

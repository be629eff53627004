/*
 * Draws the furniture of the classroom, from the blackboard to the trapdoor under the carpet.
 * Larger pieces start from smaller ones made here or elsewhere: the written board from the empty
 * one, the bared trapdoor from the rolled carpet, the desk's panels from the ward's pointed arch.
 * The carpet and the views with it moved aside are laid out around the same 0,0, so one can take
 * the place of another at the same point. Each call returns a new Cut.
 */
namespace Lantern.Art;

/// <summary>What the classroom is furnished with.</summary>
public static class Ep2Lessons
{
    /// <summary>Three columns of thirty-three lines, and room for one more.</summary>
    public static Cut Blackboard()
    {
        var line = Chalked("I must not want to know what happens next.", 17);
        // Scales the sentence to a width of 300 whatever its length, which leaves 26 between
        // columns set 326 apart. The text must have some width, as this divides by it.
        var size = 300 / line.Bounds().Width;
        // i / 33 gives the column and i % 33 the row, while the remainders shift each line by -4
        // to 4 and turn it by -.4, 0 or .4. For i = 34 that is the second line of the middle
        // column, at 0,546.4 and turned .4. The one lettered line is reused for all 99.
        return EmptyBoard().Repeat(99, (board, i) => board.Put(line, -326 + i / 33 * 326 + i * 7 % 9 - 4, 562 - i % 33 * 15.6f, size, i * 5 % 3 * .4f - .4f));
    }

    public static Cut EmptyBoard() =>
        new Cut().Tone(.14f).Box(-516, 0, 1032, 606).Deep.Box(-498, 18, 996, 570).Body.Box(-530, -12, 1060, 18).Pale.Box(290, 6, 40, 10, 3);

    /// <summary>
    /// Takes only the outline of the first scrap and adds it in Sky, so the colour that Lettering
    /// gave it is not kept. Lettering must yield at least one scrap.
    /// </summary>
    public static Cut Chalked(string text, float size) => new Cut().Sky.Add(Pictures.Lettering(text, size).Scraps[0].Path);

    /// <summary>
    /// The hands show about five to four: the long one points at the eleventh mark, the short one
    /// just before the fourth. Move both if the hour changes.
    /// </summary>
    public static Cut WallClock() =>
        new Cut()
            .Shape("-30,-50 30,-50 30,-150 0,-176 -30,-150")
            .Oval(0, 0, 74)
            .Pale.Oval(0, 0, 60)
            .Repeat(12, (clock, i) => clock.Put(new Cut().Box(-2, 44, 4, 12), turn: i * 30))
            .Body.Line(4, "0,0 -24,42")
            .Line(6, "0,0 30,-15")
            .Flame.Line(3, "0,-76 0,-124")
            .Oval(0, -130, 12);

    /// <summary>
    /// The fourth thin bar, at 395, is hidden within the thick crossbar from 392 to 406.
    /// </summary>
    public static Cut TallWindow() =>
        new Cut()
            .Box(-126, -16, 252, 636)
            .Sky.Box(-110, 0, 220, 604)
            .Body.Box(-110, 392, 220, 14)
            .Repeat(2, (window, i) => window.Box(-40 + i * 74, 0, 6, 604))
            .Repeat(5, (window, i) => window.Box(-110, 98 + i * 99, 220, 5));

    /// <summary>
    /// Pointed does not return to its first point, so -27,0 is added to draw the left side of each
    /// panel. It is half of the width 54 and must change with it.
    /// </summary>
    public static Cut MastersDesk() =>
        new Cut()
            .Box(-150, 0, 300, 22)
            .Shape("-118,20 118,20 126,186 -126,186")
            .Box(-144, 184, 288, 16)
            .Slit.Repeat(3, (desk, i) => desk.Put(new Cut().Slit.Line(2, Ep2Infirmary.Pointed(54, 120) + " -27,0"), -72 + i * 72, 44))
            .Body.Line(4, "-160,24 ~-150,150 ~-138,214 -120,204");

    public static Cut Diary() => new Cut().Put(Ep2Lobby.OpenRegister(), size: .9f).Accent.Line(5, "0,20 ~10,-4 6,-36");

    /// <summary>A shelf of toys, each with its label: a boat, a drum, a top, a hoop and a kite.</summary>
    public static Cut Confiscated() =>
        new Cut()
            .Box(-150, 0, 300, 12)
            .Box(-150, 170, 300, 12)
            .Shape("-120,0 -120,-40 -90,0")
            .Shape("120,0 120,-40 90,0")
            .Shape("-126,40 -10,40 -30,12 -110,12")
            .Line(4, "-70,40 -70,150")
            .Pale.Shape("-65,48 -16,48 -65,146")
            .Shape("-75,48 -116,48 -75,124")
            .Accent.Box(30, 12, 90, 66, 5)
            .Pale.Line(3, "32,70 48,20 66,70 84,20 102,70 118,20")
            .Body.Line(5, "40,80 112,122")
            .Ring(-76, 248, 62, 7)
            .Accent.Shape("-76,182 -46,222 ~-76,238 -106,222")
            .Body.Line(5, "-76,236 -76,254")
            .Accent.Shape("60,182 124,290 84,350 20,306")
            .Body.Line(3, "60,182 84,350")
            .Line(3, "20,306 124,290")
            .Repeat(4, (shelf, i) => shelf.Put(Label(), -70 + i % 2 * 132, 4 + i / 2 * 170, turn: 12 - i * 9));

    /// <summary>
    /// Even threads go left and odd ones right, in nine pairs. Each pair is 11.6 higher and 4.6
    /// further in, which follows the slanting edge from 230 at the front to 190 at the back.
    /// </summary>
    public static Cut Carpet() =>
        new Cut()
            .Accent.Shape("-230,0 230,0 190,100 -190,100")
            .Flame.Line(2.5f, "-206,10 206,10 174,90 -174,90 -206,10")
            .Shade.Shape("-150,50 0,18 150,50 0,82")
            .Flame.Shape("-50,50 0,38 50,50 0,62")
            .Pale.Repeat(18, (fringe, i) =>
                fringe.Line(2, $"{(i % 2 * 2 - 1) * (229 - i / 2 * 4.6f)},{3 + i / 2 * 11.6f} {(i % 2 * 2 - 1) * (243 - i / 2 * 4.6f)},{2 + i / 2 * 11.6f}")
            );

    /// <summary>The carpet, rolled up at the right of where it lay.</summary>
    public static Cut CarpetAside() =>
        new Cut()
            .Accent.Shape("150,4 200,4 170,100 126,100")
            .Shape("184,40 146,116 ~172,142 ~208,126 252,40")
            .Flame.Line(3, "178,58 ~206,84 242,62")
            .Line(3, "156,100 ~184,124 216,108")
            .Accent.Oval(218, 34, 35)
            .Deep.Line(3.5f, "190,8 ~236,12 ~242,46 ~212,58 ~197,34 ~216,21 ~228,36 216,40");

    public static Cut BaredTrapdoor() => new Cut().Put(Building.Trapdoor(), -30, 8, 1.4f).Put(CarpetAside());

    /// <summary>
    /// The steps stand 60 apart in front and 50 at the back, and each is 10 shorter than the one
    /// before, from 88 down to 58.
    /// </summary>
    public static Cut OpenTrapdoor() =>
        new Cut()
            .Shape("-200,6 140,6 100,98 -160,98")
            .Flame.Shape("-178,16 118,16 86,88 -146,88")
            .Shade.Repeat(4, (steps, i) => steps.Shape($"{-170 + i * 60},16 {-146 + i * 60},16 {-124 + i * 50},{88 - i * 10} {-142 + i * 50},{88 - i * 10}"))
            .Body.Shape("140,6 100,98 150,300 196,230")
            .Lamp(-30, 50, 300);

    /// <summary>Four boys and their master; of the smallest only the boots.</summary>
    public static Cut ClassPhotograph() =>
        new Cut()
            .Pale.Box(-400, 0, 800, 540, 6)
            .Tone(.66f)
            .Box(-374, 26, 748, 488)
            .Tone(.5f)
            .Box(-374, 26, 748, 70)
            .Repeat(2, (wall, i) => wall.Put(new Cut().Tone(.8f).Shape(Ep2Infirmary.Pointed(130, 320)), -250 + i * 250, 170))
            .Put(People.YoungVerare.Draw(Pose.Idle with { NearHand = new(-84, -110), FarHand = new(90, -110) }), 0, 66)
            .Put(People.YoungZavavir.Draw(Pose.Talk), -104, 44)
            .Shade.Oval(-84, 240, 22, 9)
            .Put(Ep2Attic.YoungZiridur.Draw(Pose.Idle with { Nod = 20 }), -270, 44)
            .Put(People.YoungVaraza.Draw(Pose.Idle with { Holds = Held.Book }), 116, 44, flip: true)
            .Deep.Shape("200,514 374,514 374,84 250,84 ~236,300")
            .Repeat(2, (boots, i) => boots.Put(new Cut().Deep.Shape("0,50 0,16 ~-16,10 -20,0 22,0 22,50"), 282 + i * 46, 44));

    /// <summary>
    /// The string starts at y 6 above 0,0, so a label put at a shelf's height overlaps the board
    /// and hangs below it.
    /// </summary>
    static Cut Label() => new Cut().Line(2, "0,6 0,-16").Pale.Shape("0,-14 10,-22 10,-50 -10,-50 -10,-22");
}

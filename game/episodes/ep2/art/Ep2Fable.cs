/*
 * Draws the players and sets of a silent film, each as a Cut begun anew on every call, so nothing
 * is shared and the methods may be called in any order. Within a chain the order does matter:
 * later shapes cover earlier ones, and a chosen tone or colour holds until the next is chosen.
 * Small drawings such as ears and hats are placed into larger ones with Put, which moves, scales
 * and turns them whole. Graves and rabbits vary by remainders of their index, not by chance, so
 * their places repeat exactly.
 */
namespace Lantern.Art;

/// <summary>The players and sets of the silent film. Players face right; a set has its 0,0 in the middle of the screen's lower edge.</summary>
public static class Ep2Fable
{
    /// <summary>In the inspector's hat and tie.</summary>
    public static Cut Rabbit(bool leaps = false)
    {
        // Put turns a whole cut, so the leaping trunk is an oval in a cut of its own: the 28 tilts
        // it alone, while legs and tail keep the rabbit's untilted coordinates.
        var body = leaps
            ? new Cut().Put(new Cut().Oval(0, 0, 66, 34), -6, 70, turn: 28).Taper(30, 9, "-44,50 ~-70,22 -112,6").Taper(14, 8, "36,80 80,58").Oval(-70, 62, 15)
            : new Cut().Shape("~-44,6 ~-54,52 ~-20,104 ~16,124 ~36,84 ~34,36 ~20,4").Oval(12, 8, 44, 9).Taper(14, 8, "24,84 ~48,70 52,54").Oval(-58, 24, 15);
        // One head serves both poses. It comes after the body because its tie hangs 68 below the
        // head's own 0,0 and would otherwise vanish behind the chest. Nothing links these numbers
        // to the body, so move them when its outline moves.
        return body.Put(RabbitsHead(), leaps ? 58 : 20, leaps ? 120 : 138, turn: leaps ? 16 : 0);
    }

    /// <summary>
    /// Both ears stand on y 0, so the point given to Put is where they join a head. They differ
    /// from each other, so a flipped pair looks different: Audience flips the even ones and turns
    /// them by -12, 1, -10, 3 and so on.
    /// </summary>
    public static Cut Ears() => new Cut().Shape("-10,0 ~-34,50 ~-34,104 ~-10,60 0,0").Shape("2,0 ~0,60 ~20,106 ~46,92 52,70 ~28,84 ~22,50 14,0");

    /// <summary>In cassock and biretta, with a lantern to hold out or nothing more to hold.</summary>
    public static Cut Fox(bool lantern)
    {
        // The tail comes first so that the cassock, drawn over its root, hides where it begins.
        var fox = new Cut()
            .Shape("-60,30 ~-130,30 ~-196,90 ~-204,170 -170,240 ~-150,170 ~-110,120 -50,96")
            .Pale.Shape("-202,160 ~-196,196 -170,240 ~-160,196 -146,164 -164,176 -172,154 -186,176")
            .Body.Shape("-76,0 ~-62,150 ~-44,260 ~0,300 ~40,250 ~50,130 72,0")
            .Shape("-30,276 ~-36,320 -44,386 -10,350 ~24,346 ~52,322 112,304 ~106,292 ~50,282 20,268")
            .Oval(110, 302, 7)
            .Put(Biretta(), 12, 344, turn: -8)
            .Pale.Shape("24,322 ~34,328 48,318 ~36,317")
            .Shape("100,293 ~50,296 ~14,304 -6,290 24,274 ~54,284")
            .Accent.Shape("-56,176 46,170 48,150 -58,156")
            .Shape("20,156 36,156 44,60 26,66");
        // Body is chosen again because the sash left Accent in force. The lantern is placed 92
        // below the hand at 136,226, so hand, lantern and the scale of .86 must be changed
        // together.
        return lantern
            ? fox.Body.Taper(34, 14, "0,250 ~60,206 136,226").Put(Items.Lantern(lit: true).Unlit(), 138, 134, .86f)
            : fox.Body.Taper(34, 14, "0,250 ~50,200 76,256");
    }

    public static Cut Biretta() => new Cut().Shape("-24,0 24,0 30,30 14,28 0,42 -14,28 -30,30").Accent.Oval(0, 46, 8);

    /// <summary>A mole with crape on his hat and a spade on his shoulder.</summary>
    public static Cut Mole(float step = 0) =>
        new Cut()
            .Line(8, "60,130 -110,290")
            .Put(new Cut().Shape("-26,0 26,0 26,56 ~0,80 -26,56"), -104, 284, turn: 46)
            .Body.Shape("~-70,20 ~-96,110 ~-50,210 ~20,244 ~70,222 142,192 ~80,172 ~76,100 ~54,20")
            .Oval(-26 - step * 22, 10, 34, 11)
            .Oval(34 + step * 22, 10, 34, 11)
            .Put(Hat.Top.Front(), 22, 208, 1.15f)
            .Body.Taper(10, 3, "-4,262 ~-40,250 -70,212")
            .Accent.Oval(142, 193, 9)
            .Pale.Ring(72, 208, 10, 3)
            .Oval(88, 122, 17, 20)
            .Repeat(4, (claws, i) => claws.Taper(7, 2, $"94,{108 + i * 9} 124,{100 + i * 14}"));

    /// <summary>A present of a telling shape.</summary>
    public static Cut Box() =>
        new Cut().Shape("-170,20 -90,0 170,26 170,100 -90,126 -170,106").Accent.Shape("-12,8 14,10 14,116 -12,118").Box(-170, 54, 340, 18);

    /// <summary>
    /// The caller must lift it to close Box: raised by 108, its points -90,18 and 176,-8 come to
    /// 126 and 100, the heights of the box's rim there. It reaches 6 beyond the box on either side.
    /// </summary>
    public static Cut Lid() =>
        new Cut()
            .Shape("-176,0 -90,18 176,-8 176,10 -90,38 -176,18")
            .Accent.Shape("0,26 ~-40,76 ~-72,54 ~-46,30")
            .Shape("0,26 ~44,74 ~76,46 ~46,24")
            .Oval(0, 30, 12);

    /// <summary>The road to the school, under a large moon.</summary>
    public static Cut Road() =>
        new Cut()
            .Tone(.96f)
            .Oval(330, 430, 200)
            .Tone(.5f)
            .Shape("-640,0 -640,260 ~-400,300 ~-100,220 ~300,200 640,260 640,0")
            .Put(Nature.Tree(420, 9, .15f).Silhouette(.28f), -470, 120)
            .Body.Shape("230,230 230,340 218,340 262,400 322,400 360,446 398,400 470,400 470,430 488,430 488,400 530,340 518,340 518,230")
            .Put(Ep2Penance.Bellcote(), 360, 410, .6f)
            .Tone(.6f)
            .Repeat(4, (windows, i) => windows.Box(256 + i * 46 + i / 2 * 56, 300, 16, 34, 7))
            .Flame.Box(346, 246, 30, 62)
            .Body.Shape("-640,0 -640,90 ~-300,110 ~0,170 ~300,244 ~480,246 640,210 640,0");

    /// <summary>The carpet turned back, and twelve steps under it.</summary>
    public static Cut Stair() =>
        new Cut()
            .Shape("-640,0 -640,500 -440,500 -440,0")
            .Repeat(12, (steps, i) => steps.Box(-441 + i * 64, 0, 65, 464 - i * 36))
            .Box(0, 0, 640, 34)
            .Shape("-200,500 640,500 640,330 ~520,430 ~200,466 -200,476")
            .Accent.Box(-120, 500, 640, 12)
            .Oval(-130, 534, 34)
            .Body.Ring(-130, 534, 20, 3)
            .Ring(-130, 534, 8, 3)
            .Repeat(3, (desks, i) => desks.Put(School.SchoolDesk().Silhouette(), 60 + i * 190, 512, .8f))
            .Flame.Shape("500,34 600,34 600,220 ~550,270 500,220");

    /// <summary>
    /// The first outline follows the screen's edge and returns along the vault, so the middle stays
    /// open. The iris joins the eye before Silhouette, so that both take the one tone.
    /// </summary>
    public static Cut Den() =>
        new Cut()
            .Shape("-640,0 -640,700 640,700 640,0 600,0 600,300 ~440,580 ~0,680 ~-440,580 -600,300 -600,0")
            .Box(-640, 0, 1280, 70)
            .Put(Ep2Cellar.ChalkEye().Put(Ep2Cellar.Iris()).Silhouette(.42f), -90, 500, .5f);

    /// <summary>
    /// The crosses stand 180 apart from -560 to 520. Their size argument cycles through 80, 100 and
    /// 120, and the turn comes to -10, -3, 4, -9, -2, 5 and -8.
    /// </summary>
    public static Cut Churchyard() =>
        new Cut()
            .Tone(.52f)
            .Shape("-640,0 -640,240 ~-300,290 ~200,220 640,280 640,0")
            .Repeat(7, (graves, i) => graves.Put(Ep2Penance.Cross(80 + i % 3 * 20).Silhouette(.52f), -560 + i * 180, 216, turn: i * 7 % 20 - 10))
            .Put(Nature.Tree(460, 21, .25f).Silhouette(.42f), -560, 200)
            .Put(Lights.Crescent(70).Silhouette(.96f), 60, 540);

    /// <summary>The earth of the churchyard, which lies before whatever sinks into it.</summary>
    public static Cut Earth() => new Cut().Box(-640, 0, 1280, 170).Put(Woods.Grasses(1240, 34), 0, 166);

    /// <summary>A title card, without its words.</summary>
    public static Cut Card() =>
        new Cut()
            .Tone(-1)
            .Box(-640, 0, 1280, 700)
            .Pale.Line(4, "-500,70 500,70 560,130 560,570 500,630 -500,630 -560,570 -560,130 -500,70")
            .Line(1.5f, "-494,84 494,84 546,136 546,564 494,616 -494,616 -546,564 -546,136 -494,84")
            .Put(Ears().Silhouette(.9f), -6, 510, .7f)
            .Put(Ironwork.Palmette(26, 3).Silhouette(.9f), 0, 110);

    /// <summary>A row of rabbits from behind, who have seen it before.</summary>
    public static Cut Audience() =>
        new Cut().Repeat(13, (row, i) =>
            row.Put(new Cut().Oval(0, 0, 74, 96).Oval(0, 112, 44, 40).Put(Ears(), 0, 136, 1.15f, i * 13 % 24 - 12, i % 2 == 0), (i - 6) * 152, i * 5 % 3 * 22)
        );

    /// <summary>
    /// The ears come first, so that the head covers their feet; the eye follows the brim, which
    /// could otherwise hide it.
    /// </summary>
    static Cut RabbitsHead() =>
        new Cut()
            .Put(Ears(), -8, 30)
            .Shape("~-28,0 ~-14,28 ~20,24 ~46,-4 ~24,-22 ~-12,-22")
            .Put(Hat.Brim.Front(), 0, 4, .9f)
            .Pale.Oval(20, 4, 5)
            .Accent.Shape("4,-22 16,-24 24,-58 14,-68 6,-56");
}

/*
 * Builds the hospice front from the back forwards, and a few small props that do not depend on it.
 * Front lays down chimneys, wall and bands, then corner stones and windows, and sets the portico
 * over the middle last. Calls on a Cut add to that same Cut, so a statement whose result is
 * dropped still changes the house, and the order of statements is the order of painting.
 */
namespace Lantern.Art;

/// <summary>The hospice from outside, and the small things of those who live in it.</summary>
public static class Ep2Hospice
{
    /// <summary>For a pale paper: it is whitewashed. The door is left out.</summary>
    public static Cut Front()
    {
        // The chimneys are given for the right side only; Pair supplies the left. Body then
        // returns to the wall's own colour.
        var house = new Cut().Pair(new Cut().Tone(-.22f).Box(390, 900, 180, 230).Box(370, 1100, 220, 34)).Body.Box(-750, 0, 1500, 900);
        house
            .Tone(-.3f)
            .Box(-760, 0, 1520, 60)
            .Tone(-.2f)
            .Box(-750, 846, 1500, 30)
            .Box(-750, 500, 1500, 16)
            .Lift.Box(-780, 872, 1560, 30)
            .Box(-764, 514, 1528, 16);
        // Odd stones start 34 further in and are 34 wider, so both kinds end at 750, the wall's
        // edge. The last one spans 784 to 838 and stops short of the band at 846.
        house.Pair(new Cut().Tone(-.12f).Repeat(13, (quoins, i) => quoins.Box(690 - i % 2 * 34, 64 + i * 60, 60 + i % 2 * 34, 54, 3)));
        // Index numbers the four columns from 0, so only the upper window at x 410 is lit.
        foreach (var (i, x) in new[] { -590, -410, 410, 590 }.Index())
            house.Put(Window(lit: false), x, 150).Put(Window(lit: i == 2), x, 570, .84f);
        return house.Put(Portico());
    }

    public static Cut Mailbox(bool full) =>
        new Cut()
            .Shape("-22,0 22,0 9,30 8,190 -8,190 -9,30")
            .Pair(new Cut().Line(5, "8,140 ~30,156 40,190"))
            .Accent.Shape("-50,188 50,188 50,280 -50,280")
            .Shade.Box(28, 188, 22, 92)
            .Body.Shape("-66,274 66,274 ~30,300 0,328 ~-30,300")
            .Oval(0, 334, 8)
            .Box(-32, 246, 58, 9)
            .Put(full ? new Cut().Pale.Shape("-28,248 20,248 8,216 -40,228") : new Cut().Box(-32, 196, 58, 38).Accent.Shape("-32,196 26,196 32,164 -38,164"));

    public static Cut Hammer() => new Cut().Box(-10, -4, 74, 8).Box(52, -20, 20, 40);

    public static Cut Shovel() => new Cut().Box(-70, -4, 170, 8).Shape("96,-20 140,-16 156,0 140,16 96,20");

    public static Cut Quill() => new Cut().Pale.Taper(2, 9, "8,-14 -14,40");

    /// <summary>
    /// The star is drawn with a reach of 1 and scaled by size, while the centre is already in final
    /// units: at 14 the rays reach 14 and the centre 3.5.
    /// </summary>
    public static Cut Glint(float size = 14) =>
        new Cut().Put(new Cut().Flame.Shape("0,1 .2,.2 1,0 .2,-.2 0,-1 -.2,-.2 -1,0 -.2,.2"), size: size).Pale.Oval(0, 0, size / 4);

    static Cut Window(bool lit)
    {
        var frame = new Cut()
            .Tone(-.22f)
            .Box(-72, -26, 144, 14)
            .Lift.Box(-76, -14, 152, 14)
            .Shape("-68,272 68,272 80,296 -80,296")
            .Tone(-.66f)
            .Box(-60, 0, 120, 270);
        if (lit)
            return frame
                .Flame.Box(-52, 8, 104, 254)
                .Tone(-.66f)
                .Box(-3, 0, 6, 270)
                .Box(-60, 130, 120, 8)
                .Oval(-22, 84, 15, 19)
                .Shape("-52,8 8,8 ~0,56 -22,72 ~-46,56");
        // Eleven rows, 23 apart, end at 250 within the opening of 270; the two leaves leave a gap
        // of 10 between them.
        return frame.Tone(-.44f).Repeat(11, (slats, i) => slats.Box(-52, 14 + i * 23, 47, 6).Box(5, 14 + i * 23, 47, 6));
    }

    /// <summary>
    /// The stroke across BOYS must follow the lettering to strike it out. The flutes lean inwards
    /// with the column, from 222, 238 and 254 at the foot to 225, 238 and 251.
    /// </summary>
    static Cut Portico() =>
        new Cut()
            .Tone(-.2f)
            .Box(-290, 0, 600, 600)
            .Tone(-.34f)
            .Shape("-290,600 310,600 310,470 -290,560")
            .Pair(
                new Cut()
                    .Tone(.14f)
                    .Shape("204,30 272,30 264,570 212,570")
                    .Box(190, 0, 96, 34)
                    .Box(194, 562, 88, 26)
                    .Body.Repeat(3, (flutes, i) => flutes.Line(4, $"{222 + i * 16},44 {225 + i * 13},552"))
            )
            .Tone(.12f)
            .Box(-306, 586, 612, 110)
            .Tone(-.3f)
            .Shape("-350,690 350,690 0,868")
            .Tone(.14f)
            .Shape("-340,700 340,700 0,860")
            .Tone(-.14f)
            .Shape("-250,718 250,718 0,834")
            .Tone(-.4f)
            .Inlay(new Cut().Put(Lettering("BOYS", 70), 0, 732))
            .Tone(.06f)
            .Taper(20, 9, "-124,742 ~0,756 126,760")
            .Put(new Cut().Tone(-.72f).Inlay(Lettering("INCURABLES", 70)), 0, 616);
}

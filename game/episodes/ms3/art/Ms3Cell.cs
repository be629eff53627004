namespace Lantern.Art;

/// <summary>Ms Parnell, and what she has kept.</summary>
public static class Ms3Cell
{
    /// <summary>She has had her hat on for some time.</summary>
    public static readonly Figure Parnell = new()
    {
        Height = 370,
        Girth = .9f,
        Skirt = 170,
        Flare = 22,
        Hat = Hat.Bonnet,
        Marks = Marks.Glasses | Marks.Scarf,
        Nose = .9f,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Wide, Lips.Red, Wrinkled: true),
        Neck = 10,
    };

    /// <summary>A porter's chair, so high and wide that a picture of her in it covers any other.</summary>
    public static Cut Chair() => new Cut().Tone(.3f).Shape("-134,0 -110,300 ~-80,372 ~0,396 ~80,372 110,300 134,0");

    public static Cut Seated(Pose pose) => Chair().Put(Parnell.Draw(pose));

    /// <summary>Pasted over, but for a hatch.</summary>
    public static Cut TicketWindow() =>
        new Cut().Box(-100, 0, 200, 330).Lift.Box(-86, 14, 172, 302).Sky.Shape("-44,14 -44,70 ~0,104 44,70 44,14").Body.Box(-120, -12, 240, 16);

    public static Cut CashBox() => new Cut().Accent.Box(-44, 0, 88, 46, 4).Body.Box(-44, 30, 88, 3).Line(4, "-16,46 ~0,60 16,46").Flame.Oval(0, 22, 4);

    public static Cut PalePatch() => new Cut().Tone(.7f).Box(-60, 0, 120, 170).Deep.Oval(0, 180, 4);

    /// <summary>The Star, over water; all the way up the screen.</summary>
    public static Cut TarotCard() =>
        new Cut()
            .Pale.Box(-210, 0, 420, 680, 22)
            .Deep.Box(-180, 110, 360, 540)
            .Repeat(8, (card, i) => card.Put(new Cut().Flame.Shape($"-20,0 0,{130 - i % 2 * 50} 20,0"), 0, 470, turn: i * 45))
            .Pale.Repeat(3, (card, i) => card.Line(4, $"-160,{150 + i * 40} ~-80,{170 + i * 40} ~0,{150 + i * 40} ~80,{170 + i * 40} 160,{150 + i * 40}"))
            .Put(Pictures.Lettering("XVII", 60, dark: true), 0, 34);
}

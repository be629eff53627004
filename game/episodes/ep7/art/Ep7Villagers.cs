namespace Lantern.Art;

/// <summary>The old stagehands, and what the pageant makes them wear.</summary>
public static class Ep7Villagers
{
    public static readonly Figure Boatman = new()
    {
        Height = 350,
        Girth = 1.45f,
        Belly = 16,
        Stoop = 9,
        Skirt = 130,
        Flare = 30,
        Brow = -.7f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Smirk, Wrinkled: true),
        Hat = new(SouWester),
        Mask = new(ChinBeard),
        Held = new(Oar) { Carriage = new(104, -70), Rests = true },
    };

    public static readonly Figure Messenger = new()
    {
        Height = 410,
        Girth = .7f,
        Skirt = 36,
        Flare = 30,
        Neck = 16,
        Stoop = -7,
        Brow = -.9f,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Wide, Lips.Grim, Wrinkled: true),
        Hat = new(PlumedCap),
        Marks = Marks.Sash,
        Behind = () => new Cut().Shape("4,116 -26,108 ~-56,50 -84,-10 ~-46,-4 -16,-14"),
    };

    public static readonly Figure Teacher = new()
    {
        Height = 405,
        Girth = .74f,
        Belly = -6,
        Skirt = 178,
        Flare = 36,
        Neck = 12,
        Stoop = -4,
        Brow = .4f,
        Features = new(Noses.Hooked, Jaw.Fine, Eyes.Narrow, Lips.Level, Wrinkled: true),
        Hair = Hair.Bun,
        Hat = new(() => new Cut().Flame.Line(4, "-58,14 -20,62")),
        Marks = Marks.Glasses | Marks.Collar,
    };

    public static readonly Figure Flyman = new()
    {
        Height = 420,
        Girth = 1.35f,
        Head = .92f,
        Skirt = 20,
        Features = new(Noses.Snub, Jaw.Square, Eyes.Hollow, Lips.Level),
        Hat = Hat.Cap,
        Marks = Marks.Moustache,
    };

    public static readonly Figure Dresser = new()
    {
        Height = 315,
        Girth = 1.2f,
        Skirt = 170,
        Flare = 44,
        Stoop = 12,
        Features = new(Noses.Snub, Jaw.Jowls, Eyes.Beady, Lips.Level, Wrinkled: true),
        Hat = Hat.Bonnet,
        Mask = new(() => new Cut().Repeat(3, (cut, i) => cut.Deep.Line(2, $"18,-22 50,{-12 - i * 11}").Accent.Oval(51, -12 - i * 11, 3.5f))),
        Behind = () => new Cut().Flame.Line(7, "16,116 ~34,70 ~30,20 40,-30"),
    };

    /// <summary>A scene-shifter in a pantomime skin: his own legs come out below, and the tail runs on a castor.</summary>
    public static readonly Figure Dragon = new()
    {
        Height = 430,
        Girth = 1.25f,
        Skirt = 20,
        Stoop = 5,
        Hat = new(() => DragonHead().Sized(1.25f)) { IsWholeHead = true },
        Behind = WingsAndTail,
        Before = Scales,
    };

    /// <summary>The flyman with his rope, which stands up straight in the air and ends there.</summary>
    public static Cut FlymanStandingBy() =>
        Flyman
            .Draw(Pose.Idle with { Lean = -6, Nod = -18, FarFoot = new(44, 0), NearHand = new(92, -16), FarHand = new(84, 36) })
            .Lift.Line(6, "60,6 ~130,8 ~110,22 ~70,16 98,50 86,500")
            .Repeat(3, (cut, i) => cut.Line(3, $"86,500 {74 + i * 12},{524 + i % 2 * 8}"));

    /// <summary>One of five understudies of the crows, each with the habit that he is known by.</summary>
    public static Cut Understudy(int number)
    {
        var who = Masked(number);
        return number switch
        {
            1 => who.Draw(Pose.Idle with { Nod = -14, FarFoot = new(40, 0) }).Accent.Oval(2, 9, 28, 11).Oval(52, 9, 28, 11),
            2 => who.Draw(Pose.Idle with { Lean = 16, Nod = 16, NearHand = new(66, 6), Holds = new(() => new Cut().Put(Wing(), 0, 20, .7f, 20)) }),
            3 => who.Draw(Pose.Reading with { Nod = 22, NearHand = new(86, -64), Holds = new(PaperWatch) }),
            4 => who.Draw(Pose.Talk),
            _ => who.Draw(Pose.Idle),
        };
    }

    /// <summary>In a crow's beak and a feathered cloak. The fifth beak is not of paper.</summary>
    public static Figure Masked(int number) =>
        new()
        {
            Height = number == 5 ? 470 : 330 + number * 47 % 80,
            Girth = number == 5 ? .8f : .9f + number % 3 * .22f,
            Skirt = 140,
            Flare = 26,
            Stoop = number == 5 ? 12 : 0,
            Hat = new(() => CrowHead(number == 5)) { IsWholeHead = true },
            Behind = () => new Cut().Put(Wing(), -6, 116),
        };

    public static Cut DragonHead() =>
        new Cut()
            .Flame.Taper(16, 2, "-20,40 ~-44,78 -92,96")
            .Taper(14, 2, "4,44 ~-8,88 -44,122")
            .Deep.Shape("-30,20 -88,44 -62,10 -100,-4 -60,-20 -84,-50 -30,-40")
            .Shape("10,0 120,0 100,-44 10,-40")
            .Pale.Oval(42, -18, 13, 15)
            .Deep.Oval(41, -15, 2.4f)
            .Oval(50, -15, 2.4f)
            .Flame.Taper(12, 3, "70,-30 ~112,-24 ~140,-36 172,-20")
            .Accent.Shape("-36,-56 ~-50,0 ~-28,48 ~24,56 56,34 ~96,30 ~118,50 ~142,36 140,4 ~80,2 24,-2 20,-34 ~70,-44 124,-46 ~104,-68 ~30,-70")
            .Pale.Repeat(4, (cut, i) => cut.Shape($"{68 + i * 18},4 {76 + i * 18},-14 {84 + i * 18},4"))
            .Repeat(3, (cut, i) => cut.Shape($"{70 + i * 18},-46 {77 + i * 18},-33 {84 + i * 18},-46"))
            .Oval(14, 28, 18)
            .Deep.Oval(21, 25, 7)
            .Oval(124, 30, 6, 4)
            .Taper(9, 3, "-8,40 ~12,52 36,52");

    static Cut WingsAndTail()
    {
        var skin = new Cut()
            .Flame.Shape("-20,80 -70,220 -210,240 ~-172,190 -206,140 ~-156,128 -160,70 ~-110,84 -84,40")
            .Deep.Line(8, "-20,80 -70,220 -210,240")
            .Line(4, "-206,140 -70,220 -160,70")
            .Line(4, "-70,220 -84,40");
        foreach (var (x, y, size) in new[] { (-66, 8, 1f), (-104, -34, .9f), (-148, -66, .8f), (-196, -80, .65f), (-240, -72, .5f) })
            skin.Put(new Cut().Deep.Shape("-24,-16 -18,48 26,-4"), x, y, size);
        return skin
            .Deep.Line(5, "-200,-100 -204,-146")
            .Ring(-204, -146, 15, 5)
            .Accent.Taper(100, 10, "-10,20 ~-70,-44 ~-150,-94 ~-240,-86 -290,-30")
            .Shape("-316,-40 -306,22 -262,-22")
            .Shape("30,120 -34,124 ~-62,60 -60,-20 ~0,-52 ~56,-20 ~62,60")
            .Shade.Repeat(6, (cut, i) =>
                cut.Line(
                    3,
                    $"{-60 - i * 30},{-34 - MathF.Min(i, 3) * 16} ~{-72 - i * 30},{-44 - MathF.Min(i, 3) * 15} {-66 - i * 30},{-60 - MathF.Min(i, 3) * 12}"
                )
            );
    }

    static Cut Scales() =>
        new Cut()
            .Accent.Shape("26,124 -30,124 ~-50,50 ~-40,-30 ~10,-46 ~56,-14 ~58,60")
            .Flame.Shape("26,116 ~58,66 ~62,0 26,-42 ~24,30")
            .Shade.Repeat(6, (cut, i) => cut.Line(3, $"26,{i * 22 - 20} {56 - Math.Abs(i - 2) * 4},{i * 22 - 24}"));

    static Cut CrowHead(bool real)
    {
        var head = new Cut().Shape("-34,-56 ~-40,0 -52,30 -30,30 -34,52 ~0,44 ~30,22 26,-50");
        return real
            ? head.Shape("20,26 ~80,14 128,-30 ~70,-18 20,-20").Flame.Oval(12, 12, 5)
            : head.Pale.Shape("2,28 ~56,18 116,-28 ~56,-18 4,-20 ~-6,4").Line(2.5f, "0,6 -38,12").Deep.Oval(16, 8, 7).Shade.Line(2, "26,-6 ~64,-6 108,-24");
    }

    static Cut Wing() => new Cut().Repeat(6, (cut, i) => cut.Taper(38, 3, $"0,0 ~{-20 - i * 7},-70 {-14 - i * 20},{-230 + i * 20}")).Fuse();

    static Cut PaperWatch() => new Cut().Flame.Oval(8, 14, 21).Pale.Oval(8, 14, 16).Deep.Line(2.5f, "3,27 8,14 18,14");

    static Cut SouWester() =>
        new Cut().Flame.Shape("-66,-14 ~-40,16 ~-28,46 ~2,56 ~26,40 30,26 48,30 ~30,16 ~-10,14 ~-32,-4").Shade.Line(3, "-34,24 ~0,28 28,28");

    static Cut ChinBeard() => new Cut().Pale.Shape("-18,-8 ~-6,-30 22,-32 ~34,-46 ~14,-62 ~-16,-48").Shade.Line(2, "-12,-20 ~0,-34 22,-33");

    static Cut Oar() => new Cut().Line(8, "0,-220 0,170").Shape("-5,130 ~-18,190 -16,280 16,280 ~18,190 5,130");

    static Cut PlumedCap() => new Cut().Accent.Taper(22, 3, "4,40 ~-20,84 ~-70,90 -96,44").Body.Shape("-28,18 ~-46,32 ~-10,52 ~38,42 26,20");
}

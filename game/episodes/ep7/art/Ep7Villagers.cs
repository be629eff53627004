namespace Lantern.Art;

/// <summary>The old stagehands, and what the pageant makes them wear.</summary>
public static class Ep7Villagers
{
    public static readonly Figure Boatman = People.Fisherman with { Stoop = 10 };
    public static readonly Figure Messenger = new()
    {
        Height = 370,
        Girth = .8f,
        Skirt = 60,
        Hat = Hat.Kepi,
        Marks = Marks.Buttons | Marks.Epaulettes,
        Neck = 10,
    };
    public static readonly Figure Teacher = People.Housekeeper with { Girth = .8f, Hat = Hat.None, Hair = Hair.Bun, Marks = Marks.Glasses | Marks.Collar };
    public static readonly Figure Flyman = new()
    {
        Girth = 1.3f,
        Belly = 14,
        Hat = Hat.Cap,
        Marks = Marks.Apron,
    };
    public static readonly Figure Dresser = People.OldLady with { Hat = Hat.Bonnet, Held = Held.None };
    public static readonly Figure Dragon = new()
    {
        Girth = 1.15f,
        Stoop = 12,
        Hat = new(DragonHead) { IsWholeHead = true },
        Behind = Tail,
    };

    /// <summary>One of five, in a crow's beak.</summary>
    public static Figure Masked(int number) =>
        new()
        {
            Height = 350 + number * 37 % 70,
            Girth = .85f + number % 3 * .2f,
            Skirt = 170,
            Hat = Hat.Hood,
            Mask = new(Beak),
        };

    public static Cut DragonHead() =>
        new Cut()
            .Accent.Shape("-44,-40 -52,20 -84,70 -34,44 -30,88 -4,46 ~40,44 120,22 128,-2 30,-10 112,-34 ~60,-56")
            .Pale.Oval(14, 20, 11)
            .Repeat(4, (cut, i) => cut.Shape($"{50 + i * 18},-6 {57 + i * 18},-20 {64 + i * 18},-4"))
            .Deep.Oval(17, 20, 4);

    static Cut Beak() => new Cut().Pale.Shape("8,22 ~50,14 104,-24 ~50,-14 8,-18").Deep.Oval(22, 8, 5);

    static Cut Tail() =>
        new Cut()
            .Accent.Taper(56, 6, "-20,10 ~-80,-70 ~-150,-130 -230,-110")
            .Repeat(4, (cut, i) => cut.Shape($"-30,{20 + i * 32} -72,{44 + i * 32} -26,{52 + i * 32}"));
}

namespace Lantern.Rooms;

/// <summary>Zavavir at seven, and who has come to see his father off.</summary>
public static class Ms4Cast
{
    static readonly Figure auntFigure = new()
    {
        Height = 430,
        Girth = 1.25f,
        Skirt = 180,
        Flare = 46,
        Hair = Hair.Bun,
        Marks = Marks.Collar | Marks.Cross,
        Brow = .7f,
        Features = new(Noses.Hooked, Jaw.Jowls, Eyes.Narrow, Lips.Grim),
        Stoop = -7,
    };

    static readonly Figure debtorFigure = new()
    {
        Height = 410,
        Girth = .82f,
        Skirt = 60,
        Flare = 6,
        Marks = Marks.Scarf | Marks.Moustache,
        Brow = -1,
        Features = new(Noses.Bulb, Jaw.Weak, Eyes.Wide, Lips.Smirk),
        Stoop = 16,
        Neck = 10,
    };

    static readonly Figure notaryFigure = People.Clerk with { Height = 450, Skirt = 120, Hat = Hat.None, Hair = Hair.Wig, Stoop = -2 };

    public static readonly CharacterTemplate zavavirKid = Regulars.YoungZavavir.As("ZavavirKid", "zavavirKid") with
    {
        Figure = People.YoungZavavir with { Height = 185 },
    };

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zavavirKid];

    // Each stands in the parlour twice, before and after a line has been given, and speaks under a name for each.
    public static CharacterTemplate Aunt(string name) => Mourner(name, auntFigure, new(.9f, .74f, .9f));

    public static CharacterTemplate Cousin(string name) => Mourner(name, People.Girl with { Height = 280, Head = 1.25f }, new(1, .72f, .66f));

    public static CharacterTemplate Debtor(string name) => Mourner(name, debtorFigure, new(.78f, .9f, .68f));

    public static CharacterTemplate Notary(string name) => Mourner(name, notaryFigure, new(.74f, .84f, 1));

    static CharacterTemplate Mourner(string name, Figure figure, Color voice) => new(name, name, figure) { IsExtra = true, Voice = voice };
}

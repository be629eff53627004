namespace Lantern.Art;

// Those who come back. Each can be told from all others as a black shape.
public static partial class People
{
    public static readonly Figure Varaza = new()
    {
        Skirt = 118,
        Flare = 14,
        Hat = Hat.Brim,
        Marks = Marks.Collar | Marks.Tie | Marks.Buttons,
        Nose = 1.2f,
    };

    public static readonly Figure VarazaAtHome = Varaza with { Hat = Hat.None, Skirt = 44, Marks = Marks.Tie | Marks.Buttons };

    public static readonly Figure Zavavir = new()
    {
        Height = 405,
        Skirt = 46,
        Flare = 8,
        Hair = Hair.Wild,
        Marks = Marks.Beard,
        Brow = -1,
        Features = new(Noses.Needle, Jaw.Gaunt, Eyes.Wide, Lips.Grim),
        Stoop = 6,
    };

    /// <summary>A reader by profession.</summary>
    public static readonly Figure Anna = new()
    {
        Height = 385,
        Girth = .88f,
        Skirt = 178,
        Flare = 24,
        Hair = Hair.Bun,
        Marks = Marks.White,
        Nose = .6f,
        Brow = -1,
        Features = new(Noses.Straight, Jaw.Fine, Eyes.Shut, Lips.Level),
        Belly = -6,
        Neck = 6,
    };

    public static readonly Figure Lord = new()
    {
        Height = 425,
        Girth = 1.15f,
        Skirt = 96,
        Flare = 16,
        Hair = Hair.Wig,
        Marks = Marks.Tie | Marks.Buttons | Marks.Cape,
        Held = Held.Cane,
        Brow = .6f,
        Nose = 1.4f,
        Features = new(Noses.Hooked, Jaw.Jowls, Eyes.Shut, Lips.Red),
        Stoop = -9,
        Belly = 26,
    };

    /// <summary>The school's best reader, already with the tie.</summary>
    public static readonly Figure YoungVaraza = new()
    {
        Height = 268,
        Head = 1.36f,
        Girth = .92f,
        Skirt = 42,
        Flare = 4,
        Marks = Marks.Tie | Marks.Buttons,
        Nose = .7f,
        Features = new(Noses.Straight, Jaw.Fine, Eyes.Hollow, Lips.Level),
        Stoop = -2,
        Hat = new(Costumes.SchoolCap),
        Behind = Costumes.Satchel,
    };

    /// <summary>The hair came first.</summary>
    public static readonly Figure YoungZavavir = new()
    {
        Height = 252,
        Head = 1.46f,
        Girth = .84f,
        Skirt = 30,
        Flare = 8,
        Hair = Hair.Wild,
        Marks = Marks.Buttons,
        Nose = .5f,
        Brow = -1,
        Features = new(Noses.Needle, Jaw.Round, Eyes.Wide, Lips.Smirk),
        Stoop = 4,
    };

    /// <summary>The doctor: short, round and wrapped up.</summary>
    public static readonly Figure Zizuvuraz = new()
    {
        Height = 378,
        Girth = 1.2f,
        Head = 1.06f,
        Skirt = 100,
        Flare = 14,
        Hat = Hat.Bowler,
        Mask = new(Costumes.RoundBeard),
        Marks = Marks.Glasses | Marks.Scarf | Marks.Buttons,
        Nose = .6f,
        Brow = -.7f,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Level),
        Belly = 12,
        Neck = -3,
        Behind = Costumes.FlyingScarf,
    };

    /// <summary>The father: the tallest of all, white-haired, in a cape.</summary>
    public static readonly Figure Rirevezer = new()
    {
        Height = 462,
        Girth = .88f,
        Head = .94f,
        Skirt = 136,
        Flare = 6,
        Hair = Hair.Bald,
        Hat = new(Costumes.WhiteMane, Costumes.WhiteManeFromBehind),
        Nose = 1.3f,
        Brow = -1,
        Features = new(Noses.Hooked, Jaw.Gaunt, Eyes.Hollow, Lips.Grim, Wrinkled: true),
        Stoop = -3,
        Neck = 8,
        Behind = Costumes.OperaCape,
        Before = Costumes.Star,
    };

    /// <summary>A child in his father's coat and a paper beard.</summary>
    public static readonly Figure Playwright = new()
    {
        Height = 226,
        Girth = 1.5f,
        Head = 1.7f,
        Skirt = 196,
        Flare = 26,
        Hat = new(Costumes.Quill),
        Mask = new(Costumes.PaperBeard),
        Marks = Marks.Collar,
        Nose = .2f,
        Brow = -.6f,
        Features = new(Noses.Snub, Jaw.Round, Eyes.Wide, Lips.Level),
        Stoop = -5,
        Behind = Costumes.Train,
    };

    /// <summary>The prompter, as long as he was small: he keeps his head in.</summary>
    public static readonly Figure Roro = new()
    {
        Height = 222,
        Girth = .8f,
        Head = 1.55f,
        Skirt = 0,
        Flare = 14,
        Hat = new(Costumes.BowlCut),
        Held = new(Costumes.Chalk),
        Nose = .2f,
        Brow = -1,
        Features = new(Noses.Snub, Jaw.Weak, Eyes.Wide, Lips.Grim),
        Stoop = 19,
        Neck = -9,
    };

    /// <summary>The monsignor, bowed and heavy.</summary>
    public static readonly Figure Verare = new()
    {
        Height = 408,
        Girth = 1.3f,
        Skirt = 184,
        Flare = 24,
        Hair = Hair.Bald,
        Marks = Marks.Sash | Marks.Cross,
        Nose = 1.6f,
        Brow = -.8f,
        Features = new(Noses.Hooked, Jaw.Jowls, Eyes.Hollow, Lips.Grim, Wrinkled: true),
        Stoop = 16,
        Belly = 14,
        Neck = -6,
        Behind = Costumes.ShoulderCape,
    };

    /// <summary>Forty years earlier: upright, under a biretta.</summary>
    public static readonly Figure YoungVerare = Verare with
    {
        Height = 424,
        Girth = 1.06f,
        Flare = 16,
        Hair = Hair.Short,
        Hat = new(Costumes.Biretta),
        Brow = .9f,
        Features = new(Noses.Hooked, Jaw.Square, Eyes.Narrow, Lips.Grim),
        Stoop = -5,
        Belly = 0,
        Neck = 2,
    };

    /// <summary>Bedridden, in a nightcap; hardly there.</summary>
    public static readonly Figure Ziridur = new()
    {
        Height = 366,
        Girth = .72f,
        Skirt = 152,
        Flare = 10,
        Hat = new(Costumes.Nightcap),
        Marks = Marks.White,
        Nose = .9f,
        Brow = -1.2f,
        Features = new(Noses.Straight, Jaw.Weak, Eyes.Hollow, Lips.Level, Wrinkled: true),
        Stoop = 20,
        Neck = 9,
    };

    /// <summary>The undertaker: built like his boxes, with crape on his hat.</summary>
    public static readonly Figure Zuduzev = new()
    {
        Height = 392,
        Girth = 1.5f,
        Head = .98f,
        Skirt = 104,
        Flare = 0,
        Hat = new(Costumes.MourningHat),
        Marks = Marks.Buttons,
        Nose = .8f,
        Brow = .2f,
        Features = new(Noses.Straight, Jaw.Square, Eyes.Narrow, Lips.Level, Wrinkled: true),
        Stoop = 5,
        Neck = -9,
        Before = Costumes.TapeMeasure,
    };

    /// <summary>The usher: thin as a rail, in tails and a pillbox, without a spot of colour.</summary>
    public static readonly Figure ManInBlack = new()
    {
        Height = 446,
        Girth = .7f,
        Head = .9f,
        Skirt = 0,
        Hat = new(Costumes.Pillbox),
        Marks = Marks.Collar | Marks.Buttons,
        Nose = 1.3f,
        Brow = 0,
        Features = new(Noses.Needle, Jaw.Jutting, Eyes.Shut, Lips.Smirk),
        Stoop = 3,
        Neck = 17,
        Behind = Costumes.Tails,
    };

    /// <summary>The spectator who stayed: gaunt, in linen, craning to see.</summary>
    public static readonly Figure Vezir = new()
    {
        Height = 420,
        Girth = .78f,
        Skirt = 70,
        Flare = 6,
        Hair = Hair.Bald,
        Hat = new(Costumes.Wisps),
        Marks = Marks.White,
        Nose = 1,
        Brow = -.5f,
        Features = new(Noses.Straight, Jaw.Gaunt, Eyes.Wide, Lips.Grim),
        Stoop = 11,
        Neck = 20,
        Behind = Costumes.Straps,
    };

    /// <summary>The doctor's friend, most of whom is dinner.</summary>
    public static readonly Figure Rizadavu = new()
    {
        Height = 372,
        Girth = 1.5f,
        Skirt = 50,
        Flare = 6,
        Hat = new(Costumes.Quiff),
        Mask = new(Costumes.Handlebar),
        Held = Held.Cane,
        Marks = Marks.Tie | Marks.Buttons,
        Nose = 1,
        Brow = .3f,
        Features = new(Noses.Bulb, Jaw.Jowls, Eyes.Narrow, Lips.Smirk),
        Stoop = -11,
        Belly = 40,
        Neck = -6,
    };

    /// <summary>Once a ship's surgeon: a great bald head over whiskers and a nightgown.</summary>
    public static readonly Figure Rururi = new()
    {
        Height = 344,
        Girth = 1.12f,
        Head = 1.24f,
        Skirt = 170,
        Flare = 30,
        Hair = Hair.Bald,
        Hat = new(Costumes.Whiskers, Costumes.WhiskersFromBehind),
        Marks = Marks.White,
        Nose = 1.2f,
        Brow = 1,
        Features = new(Noses.Bulb, Jaw.Jutting, Eyes.Beady, Lips.Grim, Wrinkled: true),
        Stoop = 6,
        Belly = 6,
        Neck = -4,
    };

    /// <summary>The collector, laced and tall-hatted, with his playbills on his back.</summary>
    public static readonly Figure Zizevaruv = new()
    {
        Height = 398,
        Girth = .92f,
        Skirt = 84,
        Flare = 30,
        Hat = new(Costumes.TallHat),
        Mask = new(Costumes.Monocle),
        Marks = Marks.Tie,
        Nose = 1.5f,
        Brow = .5f,
        Features = new(Noses.Snub, Jaw.Weak, Eyes.Narrow, Lips.Smirk),
        Stoop = -8,
        Belly = -7,
        Neck = 7,
        Behind = Costumes.Playbills,
    };
}

namespace Lantern.Art;

/// <summary>Who lives or works in the asylum.</summary>
public static class Ep5Inmates
{
    public static readonly Figure Kid = new()
    {
        Height = 250,
        Head = 1.1f,
        Girth = .8f,
        Skirt = 30,
        Hat = Hat.Cap,
        Marks = Marks.Scarf,
        Nose = .6f,
    };
    public static readonly Figure HallGuard = new()
    {
        Height = 385,
        Girth = 1.35f,
        Belly = 30,
        Skirt = 50,
        Hat = Hat.Kepi,
        Marks = Marks.Moustache | Marks.Buttons,
    };
    public static readonly Figure Guardian = new()
    {
        Height = 440,
        Girth = 1.4f,
        Head = .86f,
        Skirt = 90,
        Hair = Hair.Bald,
        Marks = Marks.Apron,
    };
    public static readonly Figure Recruit = new()
    {
        Height = 390,
        Girth = .92f,
        Skirt = 120,
        Hat = Hat.Kepi,
        Marks = Marks.Buttons | Marks.Sash,
    };
    public static readonly Figure Veteran = Recruit with { Stoop = 12, Marks = Marks.Beard | Marks.Epaulettes };
    public static readonly Figure Officer = Recruit with { Height = 430, Marks = Marks.Cape | Marks.Moustache | Marks.Epaulettes };
    public static readonly Figure Painter = new()
    {
        Height = 370,
        Girth = .8f,
        Skirt = 140,
        Flare = 30,
        Neck = 16,
        Hair = Hair.Long,
        Nose = 1.5f,
    };
    public static readonly Figure Collector = new()
    {
        Height = 320,
        Head = 1.2f,
        Stoop = 30,
        Skirt = 60,
        Hair = Hair.Bald,
        Marks = Marks.Glasses,
    };
    public static readonly Figure Watcher = new()
    {
        Height = 410,
        Girth = .75f,
        Skirt = 150,
        Neck = 20,
        Hair = Hair.Short,
        Marks = Marks.Collar,
    };
}

namespace Lantern.Art;

/// <summary>The people of the port.</summary>
public static class Ep6Townsfolk
{
    public static readonly Figure Albino = new()
    {
        Height = 410,
        Girth = .72f,
        Neck = 14,
        Stoop = 8,
        Hair = Hair.Long,
        Nose = .7f,
        Marks = Marks.Collar,
    };
    public static readonly Figure Bosun = new()
    {
        Height = 380,
        Girth = 1.4f,
        Belly = 14,
        Skirt = 40,
        Hat = Hat.Cap,
        Nose = 1.5f,
        Marks = Marks.Beard | Marks.Buttons,
    };
    public static readonly Figure Waitress = new()
    {
        Height = 370,
        Girth = 1.1f,
        Skirt = 176,
        Flare = 44,
        Hair = Hair.Plaits,
        Marks = Marks.Apron,
    };
    public static readonly Figure Pastor = new()
    {
        Height = 440,
        Girth = .85f,
        Skirt = 184,
        Stoop = 18,
        Hair = Hair.Wild,
        Nose = 1.7f,
        Held = Held.Book,
        Marks = Marks.Collar | Marks.Cross,
    };
    public static readonly Figure Landlord = new()
    {
        Height = 450,
        Girth = 1.3f,
        Head = .85f,
        Skirt = 60,
        Hair = Hair.Bald,
        Marks = Marks.Apron | Marks.Moustache,
    };

    public static readonly Held Spyglass = new(() => new Cut().Put(Ep6TownItems.Telescope(), 10, -40, .8f));
    public static readonly Held Match = new(() => new Cut().Pale.Line(3, "0,0 2,22").Flame.Oval(2, 30, 5, 10).Lamp(2, 30, 200, .7f))
    {
        Carriage = new(84, -40),
    };
}

namespace Lantern.Rooms;

/// <summary>The doctor, who is played in episodes 5 to 8.</summary>
public static class SecondSeasonCast
{
    static readonly Figure doctor = new()
    {
        Skirt = 96,
        Flare = 10,
        Hat = Hat.Bowler,
        Marks = Marks.Glasses | Marks.Beard | Marks.Scarf | Marks.Buttons,
    };

    public static readonly CharacterTemplate zizuvuraz = new("zizuvuraz", "Zizuvuraz", doctor);
    public static readonly CharacterTemplate zizuvurazLantern = new("zizuvurazLantern", "ZizuvurazLantern", doctor with { Held = Held.Lamp });

    public static IReadOnlyList<CharacterTemplate> All { get; } = [zizuvuraz, zizuvurazLantern];
}

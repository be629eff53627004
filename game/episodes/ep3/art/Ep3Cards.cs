/*
 * Composes the chapter's emblem: two small houses lean in opposite directions, and the street lamp
 * goes in last, between them.
 */
namespace Lantern.Art;

public static class Ep3Cards
{
    /// <summary>A street lamp between two leaning houses.</summary>
    public static Cut Chapter() =>
        Emblems.Vignette(
            new Cut()
                .Put(House(300, 460, 2, 0).Leaning(.1f), -160, 0, .4f)
                .Put(House(300, 400, 5, 1, Roof.Stepped).Leaning(-.1f), 166, 0, .4f)
                .Put(StreetLamp(560), size: .52f)
        );
}

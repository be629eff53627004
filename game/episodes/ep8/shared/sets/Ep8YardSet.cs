namespace Lantern.Rooms;

/// <summary>The yard: a plaster boy counts under stars on strings, and one light falls on the plot. Each side must be known by the other at a glance.</summary>
public abstract class Ep8YardSet : Ep8SeaSet
{
    /// <summary>Where the hole is, and in the mirror the coffin.</summary>
    protected const float Plot = 1150;

    protected (ObjectBuilder Door, ObjectBuilder Statue, ObjectBuilder Gate) Set()
    {
        Night(Ep8SeaMoods.Slate, 900, 600, stars: 40);
        FlownMoon(660, 290, 190);
        for (var i = 0; i < 11; i++)
            Flown(930 + i * 88, 70 + i * 137 % 290, Ep8Sea.Star(), BehindGlass ? .1f : .92f, .6f + i % 3 * .25f);
        Paste(1100, 660, Ep8Sea.Waves(22), .6f, .4f);
        Paste(1000, 700, Fence(1260, 150), .26f);
        Boards();
        Paste(390, 700, Ep8Rigging.Brace(520, 110), .08f);
        Mass(.9f, "-9,-9 250,-9 408,130 408,704 -9,704");
        Mass(.1f, "-9,-9 240,-9 398,134 398,704 -9,704", low: .56f, Cover.Stone);
        Paste(380, 704, Ivy(520, 2), .04f);
        Gleam(220, 540, 420, 520, .5f, warm: true);
        Paste(300, 300, BracketLantern(), .04f, .6f).Flip();
        Shadow("398,704 -9,704 -9,1000 200,1000", .5f);
        Ray($"{Plot + 200},-20 {Plot + 250},-20 {Plot + 210},780 {Plot - 210},780", .3f, .7f);
        Gleam(Plot, 765, 600, 130, .9f);
        Paste(480, 812, Ep8SeaSchool.Hopscotch().Muted(), .45f);
        // between the cords of the stars
        Paste(1480, BehindGlass ? 300 : 600, BehindGlass ? Ep8Sea.Upended(Ep8SeaSchool.Swing(400)) : Ep8SeaSchool.Swing(620), .05f);
        return (
            Stand(220, PlankDoor(200, 520)).UsedFrom(330, 730),
            Piece(660, 706, Ep8SeaSchool.Statue(BehindGlass ? .5f : .16f, mirrored: BehindGlass)).UsedFrom(500, 750),
            Piece(1760, 704, Gateway()).UsedFrom(1760, 730)
        );
    }

    protected ObjectBuilder StatueCloseUp(string name) => Card(name, Ep8SeaSchool.Plaque()).NotSaved().Hidden();
}

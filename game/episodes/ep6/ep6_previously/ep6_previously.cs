/*
 * Draws the recap as three pages of a logbook, handed to the recap graph as its three full images.
 * Entry gives them the same book, light and handwriting, and only the sketch differs.
 */
namespace Lantern.Rooms;

/// <summary>The last episode in three drawings in a ship's log. Nothing leads here.</summary>
public sealed class ep6_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var recap = new ep6_previously_Component
        {
            FullImage1 = Entry("page1", Ep6Voyage.Stage().Sized(1.8f).Raised(60).Put(Seats(5))),
            FullImage2 = Entry("page2", Ship().Sized(.6f)),
            FullImage3 = Entry("page3", House(420, 380, lit: 0)),
        };
        Labels(480);
        Runs(recap);
    }

    ObjectBuilder Entry(string name, Cut sketch) => Page(name, () =>
        {
            Mood = Ep6HouseMoods.Oakum;
            Backlight(960, 440, 1100, .4f);
            Paste(960, 830, Ep6Voyage.Logbook(), .06f);
            Paste(1320, 690, sketch, .08f);
            // The length is 14 plus line * 7 % 9, which gives 14, 21, 19, 17 and so on up to 22,
            // so the lines end unevenly like real writing.
            for (var line = 0; line < 11; line++)
                Paste(430, 200 + line * 44, Ep6Voyage.Longhand(14 + line * 7 % 9), .25f);
        });
}

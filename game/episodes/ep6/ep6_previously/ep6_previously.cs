namespace Lantern.Rooms;

/// <summary>The last episode in three entries of a ship's log. Nothing leads here.</summary>
public sealed class ep6_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var recap = new ep6_previously_Component
        {
            FullImage1 = Entry("page1", Seats()),
            FullImage2 = Entry("page2", Ship()),
            FullImage3 = Entry("page3", House(420, 380, lit: 0)),
        };
        Labels(480);
        Runs(recap);
    }

    ObjectBuilder Entry(string name, Cut sketch) => Page(name, () =>
        {
            Mood = Moods.Frost;
            Mass(.75f, "300,80 1620,80 1620,840 300,840", low: .5f);
            Paste(960, 780, sketch, .05f);
        });
}

namespace Lantern.Rooms;

/// <summary>The story so far, in three pages of a programme. Nothing leads here.</summary>
public sealed class ep8_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var recap = new ep8_previously_Component
        {
            FullImage1 = Act("act1", Ep8Stagecraft.Audience()),
            FullImage2 = Act("act2", Mansion()),
            FullImage3 = Act("act3", People.Varaza.Draw(Pose.Reading)),
        };
        Labels(480);
        Runs(recap);
    }

    ObjectBuilder Act(string name, Cut subject) => Page(name, () =>
        {
            Mood = Moods.Tallow;
            Mass(.7f, "0,0 1920,0 1920,860 0,860", low: .4f);
            Paste(960, 860, subject, .03f, 1.5f);
        });
}

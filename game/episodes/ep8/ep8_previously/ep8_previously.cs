namespace Lantern.Rooms;

/// <summary>The story so far, in three pages of a programme. Nothing leads here.</summary>
public sealed class ep8_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var recap = new ep8_previously_Component
        {
            FullImage1 = Act(
                "act1",
                Ep8BackstageMoods.Gilding,
                new Cut().Repeat(6, (cut, i) => cut.Put(Ep8Circle.Spectator(coughs: i == 3), i * 230 - 580, 60))
            ),
            FullImage2 = Act("act2", Ep8BackstageMoods.Sea, Drowned()),
            FullImage3 = Act("act3", Ep8BackstageMoods.UnderTheLake, People.Varaza.Draw(Pose.Reading).Put(Ep8Playwright.Drafts(15, 2), -190)),
        };
        Labels(480);
        Runs(recap);
    }

    static Cut Drowned() =>
        new Cut().Put(Ep8Backstage.UpperFront(), 0, -200, .9f).Repeat(6, (cut, i) => cut.Put(Ep8Circle.Fish(), i * 190 - 480, 370 + i * 53 % 110, .6f));

    ObjectBuilder Act(string name, Mood mood, Cut subject) => Page(name, () =>
        {
            Mood = mood;
            Mass(.4f, "0,0 1920,0 1920,860 0,860", low: .8f);
            Ray("820,0 1100,0 1400,860 520,860", .6f, .5f);
            Paste(960, 860, subject, .03f, 1.5f);
            Murk(960, 520, 1200);
            Mass(.02f, "0,860 1920,860 1920,1080 0,1080");
        });
}

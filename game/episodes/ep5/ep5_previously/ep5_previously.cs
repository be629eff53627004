namespace Lantern.Rooms;

/// <summary>The first season in seven cards from the doctor's notes, each a figure in a blot. Nothing leads here.</summary>
public sealed class ep5_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var recap = new ep5_previously_Component
        {
            FullImage1 = Note(1, People.Varaza),
            FullImage2 = Note(2, People.Zavavir),
            FullImage3 = Note(3, People.Zizuvuraz),
            FullImage4 = Note(4, People.Verare),
            FullImage5 = Note(5, People.ManInBlack),
            FullImage6 = Note(6, People.Rirevezer),
            FullImage7 = Note(7, People.VarazaAtHome),
        };
        Labels(480);
        Runs(recap);
    }

    ObjectBuilder Note(int number, Figure who) => Page($"page{number}", () =>
        {
            Mood = Ep5HillMoods.Gaslight;
            Mass(.98f, "330,50 1590,50 1590,860 330,860", low: .86f);
            Paste(
                960,
                840,
                Ep5Practice.Blot(number, (0, 200, 90), (200, 300 + number * 50, 130), (470, 680 - number * 60, 60), (300, 100 + number * 20, 20)),
                .66f
            );
            Paste(960, 850, who.Draw(Pose.Idle), .03f, 1.6f);
        });
}

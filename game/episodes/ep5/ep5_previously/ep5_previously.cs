namespace Lantern.Rooms;

/// <summary>The first season in seven pages of the doctor's notes. Nothing leads here.</summary>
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
            Mood = Moods.Memory;
            Mass(.7f, "0,0 1920,0 1920,860 0,860", low: .4f);
            Paste(960, 860, who.Draw(Pose.Idle), .03f, 1.7f);
        });
}

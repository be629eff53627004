namespace Lantern.Rooms;

/// <summary>The doctor's last case note, over three pictures: the reader, the audience, and himself on his way behind the scenes.</summary>
public sealed class ep8_introduction : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Plate("doctor", Moods.Mist, People.Zizuvuraz.Draw(Pose.Idle, away: true));
        var audience = Plate("audience", Moods.Velvet, Ep8Stagecraft.Audience()).Fades("fade_out", 1.5f, 1, 0);
        var reader = Plate("reader", Moods.Tallow, People.Varaza.Draw(Pose.Reading)).Fades("fade_out", 1.5f, 1, 0);
        Runs(
            new ep8_introduction_Component
            {
                image1 = reader,
                image2 = audience,
                Text = ScreenText("note", 960, 940, 1600, 220, 46).NotSaved(),
                wind_ambient = Point(0, 0).LoopsSound("SFX_WIND_2").With(new QEVAudioSource()),
                text_fade_time = .6f,
            }
        );
    }
}

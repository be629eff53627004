namespace Lantern.Rooms;

/// <summary>A memory: Varaza wakes in the machinery under the stage. Then the reader's chair, the rows of crows, and the sign of the bird.</summary>
public sealed class ep8_f3Awakening : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Memory;
        Backlight(960, 300, 1200);
        Hang(500, 330, Wheel(60));
        Hang(1450, 260, Wheel(44));
        Floor();
        Hang(820, 740, People.Varaza.Draw(Pose.SittingOnFloor)).Size(1.4f).Speaks("Varaza");
        Hang(1300, 740, People.Rirevezer.Draw(Pose.Idle)).Size(1.4f).Flip().Speaks("Rirevezer", Regulars.Rirevezer.Voice);

        // each of these covers all before it
        var chair = Plate("awakening_chair", Moods.Tallow, Armchair(), 2).Hidden();
        var mist = Plate("awakening_mist", Moods.Mist, new Cut().Put(Footlights())).Hidden();
        var memory = new ep8_f3Awakening_Component
        {
            INTERLUDE = chair,
            MIST = mist,
            FOG1 = Row(1),
            FOG2 = Row(2),
            FOG3 = Row(3),
            FOG4 = Row(4),
            SIGN = Plate("awakening_sign", Moods.Ember, Carvings.OldSign(Ep8Stagecraft.Bird).Raised(80), 5).Hidden(),
            ParticleSystem = Particles(960, 400, Weather.Motes(1400, 700)),
        };
        Runs(memory);
    }

    ObjectBuilder Row(int number) =>
        Group(
                $"awakening_fog{number}",
                Hang(960, 220 + number * 150, Ep8Stagecraft.Audience(13), $"awakening_row{number}")
                    .Size(.7f + number * .2f)
                    .Tone(.5f - number * .11f)
                    .NotSaved()
            )
            .Hidden();
}

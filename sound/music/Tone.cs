namespace Lantern.Sound;

/// <summary>What an instrument is asked to play. Length and force go in steps, so that a note that comes again sounds as it did before.</summary>
readonly record struct Tone(Instrument Instrument, int Pitch, int Length, int Force)
{
    const int Lengths = 20;
    const int Forces = 24;

    public static Tone Of(Note note, float seconds, float force) => new(note.Instrument, note.Pitch, (int)Round(seconds * Lengths), (int)Round(force * Forces));

    public Wave Play() => Instrument.Play(Note.Hz(Pitch), (float)Length / Lengths, (float)Force / Forces, new(Instrument.Name, Pitch * 7 + Length));
}

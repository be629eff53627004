using Lantern.Sound;

namespace Lantern.Audition;

/// <summary>Finds what somebody wants to hear: a sound, a song, a piece, or a line that is being tried out.</summary>
static class ClipLookup
{
    public static IEnumerable<Clip> Clips(string wanted)
    {
        if (wanted.Contains(' '))
            return Variants(Effect.Read($"try {wanted}"));
        if (Piece.All.TryGetValue(wanted, out var piece))
            return [Performance.Of(wanted, new Arrangement(piece))];
        foreach (var catalogue in Catalogue.Episodes.Select(episode => Catalogue.Of(episode)))
        {
            if (catalogue.Effects.TryGetValue(wanted, out var effect))
                return Variants(effect);
            if (catalogue.Songs.TryGetValue(wanted, out var song))
                return [song.Make()];
        }
        throw new ArgumentException($"There is no sound, song or piece {wanted}");
    }

    static IEnumerable<Clip> Variants(Effect effect) =>
        effect.Loops
            ? [PlayTwice(effect.Make())]
            : Enumerable.Range(0, effect.Variants).Select(i => effect.Make(i) with { Name = effect.Variants == 1 ? effect.Id : $"{effect.Id}.{i + 1}" });

    /// <summary>Two rounds of a loop as a player hears them.</summary>
    static Clip PlayTwice(Clip loop)
    {
        var mixer = new Mixer();
        new Voice(mixer) { Clip = loop, Loop = true }.Play();
        int frames = 2 * loop.Body;
        short[] heard = new short[2 * frames];
        for (int i = 0; i < heard.Length; i += 1024)
            mixer.Mix(heard.AsSpan(i, Math.Min(1024, heard.Length - i)));
        return new(loop.Name, heard, 2, frames, frames);
    }
}

namespace Lantern.Sound;

/// <summary>What one line tells its recipe: words ("wood", "open"), numbers ("size=2"), perhaps notes in quotation marks.</summary>
public sealed record RecipeArgs(IReadOnlyList<string> Words, IReadOnlyDictionary<string, float> Numbers, string Notes, Chance Chance)
{
    /// <summary>Seconds after which a loop comes round, or none.</summary>
    public float? Round { get; init; }

    /// <summary>How large the thing is; 1 is the usual size.</summary>
    public float Size => Number("size", 1);

    /// <summary>Half tones up or down.</summary>
    public float HalfTones => Number("pitch", 0);

    /// <summary>The same as a factor.</summary>
    public float Pitch => Pow(2, HalfTones / 12);

    public bool Has(string word) => Words.Contains(word);

    public float Number(string name, float otherwise) => Numbers.TryGetValue(name, out float value) ? value : otherwise;

    public int Count(int otherwise) => (int)Number("n", otherwise);

    /// <summary>Seconds that the sound lasts; a loop needs some more, to fold into its beginning.</summary>
    public float Length(float otherwise) => Number("len", otherwise);

    public Material Material(Material otherwise) =>
        Words.Select(word => Sound.Material.All.GetValueOrDefault(word)).FirstOrDefault(found => found != null) ?? otherwise;

    public Instrument? Instrument => Words.Select(Instrument.All.GetValueOrDefault).FirstOrDefault(found => found != null);

    /// <summary>A beat of about so many seconds that goes evenly into the round.</summary>
    public float Beat(float length, float about)
    {
        float whole = Round ?? length;
        return whole / Max(1, MathF.Round(whole / about));
    }

    /// <summary>A tone of about this pitch that ends the round where it began.</summary>
    public float Tone(float length, float hz)
    {
        float whole = Round ?? length;
        return MathF.Round(hz * whole) / whole;
    }
}

namespace Lantern.Sound;

/// <summary>One of the sounds that are twisted into an effect.</summary>
sealed class EffectLayer
{
    /// <summary>Seconds of a loop's end that are folded into its beginning.</summary>
    const float Fold = 1.2f;

    readonly List<string> words = [];
    readonly Dictionary<string, float> numbers = [];
    readonly string notes;
    readonly float decibels;

    /// <summary>Seconds in which a bed rises when it is played once.</summary>
    readonly float swell;

    /// <summary>"rubble stone len=.8 far=.2 db=-4 @.15"; notes stand in quotation marks.</summary>
    public EffectLayer(string text)
    {
        string[] quoted = text.Split('"');
        notes = quoted.ElementAtOrDefault(1) ?? "";
        string[] tokens = string.Concat(quoted.Where((_, i) => i != 1)).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Recipe = Recipe.All.TryGetValue(tokens[0], out var recipe) ? recipe : throw new FormatException($"no recipe {tokens[0]}");
        foreach (string token in tokens[1..])
            Read(token);
        At = Take("@");
        Far = Take("far");
        decibels = Take("db");
        swell = Take("swell", 1.5f);
    }

    public Recipe Recipe { get; }

    /// <summary>When it begins, in seconds.</summary>
    public float At { get; }

    /// <summary>0 at hand, 1 at the edge of hearing.</summary>
    public float Far { get; }

    /// <summary>In a loop it lasts the whole round.</summary>
    public bool IsBed => Recipe.Bed && At == 0;

    public float Length => numbers.GetValueOrDefault("len", 10);

    void Read(string token)
    {
        if (token[0] == '@')
            numbers["@"] = float.Parse(token[1..]);
        else if (token.Split('=') is [var name, var value])
            numbers[name] =
                Recipe.KnowsNumber(name) || name is "far" or "db" or "swell" ? float.Parse(value) : throw new FormatException($"{Recipe.Name} has no {name}=");
        else
            words.Add(Recipe.Knows(token) ? token : throw new FormatException($"{Recipe.Name} does not know {token}"));
    }

    float Take(string name, float usual = 0) => numbers.Remove(name, out float value) ? value : usual;

    /// <summary>As it is heard without its room. `round` is the length of the loop that it fills.</summary>
    public Wave Make(Chance chance, float? round)
    {
        var length = numbers;
        if (round is { } seconds)
            length = new(numbers) { ["len"] = seconds + Fold };
        var wave = Recipe.Make(new RecipeArgs(words, length, notes, chance) { Round = round }).High(22);
        wave = Space.Distance(wave, Far);
        if (round != null)
            wave.Loop(round.Value);
        else if (Recipe.Bed)
            wave.FadeBothEnds(Min(swell, .2f * wave.Seconds), Min(1.5f, .2f * wave.Seconds));
        return Balance(wave);
    }

    /// <summary>Every recipe is heard at its own level, whatever it is made of, and no click is much higher than its sound.</summary>
    Wave Balance(Wave wave)
    {
        float loud = Recipe.Loud - 16 * Far + decibels;
        wave.Loud(loud);
        wave.Limit(Wave.Decibels(loud + 20));
        return wave;
    }
}

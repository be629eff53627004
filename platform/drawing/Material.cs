namespace Lantern.Platform;

/// <summary>How a picture is coloured, besides the colour of its renderer. Each renderer has a material of its own.</summary>
public sealed class Material
{
    readonly Dictionary<string, Color> colors;
    readonly Dictionary<string, float> numbers;

    public Material()
        : this([], []) { }

    Material(Dictionary<string, Color> colors, Dictionary<string, float> numbers) => (this.colors, this.numbers) = (colors, numbers);

    /// <summary>That of people: their paper can be multiplied with a colour, lightened by one, and replaced by one.</summary>
    public static Material ForCharacters =>
        new(
            new()
            {
                ["_Multiplycolor"] = Color.White,
                ["_Additivecolor"] = Color.Black,
                ["_Replacecolor"] = Color.Black,
            },
            new() { ["_Replace"] = 0 }
        );

    public Color Color { get; set; } = Color.White;

    /// <summary>Drawn instead of the renderer's own picture; on a mesh, what covers it.</summary>
    public Sprite? Texture { get; set; }

    public bool Has(string name) => colors.ContainsKey(name) || numbers.ContainsKey(name);

    /// <summary>White when it has no such colour.</summary>
    public Color GetColor(string name) => colors.GetValueOrDefault(name, Color.White);

    /// <summary>Nothing happens when it has no such colour.</summary>
    public void SetColor(string name, Color color)
    {
        if (colors.ContainsKey(name))
            colors[name] = color;
    }

    /// <summary>0 when it has no such number.</summary>
    public float GetFloat(string name) => numbers.GetValueOrDefault(name);

    /// <summary>Nothing happens when it has no such number.</summary>
    public void SetFloat(string name, float value)
    {
        if (numbers.ContainsKey(name))
            numbers[name] = value;
    }

    public Material Copy() => new(new(colors), new(numbers)) { Color = Color, Texture = Texture };
}

using Lantern.Letters;

namespace Lantern.Platform;

/// <summary>A face as texts ask for it. Faces differ in how large a size looks: the scale makes them even.</summary>
public sealed class Font(FaceMetrics cast, float scale = 1)
{
    readonly Lazy<Task<Typeface>> typeface = new(() => Task.Run(() => new Typeface(cast)));

    public string Name => cast.Name;
    public Typeface Typeface => typeface.Value.Result;

    /// <summary>Has it cut while whoever calls does something else.</summary>
    public void Prepare() => _ = typeface.Value;

    internal float Pixels(float size) => size * scale;
}

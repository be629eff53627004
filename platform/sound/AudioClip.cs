using Lantern.Sound;

namespace Lantern.Platform;

/// <summary>A sound that can be played. It is made on another core from the moment it is wanted, and kept by whoever made it.</summary>
/// <param name="make">Begins to make it, or gives what is there.</param>
public sealed class AudioClip(string name, Func<Task<Clip>> make)
{
    public string Name => name;

    /// <summary>Waits until it is made.</summary>
    public float Seconds => Sound.GetAwaiter().GetResult().Seconds;

    /// <summary>Asking begins to make it.</summary>
    public bool IsMade => Sound.IsCompleted;

    internal Task<Clip> Sound => make();

    /// <summary>Begins to make it, so that it is there when it is to be heard.</summary>
    public void Prepare() => _ = Sound;

    public static AudioClip Silence(string name, float seconds)
    {
        var silence = Task.FromResult(Clip.Silence(name, seconds));
        return new(name, () => silence);
    }

    public override string ToString() => name;
}

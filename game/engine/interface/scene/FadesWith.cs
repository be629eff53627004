namespace Lantern;

/// <summary>What belongs to some words, as the ground under them does: there as long as they are.</summary>
sealed class FadesWith(Func<float> words) : Behaviour
{
    /// <summary>For words that come and go at once.</summary>
    public float Seconds { get; init; }

    protected override void LateUpdate()
    {
        var image = Get<Image>()!;
        var most = Seconds > 0 ? World.FrameSeconds / Seconds : 1;
        image.Alpha += Math.Clamp(words() - image.Alpha, -most, most);
    }
}

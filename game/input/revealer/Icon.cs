/*
 * Moves its alpha up or down each frame as one flag says, and destroys its own object when a fade
 * out reaches zero.
 */
namespace Lantern;

/// <summary>Comes and goes softly, and then is no more.</summary>
public sealed class Icon : Behaviour
{
    bool showing = true;
    float alpha;

    /// <summary>Change in a second.</summary>
    public float fadeSpeed { get; set; } = 3;

    public void ShowIcon() => showing = true;

    public void HideIcon() => showing = false;

    protected override void OnCreate() => Paint();

    protected override void Update()
    {
        // At a speed of 3 a full fade takes a third of a second; a turn midway goes on from the
        // alpha reached.
        alpha = MathF.Min(1, alpha + World.Current.Step * (showing ? fadeSpeed : -fadeSpeed));
        Paint();
        if (alpha <= 0 && !showing)
            World.Current.Destroy(Object);
    }

    void Paint() => Get<SpriteRenderer>()?.Color = Color.White with { A = MathF.Max(0, alpha) };
}

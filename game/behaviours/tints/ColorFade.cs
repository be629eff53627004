namespace Lantern;

static class ColorFade
{
    /// <summary>From the colour that is there to another. It begins in the frame in which it is started.</summary>
    public static IEnumerator<Wait?> Run(Func<Color> read, Action<Color> write, Color color, float time)
    {
        var start = read();
        for (var remaining = time; remaining > 0; remaining -= World.Current.Step)
        {
            write(Color.Mix(color, start, Math.Clamp(remaining / time, 0, 1)));
            yield return Wait.Frame;
        }
        write(color);
    }

    public static IEnumerator<Wait?> updateColor(CharacterTint tint, Color color, float time) =>
        Run(
            () => tint.Tint,
            now =>
            {
                tint.Tint = now;
                tint.Refresh();
            },
            color,
            time
        );
}

namespace Lantern.Graphs;

/// <summary>Shows a text over an object. It finishes when the text hides itself, which not every one does.</summary>
[Palette("_QEV/Dialog", "DLG0 Show Floating Text")]
public sealed class Act_ShowFloatingText : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? obj, string Text, float Duration) => TextOf(obj)?.Show(Text, Duration, () => Finish(Finished));

    internal static FloatingText? TextOf(SceneObject? obj)
    {
        var text = obj.OrNull()?.Get<FloatingText>();
        if (text == null)
            GraphDebug.Error("Show Floating Text: Game Object must be has a Floating Text component!");
        return text;
    }
}

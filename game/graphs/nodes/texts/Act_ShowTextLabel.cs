namespace Lantern.Graphs;

/// <summary>Writes a text into a label of the room and fades it in.</summary>
[Palette("_QEV/UI", "PAP0 Show UI text")]
public sealed class Act_ShowTextLabel : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? label, string labelName, string Text, bool changeColor, Color c, float fadeTime)
    {
        if (Lookup.Item(label, labelName)?.Get<Label>() is not { } written)
            return;
        written.Text = GameManager.Instance.Locazalization.Localize(Text);
        written.StartRoutine(FadeIn(new(written, changeColor ? c : null), fadeTime));
    }

    IEnumerator<Wait?> FadeIn(LabelFade label, float time)
    {
        var target = label.Whole;
        label.Color = target with { A = 0 };
        for (var left = time; left >= 0; )
        {
            left -= World.Current.Step;
            label.Color = target with { A = (1 - Part(left, time)) * target.A };
            yield return Wait.Frame;
        }
        label.End(target);
        Finish(Finished);
    }

    /// <summary>How much of a time is left, from 1 to 0.</summary>
    internal static float Part(float left, float time) => time > 0 ? Math.Clamp(left / time, 0, 1) : 0;
}

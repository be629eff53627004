namespace Lantern.Graphs;

/// <summary>Fades a label of the room out; its text stays.</summary>
[Palette("_QEV/UI", "PAP0 Hide UI text")]
public sealed class Act_HideTextLabel : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? label, string labelName, float fadeTime)
    {
        if (Lookup.Item(label, labelName)?.Get<Label>() is { } written)
            written.StartRoutine(FadeOut(new(written), fadeTime));
    }

    /// <summary>Ever faster, since each frame takes its part of what is left.</summary>
    IEnumerator<Wait?> FadeOut(LabelFade label, float time)
    {
        for (var left = time; left >= 0; )
        {
            left -= World.Current.Step;
            label.Color = label.Color with { A = Act_ShowTextLabel.Part(left, time) * label.Color.A };
            yield return Wait.Frame;
        }
        label.End(label.Color with { A = 0 });
        Finish(Finished);
    }
}

namespace Lantern.Graphs;

[Palette("_QEV/UI", "PAP0 Show UI text letter by letter")]
public sealed class Act_ShowTextLabelLetterByLetter : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? label, string labelName, string TextID)
    {
        if (Lookup.Item(label, labelName)?.Get<LetterByLetterText>() is not { } typed)
            return;
        typed.OnAnimationFinished += Typed;
        typed.ShowText(GameManager.Instance.Locazalization.Localize(TextID));
    }

    void Typed(LetterByLetterText label)
    {
        label.OnAnimationFinished -= Typed;
        Finish(Finished);
    }
}

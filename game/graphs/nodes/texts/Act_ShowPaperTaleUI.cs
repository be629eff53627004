namespace Lantern.Graphs;

/// <summary>A page of a tale.</summary>
[Palette("_QEV/UI", "PAP0 Show Paper Tale")]
public sealed class Act_ShowPaperTaleUI : PaperNode
{
    public enum PaperSound
    {
        None,
        Take,
        Passing,
    }

    public void In(string Text, PaperSound sound, bool HideOnSkip) =>
        Show(Text, Act_ShowPaperUI.SoundOf((Act_ShowPaperUI.PaperSound)sound), GameManager.Instance.Logic.ShowPaperTale, HideOnSkip);

    protected override void Hear()
    {
        GraphDebug.Log("Returning control to the Player");
        base.Hear();
    }
}

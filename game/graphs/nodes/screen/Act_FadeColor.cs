namespace Lantern.Graphs;

/// <summary>Holds for all fades after it.</summary>
[Palette("_QEV/UI", "FAD0 Fade Color")]
public sealed class Act_FadeColor : GraphLogic
{
    public bool Out => true;

    public void In(Color color) => GameManager.Instance.GameUI.SetFadeColor(color);
}

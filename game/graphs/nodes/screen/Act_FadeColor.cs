namespace Lantern.Graphs;

/// <summary>Holds for all fades after it.</summary>
public sealed class Act_FadeColor : GraphLogic
{
    public bool Out => true;

    public void In(Color color) => GameManager.Instance.GameUI.SetFadeColor(color);
}

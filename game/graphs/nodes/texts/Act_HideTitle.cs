namespace Lantern.Graphs;

/// <summary>Goes on as if the player had tapped, while a title waits for it.</summary>
[Palette("_QEV/UI", "PAP0 Hide Title")]
public sealed class Act_HideTitle : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.HideTitle();
}

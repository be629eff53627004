namespace Lantern.Graphs;

/// <summary>A caption for who can't hear, while captions are on.</summary>
[Palette("_QEV/Audio", "Show Closed Captions")]
public sealed class Act_ShowCC : GraphLogic
{
    public bool Out => true;

    public void In(string id, bool leftSpeaker, bool rightSpeaker, bool immediate) =>
        GameManager.Instance.GameUI.ShowCC(id, leftSpeaker, rightSpeaker, immediate);
}

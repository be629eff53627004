namespace Lantern.Graphs;

/// <summary>It finishes also when there was no picture.</summary>
[Palette("_QEV/UI", "IMG0 Full Image Hide")]
public sealed class Act_FullImageHide : AwaitingNode
{
    public bool Out => true;

    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.GameUI.FullImageFadeOutDone += value;
        remove => GameManager.Instance.GameUI.FullImageFadeOutDone -= value;
    }

    public void In()
    {
        AwaitEnd();
        GameManager.Instance.GameUI.FullImageHide();
    }
}

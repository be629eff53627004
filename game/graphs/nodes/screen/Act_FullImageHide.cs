namespace Lantern.Graphs;

/// <summary>It finishes also when there was no picture.</summary>
public sealed class Act_FullImageHide : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In()
    {
        GameManager.Instance.GameUI.FullImageFadeOutDone += FadedOut;
        GameManager.Instance.GameUI.FullImageHide();
    }

    void FadedOut()
    {
        GameManager.Instance.GameUI.FullImageFadeOutDone -= FadedOut;
        Finish(Finished);
    }
}

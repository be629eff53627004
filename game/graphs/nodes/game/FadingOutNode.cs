namespace Lantern.Graphs;

/// <summary>Leaves the room's story for good: the screen goes dark, then something else begins.</summary>
public abstract class FadingOutNode : GraphLogic
{
    protected abstract void Go();

    protected void FadeOut()
    {
        GameManager.Instance.GameUI.FadeOutFinished += FadedOut;
        GameManager.Instance.GameUI.FadeOut(1);
    }

    void FadedOut()
    {
        GameManager.Instance.GameUI.FadeOutFinished -= FadedOut;
        Go();
    }
}

namespace Lantern.Graphs;

[Palette("_QEV/UI", "DLG Show Dialogue")]
public sealed class Act_ShowDialogueFrame : GraphLogic
{
    public bool Out => true;

    public void In(bool visible)
    {
        if (visible)
            GameManager.Instance.GameUI.ShowDialog();
        else
            GameManager.Instance.GameUI.HideDialog();
    }
}

namespace Lantern.Graphs;

/// <summary>Whether one of the answers on offer counts as used.</summary>
[Palette("_QEV/Dialog", "DLG0 Set Choice As Selected")]
public sealed class Act_SetChoiceAsSelected : GraphLogic
{
    public bool Out => true;

    public void In(bool setAsSelected, int choiceIndex) => GameManager.Instance.Dialogs.SetChoiceAsSelected(setAsSelected, choiceIndex);
}

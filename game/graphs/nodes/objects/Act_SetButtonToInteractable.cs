namespace Lantern.Graphs;

public sealed class Act_SetButtonToInteractable : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? button, bool activated) => button.Living()?.Get<Button>()?.Interactable = activated;
}

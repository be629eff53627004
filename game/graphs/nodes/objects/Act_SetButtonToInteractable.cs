/*
 * Sets whether a button can be used; without an object or a Button on it, nothing happens.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "SCN0 Set button to interactable")]
public sealed class Act_SetButtonToInteractable : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? button, bool activated) => button.OrNull()?.Get<Button>()?.Interactable = activated;
}

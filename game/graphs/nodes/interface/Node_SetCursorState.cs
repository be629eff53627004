/*
 * Gives the cursor any mode the graph chooses, so it can also end the None mode set by
 * Act_HideMouse.
 */
namespace Lantern.Graphs;

[Palette("_QEV/UI", "Set cursor state")]
public sealed class Node_SetCursorState : GraphLogic
{
    public bool Out => true;

    public void In(InputManager.CursorModes mode) => GameManager.Instance.Input.SetCursorMode(mode);
}

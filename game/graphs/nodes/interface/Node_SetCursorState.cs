namespace Lantern.Graphs;

public sealed class Node_SetCursorState : GraphLogic
{
    public bool Out => true;

    public void In(InputManager.CursorModes mode) => GameManager.Instance.Input.SetCursorMode(mode);
}

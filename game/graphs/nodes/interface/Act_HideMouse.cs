namespace Lantern.Graphs;

/// <summary>The cursor touches nothing until it gets another mode.</summary>
[Palette("_QEV/UI", "UI Hide Mouse")]
public sealed class Act_HideMouse : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Input.SetCursorMode(InputManager.CursorModes.None);
}

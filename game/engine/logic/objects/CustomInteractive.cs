namespace Lantern;

/// <summary>Answers to the pointer by itself, as the buttons of a puzzle do.</summary>
public class CustomInteractive : Behaviour
{
    /// <summary>The cursor over it.</summary>
    public Texture2D? CursorHighlight { get; set; }
    public bool IsCursorOver { get; private set; }

    public void Enter() => IsCursorOver = true;

    public void Exit() => IsCursorOver = false;
}

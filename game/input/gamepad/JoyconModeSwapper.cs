namespace Lantern;

/// <summary>
/// Is told by the picture of the game controller when the player wants one half of it, both, or a whole one. The game hears the same of
/// all three, so there is nothing to change.
/// </summary>
public sealed class JoyconModeSwapper : Behaviour
{
    public Label? JoyconModeText { get; set; }
    public SceneObject? OneJoyconPanel { get; set; }
    public SceneObject? TwoJoyconPanel { get; set; }
    public SceneObject? ProControllerPanel { get; set; }
    public CanvasGroup? FrameMappingCanvasGroup { get; set; }

    public void ActivateModeOneJoycon() { }

    public void ActivateModeTwoJoycons() { }

    public void ActivateModeProController() { }

    public void ApplyModeChanges() { }

    public void OnAccept() { }

    public void OnCancel() { }
}

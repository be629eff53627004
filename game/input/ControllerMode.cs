namespace Lantern;

/// <summary>The layouts of game controllers that have a picture of their own.</summary>
public enum ControllerMode
{
    XBOX,
    PS4,
    SWITCH,
}

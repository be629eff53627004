namespace Lantern;

/// <summary>Shows, as long as the player asks for it, everything in the room that can be used.</summary>
public sealed class IconRevealer : Behaviour
{
    public void SetActive(bool b) { }
}

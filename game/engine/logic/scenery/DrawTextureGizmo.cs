namespace Lantern;

/// <summary>Marks a place with a picture for whoever builds the room. The player never sees it.</summary>
public sealed class DrawTextureGizmo : Behaviour
{
    public Sprite? text { get; set; }
}

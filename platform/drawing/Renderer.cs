namespace Lantern.Platform;

/// <summary>Is seen. All kinds share one order: sorting layer, order, then nearness.</summary>
public abstract class Renderer : Behaviour
{
    Material material = new();

    public Color Color { get; set; } = Color.White;
    public string SortingLayer { get; set; } = SortingLayers.Default;
    public int SortingOrder { get; set; }

    /// <summary>Its own: what is set here is copied, and nobody else's changes with it.</summary>
    public Material Material
    {
        get => material;
        set => material = value.Copy();
    }

    /// <summary>The box that it fills in the world.</summary>
    public abstract Bounds Bounds { get; }
}

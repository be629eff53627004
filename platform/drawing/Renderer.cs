namespace Lantern.Platform;

/// <summary>Is seen. All kinds share one order: sorting layer, order, then nearness.</summary>
public abstract class Renderer : Behaviour
{
    Material material = new();
    string layer = SortingLayers.Default;

    public Color Color { get; set; } = Color.White;

    public string SortingLayer
    {
        get => layer;
        set => (layer, LayerNumber) = (value, SortingLayers.Number(value));
    }

    public int SortingOrder { get; set; }

    /// <summary>A box of the world outside of which nothing is seen of it: the glass of a mirror.</summary>
    public Bounds? Window { get; set; }

    /// <summary>Its own: what is set here is copied, and nobody else's changes with it.</summary>
    public Material Material
    {
        get => material;
        set => material = value.Copy();
    }

    internal int LayerNumber { get; private set; } = SortingLayers.Number(SortingLayers.Default);

    /// <summary>The box that it fills in the world.</summary>
    public abstract Bounds Bounds { get; }
}

namespace Lantern;

/// <summary>Moves a picture to another layer, at once or when an event asks for it.</summary>
public sealed class SetSortingLayer : Behaviour
{
    public string LayerName { get; set; } = SortingLayers.Default;

    /// <summary>The one beside it, when nothing is said.</summary>
    public Renderer? _renderer { get; set; }
    public bool setOnAwake { get; set; } = true;

    public void SetLayer(string layer)
    {
        if (_renderer.OrNull() is { } picture)
            picture.SortingLayer = layer;
    }

    protected override void OnCreate()
    {
        _renderer ??= Get<Renderer>();
        if (setOnAwake)
            SetLayer(LayerName);
    }
}

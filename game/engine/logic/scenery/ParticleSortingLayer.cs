/*
 * Copies layer and order to the emitter in OnCreate only, so changing either property later moves
 * nothing by itself.
 */
namespace Lantern;

/// <summary>Where the particles beside it are drawn.</summary>
public sealed class ParticleSortingLayer : Behaviour
{
    public string SortingLayer { get; set; } = SortingLayers.Default;
    public int SortingOrder { get; set; }

    protected override void OnCreate()
    {
        if (Get<ParticleEmitter>() is { } particles)
            (particles.SortingLayer, particles.SortingOrder) = (SortingLayer, SortingOrder);
    }
}

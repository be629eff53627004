/*
 * Puts the emitter on the layer the base class picks, once the character is found.
 */
namespace Lantern;

public sealed class ParticleSortForCharacter : SortForCharacter
{
    public ParticleEmitter? Particles { get; set; }

    protected override void Sort(string layer)
    {
        if (Particles.OrNull() is { } particles)
            particles.SortingLayer = layer;
    }
}

/*
 * Turns on the particle emitter of a named object and can change its sorting. Find holds the
 * lookup and its messages, and Act_DeactivateParticleEmitter uses it too.
 */
namespace Lantern.Graphs;

/// <summary>Only a named object is heeded.</summary>
[Palette("_QEV/Particles", "PRT0 Activate Particle Emitter")]
public sealed class Act_ActivateParticleEmitter : GraphLogic
{
    public bool Out => true;

    /// <param name="sortingLayer">None leaves the emitter where it is drawn.</param>
    public void In(SceneObject? obj, string ObjectName, string? sortingLayer, int order)
    {
        if (Find(obj, ObjectName) is not { } emitter)
            return;
        // The order counts only together with a layer: with a null layer, both stay as they were.
        emitter.Emits = true;
        if (sortingLayer != null)
            (emitter.SortingLayer, emitter.SortingOrder) = (sortingLayer, order);
    }

    internal static ParticleEmitter? Find(SceneObject? obj, string name)
    {
        // Any object passed in ends the search silently, even when a name comes with it.
        if (obj.OrNull() != null || name == "")
            return null;
        var item = Lookup.Indexed(name);
        var emitter = item?.Get<ParticleEmitter>();
        if (item == null)
            GraphDebug.Warning("The object is not indexable.");
        else if (emitter == null)
            GraphDebug.Error("The object does not have a particle system.");
        return emitter;
    }
}

namespace Lantern.Graphs;

/// <summary>What is in the air lives on.</summary>
[Palette("_QEV/Particles", "PRT0 Deactivate Particle Emitter")]
public sealed class Act_DeactivateParticleEmitter : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, string ObjectName) => Act_ActivateParticleEmitter.Find(obj, ObjectName)?.Emits = false;
}

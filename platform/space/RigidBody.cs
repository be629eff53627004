namespace Lantern.Platform;

/// <summary>Marks what moves about with all that hangs below it: only such a body is noticed by areas, and notices what stands still.</summary>
public sealed class RigidBody : Behaviour;

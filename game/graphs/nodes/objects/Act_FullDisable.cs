namespace Lantern.Graphs;

/// <summary>Has no socket: an object is switched off whole by <see cref="Act_ActiveInHierarchy"/>.</summary>
public sealed class Act_FullDisable;

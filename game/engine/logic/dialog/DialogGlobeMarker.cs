namespace Lantern;

/// <summary>Marks a place for the sign that somebody speaks.</summary>
public sealed class DialogGlobeMarker : Behaviour;

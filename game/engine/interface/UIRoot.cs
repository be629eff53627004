namespace Lantern;

/// <summary>The root of the interface; it stays for the whole run.</summary>
public sealed class UIRoot : Behaviour;

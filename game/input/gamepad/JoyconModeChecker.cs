namespace Lantern;

/// <summary>The place for a console to watch which halves of its game controller are in use. The game hears the same of them all.</summary>
public sealed class JoyconModeChecker : Behaviour;

namespace Lantern;

/// <summary>Marks a root object that stays, with all below it, when another episode begins.</summary>
public sealed class DontDestroyOnEpisodeSwitch : Behaviour;

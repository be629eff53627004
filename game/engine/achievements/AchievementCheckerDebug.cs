namespace Lantern;

/// <summary>Takes the checker's place in a scene where nothing is to be earned by itself.</summary>
public sealed class AchievementCheckerDebug : Behaviour;

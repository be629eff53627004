/*
 * Two achievement rooms that differ in order alone: each puts its own season first and both
 * seasons last.
 */
namespace Lantern.Rooms;

public sealed class general_achievements : AchievementsRoom
{
    protected override void Write() => WriteAchievements(SeasonTwo, SeasonOne, BothSeasons);
}

public sealed class general_achievements_season1 : AchievementsRoom
{
    protected override void Write() => WriteAchievements(SeasonOne, SeasonTwo, BothSeasons);
}

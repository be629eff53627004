namespace Lantern.Rooms;

partial class general_achievements
{
    protected override void Write() => WriteAchievements(SeasonTwo, SeasonOne, BothSeasons);
}

partial class general_achievements_season1
{
    protected override void Write() => WriteAchievements(SeasonOne, SeasonTwo, BothSeasons);
}

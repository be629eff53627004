namespace Lantern;

/// <summary>
/// What graphs will call of managers that are being built. Each line gives way to the real member by itself, as soon as there is one;
/// the file goes when all of them have come.
/// </summary>
static class Awaited
{
    extension(AchievementsManager achievements)
    {
        public void Grant(AchievementsManager.AchievementIds id) { }

        public bool IsGranted(AchievementsManager.AchievementIds id) => false;
    }
}

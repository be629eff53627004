namespace Lantern.Graphs;

public sealed class ep5_credits_next_episode() : NextEpisodeButton("EP6", AchievementIds.ACHIEVEMENT_06);

namespace Lantern.Graphs;

public sealed class ep7_credits_next_episode() : NextEpisodeButton("EP8", AchievementIds.ACHIEVEMENT_10, AchievementIds.ACHIEVEMENT_11);

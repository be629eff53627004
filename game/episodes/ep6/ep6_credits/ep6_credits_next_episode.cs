namespace Lantern.Graphs;

public sealed class ep6_credits_next_episode() : NextEpisodeButton("EP7", AchievementIds.ACHIEVEMENT_09);

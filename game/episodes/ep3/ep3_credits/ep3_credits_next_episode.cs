namespace Lantern.Graphs;

public sealed class ep3_credits_next_episode() : NextEpisodeButton("EP4", AchievementIds.ACHIEVEMENT_29);

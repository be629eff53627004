/*
 * Ties the credits' button to EP2 and its achievement.
 */
namespace Lantern.Graphs;

public sealed class ep1_credits_next_episode() : NextEpisodeButton("EP2", AchievementIds.ACHIEVEMENT_25);

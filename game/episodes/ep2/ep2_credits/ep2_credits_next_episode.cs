/*
 * Gives the shared NextEpisodeButton EP3 as its target, with ACHIEVEMENT_26.
 */
namespace Lantern.Graphs;

public sealed class ep2_credits_next_episode() : NextEpisodeButton("EP3", AchievementIds.ACHIEVEMENT_26);

/*
 * Hands NextEpisodeButton the episode EP6 and ACHIEVEMENT_06, and adds nothing else.
 */
namespace Lantern.Tests;

public sealed class TicketToEpisode6() : NextEpisodeButton("EP6", AchievementsManager.AchievementIds.ACHIEVEMENT_06);

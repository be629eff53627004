/*
 * Takes the same way as Act_BackToMainMenu, but ends in the room general_start_season1.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Back to Menu Season1 (QEVKO)")]
public sealed class Act_BackToMainMenuSeason1() : BackToMenuNode("general_start_season1");

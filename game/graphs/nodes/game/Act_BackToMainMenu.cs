/*
 * Fades out and opens the menu room general_start, with all the work done by BackToMenuNode.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Back to Menu (QEVKO)")]
public sealed class Act_BackToMainMenu() : BackToMenuNode("general_start");

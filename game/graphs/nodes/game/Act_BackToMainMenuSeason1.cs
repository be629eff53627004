namespace Lantern.Graphs;

public sealed class Act_BackToMainMenuSeason1() : BackToMenuNode("general_start_season1");

namespace Lantern.Graphs;

public sealed class Act_BackToMainMenu() : BackToMenuNode("general_start");

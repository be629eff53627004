/*
 * Leaves for the first season's main menu, by the same steps.
 */
namespace Lantern.Graphs;

public sealed class General_back_to_menu_season1() : BackToMenuButton(BackToMainMenuSeason1);

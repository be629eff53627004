/*
 * Leaves for the main menu through the shared button behaviour.
 */
namespace Lantern.Graphs;

public sealed class General_back_to_menu() : BackToMenuButton(BackToMainMenu);

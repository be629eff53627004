using static Lantern.GameManager;

namespace Lantern;

/// <summary>The one handler that hears when the player wants to go back. Whoever is on top takes it over.</summary>
static class EscapeWatcher
{
    public static void Install(GameManagerEvent back) => Tell("StartCheckEscapeButtons", new Action(back));

    public static void Remove() => Tell("StopCheckEscapeButtons");

    /// <summary>The hub of the devices belongs to whatever scene brought it.</summary>
    public static void Tell(string operation, object? argument = null) => World.Current.Find("Controller")?.Send(operation, argument);
}

namespace Lantern;

/// <summary>For the buttons and keys of puzzles, which look at the player's hand by themselves.</summary>
static class PuzzlePress
{
    /// <summary>What is pressed in the pause menu is not pressed on the puzzle behind it.</summary>
    public static bool IsHeld => GameManager.Instance is { Ready: true, Logic.IsPaused: false } && World.Current.Find<Controller>()?.IsButtonDown() == true;
}

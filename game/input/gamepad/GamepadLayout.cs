/*
 * Fixed table that ties the names of actions to the buttons and stick axes of a game controller.
 * One shared instance is built on first use and holds two dictionaries, one for buttons and one
 * for axes.
 */
namespace Lantern;

/// <summary>What the buttons and sticks of a game controller do. The controller frame of the options tells it to the player.</summary>
static class GamepadLayout
{
    /// <summary>
    /// An action may list several buttons: A and both shoulders stand under "Generic Interaction".
    /// The keys are compared letter by letter, capitals and spaces included.
    /// </summary>
    public static PadLayout Usual { get; } =
        new(
            new Dictionary<string, PadButton[]>
            {
                ["Generic Interaction"] = [PadButton.A, PadButton.LeftShoulder, PadButton.RightShoulder],
                ["Icon Revealer"] = [PadButton.Y, PadButton.Select],
                ["Pause"] = [PadButton.Start],
                ["Back"] = [PadButton.B],
                ["Swap Inventory Left"] = [PadButton.LeftTrigger],
                ["Swap Inventory Right"] = [PadButton.RightTrigger],
                ["Swap Choice Up"] = [PadButton.Up],
                ["Swap Choice Down"] = [PadButton.Down],
                ["Swap Choice Left"] = [PadButton.Left],
                ["Swap Choice Right"] = [PadButton.Right],
            },
            new Dictionary<string, PadAxis>
            {
                ["Cursor Horizontal Fast"] = PadAxis.LeftX,
                ["Cursor Vertical Fast"] = PadAxis.LeftY,
                ["Cursor Horizontal Slow"] = PadAxis.RightX,
                ["Cursor Vertical Slow"] = PadAxis.RightY,
            }
        );
}

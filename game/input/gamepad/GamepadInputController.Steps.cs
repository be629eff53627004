using System.Numerics;

namespace Lantern;

// What the player asks for when he pushes a stick or the cross.
public sealed partial class GamepadInputController
{
    const float Push = .5f;

    static readonly Direction[] Upright = [Direction.Up, Direction.Down];
    static readonly Direction[] Level = [Direction.Left, Direction.Right];
    static readonly Direction[] All = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    void StepThroughFrames()
    {
        StepThroughItems();
        StepThroughAnswers();
        if (IsInEpisodeMenu)
            StepThroughEpisodes();
        else
            StepThroughMenu();
        StepThroughThings();
        UpdateScrollRect();
        StepThroughPause();
        StepThroughPopup();
        StepThroughOptions();
        StepThroughLanguages();
        StepThroughMapping();
    }

    /// <summary>The first of these that is asked for. The cross steps at each press.</summary>
    static Direction Asked(StickSteps steps, Direction[] ways)
    {
        var held = steps.Take(Array.Find(ways, IsHeld));
        var pressed = Array.Find(ways, IsPressed);
        return pressed == Direction.None ? held : pressed;
    }

    static bool IsHeld(Direction way) => IsPushed(fastMoveVector, way) || IsPushed(slowMoveVector, way);

    static bool IsPushed(Vector2 stick, Direction way) =>
        way switch
        {
            Direction.Up => stick.Y > Push,
            Direction.Down => stick.Y < -Push,
            Direction.Left => stick.X < -Push,
            Direction.Right => stick.X > Push,
            _ => false,
        };

    static bool IsPressed(Direction way) =>
        way switch
        {
            Direction.Up => Pad.WentDown("Swap Choice Up"),
            Direction.Down => Pad.WentDown("Swap Choice Down"),
            Direction.Left => Pad.WentDown("Swap Choice Left") || Pad.WentDown("Swap Inventory Left"),
            Direction.Right => Pad.WentDown("Swap Choice Right") || Pad.WentDown("Swap Inventory Right"),
            _ => false,
        };

    /// <summary>Whether the sticks have moved the cursor away since the last step: then the next one begins at an end.</summary>
    bool TakeFreeMove()
    {
        var moved = cursorMovedLock;
        cursorMovedLock = false;
        return moved;
    }
}

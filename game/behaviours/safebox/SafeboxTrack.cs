using static Lantern.PuzzleSafebox;
using static Lantern.PuzzleSafebox.States;

namespace Lantern;

/// <summary>How far the player has got with a code.</summary>
sealed class SafeboxTrack(int[] code)
{
    int entered;

    /// <summary>In which direction the last number was reached; none before the first.</summary>
    States reachedBy;
    bool wasClockwise;
    bool wasRightMove;

    public int Next => code[entered];

    /// <summary>The first number may be reached in the direction that the player chooses.</summary>
    public void Begin(States direction)
    {
        if (reachedBy == Interactive)
            reachedBy = Opposite(direction);
    }

    public bool IsTurnedBackBy(States direction) => wasClockwise != (direction == AnimatingCW);

    public bool Expects(int number, States direction) => number == Next && direction == Opposite(reachedBy);

    /// <summary>At the end of a turn. True when the code is complete.</summary>
    /// <param name="givenUp">Told how many numbers are lost when the player has to begin again.</param>
    public bool Enter(int number, States direction, Action<int> givenUp)
    {
        var isRight = Expects(number, direction);
        var turnedBack = IsTurnedBackBy(direction);
        if (isRight)
            (entered, reachedBy) = (entered + 1, direction);
        if (entered == code.Length)
            return true;
        // a number of the code may be passed only on the way to it, and the dial turned back only right after one
        if ((!isRight && number == Next) || (turnedBack && !wasRightMove))
        {
            givenUp(entered);
            (entered, reachedBy) = (0, Interactive);
        }
        (wasClockwise, wasRightMove) = (direction == AnimatingCW, isRight);
        return false;
    }

    static States Opposite(States direction) =>
        direction switch
        {
            AnimatingCW => AnimatingACW,
            AnimatingACW => AnimatingCW,
            _ => Interactive,
        };
}

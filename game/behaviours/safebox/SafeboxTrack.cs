using static Lantern.PuzzleSafebox;
using static Lantern.PuzzleSafebox.States;

namespace Lantern;

/// <summary>How far the player has got with a code.</summary>
sealed class SafeboxTrack(int[] code)
{
    int currentSolutionIndex;

    /// <summary>In which direction the last number was reached; none before the first.</summary>
    States lastNumberState;
    bool prevRotDirCW;
    bool prevWasRightMove;

    public int Next => code[currentSolutionIndex];

    /// <summary>The first number may be reached in the direction that the player chooses.</summary>
    public void Begin(States direction)
    {
        if (lastNumberState == Interactive)
            lastNumberState = Opposite(direction);
    }

    public bool IsTurnedBackBy(States direction) => prevRotDirCW != (direction == AnimatingCW);

    public bool Expects(int number, States direction) => number == Next && direction == Opposite(lastNumberState);

    /// <summary>At the end of a turn. True when the code is complete.</summary>
    /// <param name="givenUp">Told how many numbers are lost when the player has to begin again.</param>
    public bool Enter(int number, States direction, Action<int> givenUp)
    {
        var isRight = Expects(number, direction);
        var turnedBack = IsTurnedBackBy(direction);
        if (isRight)
            (currentSolutionIndex, lastNumberState) = (currentSolutionIndex + 1, direction);
        if (currentSolutionIndex == code.Length)
            return true;
        // a number of the code may be passed only on the way to it, and the dial turned back only right after one
        if ((!isRight && number == Next) || (turnedBack && !prevWasRightMove))
        {
            givenUp(currentSolutionIndex);
            (currentSolutionIndex, lastNumberState) = (0, Interactive);
        }
        (prevRotDirCW, prevWasRightMove) = (direction == AnimatingCW, isRight);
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

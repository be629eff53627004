/*
 * Reads a number flag once and sets the outputs from comparing it with B.
 */
namespace Lantern.Graphs;

/// <summary>Compares a number flag; every output that holds is true.</summary>
[Palette("_QEV/Flag", "FLG0 Flag Number Check")]
public sealed class Act_FlagNumberCheck : GraphLogic
{
    public bool GreaterThan { get; private set; }
    public bool GreaterThanOrEqualTo { get; private set; }
    public bool EqualTo { get; private set; }
    /// <summary>
    /// True before the first call, because EqualTo starts out false.
    /// </summary>
    public bool NotEqualTo => !EqualTo;
    public bool LessThanOrEqualTo { get; private set; }
    public bool LessThan { get; private set; }

    public void In(string Flag, float B)
    {
        // With a flag of 5 and a B of 5, GreaterThanOrEqualTo, EqualTo and LessThanOrEqualTo are
        // true and the other three false.
        var value = (float)GameManager.Instance.Flags.GetFlagNumber(Flag);
        (GreaterThan, GreaterThanOrEqualTo, EqualTo) = (value > B, value >= B, value == B);
        (LessThanOrEqualTo, LessThan) = (value <= B, value < B);
    }
}

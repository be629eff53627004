namespace Lantern.Graphs;

/// <summary>Each hand of a clock is twelve objects, one for each mark of the dial, named after its numeral.</summary>
public static class ClockHands
{
    public static readonly string[] Numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII"];

    /// <summary>The mark that the short hand is nearest to: on a small dial it is shown there.</summary>
    public static float Nearest(float hour, float minute) => minute is > 6 and < 12 ? hour % 12 + 1 : hour;

    /// <summary>None for a number that is no mark of the dial.</summary>
    public static string? NumeralOf(float mark) => mark is >= 1 and <= 12 && float.IsInteger(mark) ? Numerals[(int)mark - 1] : null;
}

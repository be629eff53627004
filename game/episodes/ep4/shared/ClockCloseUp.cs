namespace Lantern.Rooms;

/// <summary>A clock's dial from close by.</summary>
public abstract class ClockCloseUp : CloseUp
{
    protected override bool HasInventory => false;

    /// <summary>One hand at each of the twelve marks, named by the mark's numeral and the suffix.</summary>
    /// <param name="hand">It points upwards from its 0,0.</param>
    /// <param name="shownAt">The mark at which it is seen at first, if any.</param>
    /// <param name="minutes">For the short hand: the flag with the mark of the long one.</param>
    protected void Hand(float x, float y, Cut hand, string suffix, int? shownAt, string? minutes = null)
    {
        for (var mark = 1; mark <= 12; mark++)
        {
            var atMark = Hang(x, y, new Cut().Put(hand, turn: -30 * mark), ClockHands.NumeralOf(mark) + suffix);
            if (mark != shownAt)
                atMark.Hidden();
            if (minutes != null)
                atMark.With(new HourHand { Minutes = minutes }).Prop!.Movable = true;
        }
    }
}

/*
 * Plays MS4 by going round the family and the debtor for the book before the last talk with
 * ACT_NOTARY2, who in Ms4DeadEnds is missing after two lines and present after three.
 */
namespace Lantern.Tests;

sealed class Ms4Walkthrough(Robot player) : ExtraWalkthrough(player)
{
    public override void Play()
    {
        Stray();
        Tap("INT_DOOR", "INT_MIRROR", "INT_CLOCK");
        Talk("ACT_NOTARY");
        Talk("ACT_DEBTOR", "how the book goes");
        Talk("ACT_AUNT", "still here", "how the book goes");
        Stray();
        Tap("INT_ZAVAVIRS_FATHER");
        Stray();
        Talk("ACT_COUSIN", "take him", "how the book goes");
        Talk("ACT_DEBTOR2");
        Stray();
        Talk("ACT_NOTARY2");
        Stray();
    }
}

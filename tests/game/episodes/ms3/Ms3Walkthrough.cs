/*
 * Plays MS3 once, giving Ms Parnell the answers that Ms3Tests expects to end in VERY_GOOD_ENDING.
 */
namespace Lantern.Tests;

sealed class Ms3Walkthrough(Robot player) : ExtraWalkthrough(player)
{
    public override void Play()
    {
        Stray();
        Tap("INT_WINDOW", "INT_BILL", "INT_CASHBOX", "INT_BED");
        Talk("ACT_NUN", "the matter", "get on", "try the window");
        Stray();
        Talk("ACT_MSPARNELL", "One, please", "Very pretty", "Forgive me", "Not much");
        Stray();
    }
}

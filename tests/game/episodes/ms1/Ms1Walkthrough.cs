/*
 * Plays MS1 from the first look round to the way out, in the order of the cot's stages. Each
 * UseItem carries a condition for its success: the target is no longer seen or, for the pincers,
 * the room has been left.
 */
namespace Lantern.Tests;

sealed class Ms1Walkthrough(Robot player) : ExtraWalkthrough(player)
{
    public override void Play()
    {
        Stray();
        Tap("INT_REPORT", "INT_DRAWERS", "INT_TOE_TAG", "INT_WINDOW", "INT_SINK", "INT_COT_STATE1");
        Stray();
        Tap("INT_COT_STATE2", "INT_REPORT_2", "INT_SHELF");
        Stray();
        UseItem("INV_SCALPEL", "CMB_COT_STATE2", () => !Player.Sees("CMB_COT_STATE2"));
        Tap("INT_COT_STATE3");
        Stray();
        UseItem("INV_SCALPEL", "CMB_COT_STATE3", () => !Player.Sees("CMB_COT_STATE3"));
        Tap("INT_COT_STATE4");
        Stray();
        UseItem("INV_PINCERS", "CMB_COT_STATE4", () => !Player.IsIn("ms1_startoptions"));
    }
}

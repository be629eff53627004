namespace Lantern.Graphs;

/// <summary>Four statues follow their levers. When all four have looked down at once, the fifth has let go for good.</summary>
public sealed class ep6_check_switchs : Graph
{
    public event GraphEventHandler? PuzzleSolved;
    public event GraphEventHandler? PuzzleNotSolved;

    /// <returns>Whether it is solved.</returns>
    public bool In(string GfxSw1, string GfxSw2, string GfxSw3, string GfxSw4, string GfxSw5)
    {
        string[] sides = [FlagStringGet("SWITCH_1_STATE"), FlagStringGet("SWITCH_2_STATE"), FlagStringGet("SWITCH_3_STATE"), FlagStringGet("SWITCH_4_STATE")];
        foreach (var (statue, side) in new[] { GfxSw1, GfxSw2, GfxSw3, GfxSw4 }.Zip(sides))
            Pose(statue, side != "SideA");
        var solved = FlagBoolCheck("STATUES_SOLVED") || sides.All(side => side == "SideB");
        Pose(GfxSw5, solved);
        if (solved)
        {
            FlagBoolSet("STATUES_SOLVED", true);
            FlagStringSet("SWITCH_5_STATE", "SideB");
        }
        Raise(solved ? PuzzleSolved : PuzzleNotSolved);
        return solved;
    }

    void Pose(string statue, bool looksDown)
    {
        if (GetObjectByName(statue) is { } here)
            _ = SetAnimatorState(here, looksDown ? "PoseB" : "PoseA");
    }
}

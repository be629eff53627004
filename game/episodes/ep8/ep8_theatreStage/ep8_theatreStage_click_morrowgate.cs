namespace Lantern.Graphs;

public sealed class ep8_theatreStage_click_morrowgate : StageExitGraph
{
    protected override void End()
    {
        FlagBoolSet("GOOD_ENDING", true);
        LoadRoom("ep8_gameEnding2", fadeOut: false);
    }
}

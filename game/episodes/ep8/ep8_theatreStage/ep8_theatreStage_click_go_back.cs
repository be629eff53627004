namespace Lantern.Graphs;

public sealed class ep8_theatreStage_click_go_back : StageExitGraph
{
    protected override void End() => LoadRoom("ep8_gameEnding1", fadeOut: false);
}

namespace Lantern.Graphs;

/// <summary>An eye opens anew whenever he comes by.</summary>
[Unplaced("its eye would never follow him", Room = typeof(Rooms.ep7_veil))]
public sealed class ep7_veil_fadein : Graph
{
    public SceneObject? Eye;

    public ep7_veil_fadein() => OnTrigger(enter: _ => SetAnimatorState(Eye, "FadeIn"));
}

namespace Lantern.Graphs;

public sealed class ep8_school_touch_roro_shade : ShadeTouchGraph
{
    protected override void Remember()
    {
        FlagBoolSet("RORO_SHADE_DONE", true);
        LoadRoom("ep8_f2Atelier", false);
    }
}

namespace Lantern.Graphs;

public sealed class ep8_school_touch_roro_shade_2 : ShadeTouchGraph
{
    protected override void Remember()
    {
        FlagBoolSet("RORO_SHADE_2_DONE", true);
        LoadRoom("ep8_f2LivingRoom", false);
    }
}

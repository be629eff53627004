namespace Lantern.Graphs;

/// <summary>A yard has the outdoor air and no music of its own; only the urgent songs follow him out.</summary>
public abstract class Ep4YardGraph : Ep4RoomGraph
{
    public List<SceneObject> Spawpoints = [];

    protected Ep4YardGraph()
    {
        OnRoom(() => AwakeWith(Spawpoints, "Varaza", "varaza"), Start, ExitAtOnce, GiveDebugItems);
        Nested<ep4_outside_wind_control>().Out += (_, _) => EndSummerSong();
    }

    /// <summary>The first step of the start.</summary>
    protected abstract void Prepare();

    async Chain Start()
    {
        Prepare();
        if (!FlagBoolCheck("PL_RIREVEZER") && !FlagBoolCheck("PL_GAMEPLAY_3"))
            StopSong(1);
        Nested<ep4_outside_wind_control>().In();
    }

    static void EndSummerSong()
    {
        if (FlagBoolCheck("PL_SUMMER"))
        {
            FlagBoolSet("PL_SUMMER", false);
            FlagBoolSet("PL_GAMEPLAY_1", true);
        }
        RoomStartDone();
    }
}

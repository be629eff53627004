namespace Lantern.Graphs;

/// <summary>The first and the third lever stand right from the start.</summary>
public sealed class ep6_switchs_default : Graph
{
    public event GraphEventHandler? Out;

    public void In()
    {
        Begin("SWITCH_1_STATE", "SideB");
        Begin("SWITCH_2_STATE", "SideA");
        Begin("SWITCH_3_STATE", "SideB");
        Begin("SWITCH_4_STATE", "SideA");
        Begin("SWITCH_5_STATE", "SideA");
        Raise(Out);
    }

    static void Begin([Names(Named.Flag)] string lever, string side)
    {
        if (!FlagIsSet(lever))
            FlagStringSet(lever, side);
    }
}

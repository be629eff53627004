namespace Lantern.Graphs;

/// <summary>The air of a room that the wind reaches once the window upstairs is open.</summary>
public sealed class DraughtControl : Ep4Control
{
    public DraughtControl()
    {
        Nested<ep4_inside_wind_control>().Out += (_, _) => PassOn();
        Nested<ep4_inside_nowind_control>().Out += (_, _) => PassOn();
    }

    public override void In()
    {
        if (FlagBoolCheck("PL_WIND"))
            Nested<ep4_inside_wind_control>().In();
        else
            Nested<ep4_inside_nowind_control>().In();
    }
}

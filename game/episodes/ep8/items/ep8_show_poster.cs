namespace Lantern.Graphs;

/// <summary>Shows the poster with the rubbings that have been made so far, and leaves it up.</summary>
public sealed class ep8_show_poster : Graph
{
    public event GraphEventHandler? OUT;

    public async Chain IN(
        SceneObject? copyL_C_R,
        SceneObject? copyL_C,
        SceneObject? copyL_R,
        SceneObject? copyL,
        SceneObject? copyC_R,
        SceneObject? copyC,
        SceneObject? copyR,
        SceneObject? NoCopy
    )
    {
        await FullImageShow(
            (FlagBoolCheck("COPY_L_DONE"), FlagBoolCheck("COPY_C_DONE"), FlagBoolCheck("COPY_R_DONE")) switch
            {
                (true, true, true) => copyL_C_R,
                (true, true, false) => copyL_C,
                (true, false, true) => copyL_R,
                (true, false, false) => copyL,
                (false, true, true) => copyC_R,
                (false, true, false) => copyC,
                (false, false, true) => copyR,
                _ => NoCopy,
            }
        );
        Raise(OUT);
    }
}

namespace Lantern.Graphs;

/// <summary>What the poster and the jaw both know: how the poster looks with the left, centre and right rubbing on it.</summary>
public abstract class PosterGraph : Graph
{
    public SceneObject? copyL_C_R;
    public SceneObject? copyL_C;
    public SceneObject? copyL_R;
    public SceneObject? copyL;
    public SceneObject? copyC_R;
    public SceneObject? copyC;
    public SceneObject? copyR;
    public SceneObject? NoCopy;

    protected Chain ShowPoster() =>
        FullImageShow(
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

    /// <summary>The one is used on the other.</summary>
    protected async Chain Ponder()
    {
        CutsceneStart();
        await Think("POSTER_CLUE");
        CutsceneEnd();
    }
}

namespace Lantern.Graphs;

/// <summary>He stoops for the ribbon, too late.</summary>
public sealed class ep7_lakeshore_ribbon_react : ShoreRibbonGraph
{
    public required SceneObject look_point_for_flying_ribbon;

    public ep7_lakeshore_ribbon_react() => OnReact(Stoop);

    async Chain Stoop()
    {
        CutsceneStart();
        if (Loosen())
        {
            await Delay(1);
            var gone = FlyAway();
            await Delay(1);
            LookAtObject(look_point_for_flying_ribbon);
            await gone;
            await Think("RIBBON_TO_RAVINE");
        }
        CutsceneEnd();
        ReactDone();
    }
}

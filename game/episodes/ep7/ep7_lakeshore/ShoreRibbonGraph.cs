namespace Lantern.Graphs;

/// <summary>The ribbon flies on to the ravine, once, and shows him the way there.</summary>
public abstract class ShoreRibbonGraph : Graph
{
    /// <summary>The story moves on at once, for he may leave while the ribbon is still in the air.</summary>
    protected static bool Loosen()
    {
        if (!FlagStringCheck("RIBBON_LOCATION", "LAKESHORE"))
            return false;
        DisableObjects("INT_RIBBON_LAKESHORE", "TRG_RIBBON_LAKESHORE");
        FlagStringSet("RIBBON_LOCATION", "RAVINE");
        EnableObject("DOOR_LAKESHORE_RAVINE");
        PlaySound("SFX_WIND_GUST_2");
        return true;
    }

    protected async Chain FlyAway()
    {
        await SetAnimatorState("GFX_RIBBON_LAKESHORE", "FlyAway");
        await SetAnimatorState("GFX_RIBBON_LAKESHORE", "Disabled");
    }
}

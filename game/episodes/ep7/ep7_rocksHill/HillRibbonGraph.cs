namespace Lantern.Graphs;

/// <summary>Three things can send the ribbon to the shore; the first puts an end to the other two.</summary>
public abstract class HillRibbonGraph : Graph
{
    /// <summary>The story moves on at once, for he may leave while the ribbon is still in the air.</summary>
    protected bool Loosen()
    {
        if (!Once("RIBBON_LEFT_HILL"))
            return false;
        DisableObjects("TRG_RIBBON_ROCKSHILL", "INT_RIBBON_ROCKSHILL", "INT_STICK_ROCKSHILL");
        EnableObject("INT_STICK2_ROCKSHILL");
        FlagStringSet("RIBBON_LOCATION", "LAKESHORE");
        PlaySound("SFX_WIND_GUST_1");
        return true;
    }

    protected async Chain FlyAway()
    {
        await SetAnimatorState("GFX_RIBBON", "FlyAway");
        await SetState("GFX_RIBBON", "Disabled");
    }
}

namespace Lantern.Graphs;

/// <summary>A script that can end a minisode.</summary>
public abstract class MinisodeGraph : Graph
{
    /// <summary>From a black screen. The menus need their own episode; the switch also ends all sounds and lets the minisode be played again.</summary>
    protected static void BackToExtras()
    {
        SwitchEpisode("General");
        LoadRoom("general_extras_season1", fadeOut: false);
    }
}

namespace Lantern.Graphs;

/// <summary>The servants' way up comes out at the dark end of the corridor, so it takes a light.</summary>
public sealed class BackStairs : Graph
{
    public BackStairs() => OnDoorOpen(GoUp);

    async Chain GoUp()
    {
        if (FlagBoolCheck("INV_LANTERN_ON_ACTIVE"))
            LoadRoom("ep1_firstFloorCorridor", fadeOut: true);
        else
            await ThinkInCutscene("SCARED_ABOUT_DARKNESS_SAY");
    }
}

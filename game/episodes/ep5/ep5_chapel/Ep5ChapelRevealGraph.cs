namespace Lantern.Graphs;

/// <summary>The crow and the rat both show him the far end of the chapel; whichever comes first.</summary>
public abstract class Ep5ChapelRevealGraph : Graph
{
    protected async Chain RevealFarEnd(SceneObject bounds)
    {
        if (FlagBoolCheck("PRAYER_SCENE_DONE"))
            return;
        ChangeCameraBounds(bounds);
        EnableObjects("INT_CHAPEL_PLANKS", "DOOR_CHAPEL_BUSH");
        await SetState("SCN_DARKNESSHOLE", "Transition");
        _ = SetState("SCN_DARKNESSHOLE", "Visible");
        DisableObject("SCN_CHAPEL_OBSTACLE");
        FlagBoolSet("PRAYER_SCENE_DONE", true);
    }
}

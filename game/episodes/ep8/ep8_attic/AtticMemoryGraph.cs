namespace Lantern.Graphs;

/// <summary>The way from the attic into the last memory of the house. It opens the way to the sea.</summary>
public abstract class AtticMemoryGraph : Graph
{
    public required SceneObject Zavavir_shade;
    public required SceneObject DOOR_TO_HUB;

    protected void Remember()
    {
        DisableObject(Zavavir_shade);
        EnableObject(DOOR_TO_HUB);
        DisableObjects("RoroObstacle", "closed-door-beach");
        EnableObject("DOOR_HUB2_BEACH");
        SetFadeDuration(2);
        FadeColor(Color.White);
        CutsceneEnd();
        LoadRoom("ep8_m1AnnasRoom", true);
    }
}

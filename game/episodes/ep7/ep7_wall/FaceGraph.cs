/*
 * Opens the close-up of the face: fades FACE in, takes away the hotspot on the wall, and enables
 * the hotspots that are children of FACE.
 */
namespace Lantern.Graphs;

/// <summary>Brings the carved face close, and the bag within reach.</summary>
public abstract class FaceGraph : Graph
{
    protected FaceGraph() => OnInspect(Open);

    protected virtual async Chain Open()
    {
        CutsceneStart();
        await ChangeSpriteRendererColor("FACE", Color.White, 0.3f);
        DisableObject("INT_FACE");
        EnableAllChildren("FACE");
        // Must follow EnableAllChildren, which would otherwise bring INT_MOUTH back beside the
        // paid mouth.
        if (FlagBoolCheck("RUINEDCHAPEL_DISCOVERED"))
        {
            DisableObject("INT_MOUTH");
            EnableObjects("INT_MOUTH_PAID", "GFX_COIN_IN_MOUTH");
        }
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}

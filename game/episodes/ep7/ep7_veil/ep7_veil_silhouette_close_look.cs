/*
 * Shows the near shape for Duration and hides it again; his walk is broken off and the sound
 * starts while it is there.
 */
namespace Lantern.Graphs;

/// <summary>For a moment one of the shapes is very near.</summary>
public sealed class ep7_veil_silhouette_close_look : VeilAreaGraph
{
    public required SceneObject Silhouette_close_look;
    /// <summary>
    /// The veil room sets .2 instead of this default.
    /// </summary>
    public float Duration = 0.1f;

    [Names(Named.Sound)]
    public string Close_look_sfx = "";
    public bool LoopFX;

    protected override async Chain Pass()
    {
        EnableObject(Silhouette_close_look);
        AbortMovement();
        PlaySound(Close_look_sfx, loop: LoopFX);
        await Delay(Duration);
        DisableObject(Silhouette_close_look);
    }
}

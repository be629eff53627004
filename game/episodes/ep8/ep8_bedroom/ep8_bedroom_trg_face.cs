namespace Lantern.Graphs;

/// <summary>From this piece of floor her face is seen.</summary>
public sealed class ep8_bedroom_trg_face : Graph
{
    public required SceneObject ANNA_FACE;

    public ep8_bedroom_trg_face() => OnTrigger(async _ => EnableObject(ANNA_FACE), async _ => DisableObject(ANNA_FACE));
}

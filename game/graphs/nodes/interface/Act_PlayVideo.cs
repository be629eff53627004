namespace Lantern.Graphs;

/// <summary>There are no videos: it shows nothing, and never finishes.</summary>
public sealed class Act_PlayVideo : LatentNode
{
    public bool Out => true;

    public void In(SceneObject? obj) { }
}

namespace Lantern;

/// <summary>Frees the floor of what stood on lay-outs that are gone.</summary>
public sealed class Ep6MazeUpdateFloor : Behaviour
{
    bool updated;

    protected override void Update()
    {
        if (!updated)
            Get<WalkMap>()?.Regenerate();
        updated = true;
    }
}

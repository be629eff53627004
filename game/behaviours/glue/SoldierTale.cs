namespace Lantern;

/// <summary>A picture that shows as it comes nearer to a point.</summary>
public sealed class SoldierTale : Behaviour
{
    SpriteRenderer? sprite;
    PositionInterpolator? positionInterpolator;
    float alpha;

    /// <summary>The object that measures the way.</summary>
    public string InterpolatorName { get; set; } = "";

    protected override void OnCreate()
    {
        sprite = Get<SpriteRenderer>();
        alpha = sprite?.Color.A ?? 0;
        positionInterpolator = World.Current.Find(InterpolatorName)?.Get<PositionInterpolator>();
        positionInterpolator?.TrackedObject = Object;
    }

    protected override void Update()
    {
        if (sprite != null && positionInterpolator.Living() is { } way)
            sprite.Color = Color.White with { A = way.HValue * alpha };
    }
}

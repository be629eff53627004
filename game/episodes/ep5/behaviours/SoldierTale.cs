namespace Lantern;

/// <summary>A picture that shows as it comes nearer to a point.</summary>
public sealed class SoldierTale : Behaviour
{
    SpriteRenderer? sprite;
    PositionInterpolator? positionInterpolator;
    Color initialColor;

    /// <summary>The object that measures the way.</summary>
    public string InterpolatorName { get; set; } = "";

    protected override void OnCreate()
    {
        sprite = Get<SpriteRenderer>();
        initialColor = sprite?.Color ?? default;
        positionInterpolator = World.Current.Find(InterpolatorName)?.Get<PositionInterpolator>();
        positionInterpolator?.TrackedObject = Object;
    }

    protected override void Update()
    {
        if (sprite != null && positionInterpolator.OrNull() is { } way)
            sprite.Color = Color.White with { A = way.HValue * initialColor.A };
    }
}

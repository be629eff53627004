namespace Lantern;

/// <summary>A black sprite that gives way when a menu opens, and hands over to the cover of the interface.</summary>
public sealed class MenuFade : Behaviour
{
    /// <summary>Per frame.</summary>
    public float jump { get; set; } = .01f;

    protected override void Update()
    {
        var sprite = Get<SpriteRenderer>()!;
        sprite.Color = Color.Black with { A = sprite.Color.A - jump };
        if (sprite.Color.A > 0)
            return;
        World.Current.Find("UICanvas/Fade/bg")?.Active = true;
        World.Current.Destroy(Object);
    }
}

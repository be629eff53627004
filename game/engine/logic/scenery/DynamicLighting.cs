using System.Numerics;
using SkiaSharp;

namespace Lantern;

/// <summary>Darkness in coarse squares, with a light that goes with the player.</summary>
public sealed class DynamicLighting : Behaviour
{
    /// <summary>Of the squares that fill a view.</summary>
    const int Columns = 160;
    const int Rows = 90;
    const float Square = Scene.View / Sprite.Unit / Columns;

    CharacterPlayerController? player;

    /// <summary>That of the room.</summary>
    public Camera? Camera2D { get; set; }

    /// <summary>Looks at the light, which stands by itself beside the room. It draws nothing: the shade is the same wherever the light is.</summary>
    public Camera? Camera3D { get; set; }
    public SceneObject? Light { get; set; }

    /// <summary>What stands in the light beside the room. It throws no shadow into the shade.</summary>
    public SceneObject? Geometry { get; set; }
    public SpriteRenderer? ShadeSprite { get; set; }

    /// <summary>How far beside the room.</summary>
    public float WorldOffset { get; set; } = -20;

    /// <summary>From the player.</summary>
    public Vector2 LightOffset { get; set; } = new(1, 1);

    protected override void Start()
    {
        if (Camera3D != null)
            Camera3D.Enabled = false;
        if (ShadeSprite != null)
            ShadeSprite.Sprite = new(Shade(), 1 / Square) { IsCoarse = true };
    }

    protected override void Update()
    {
        if (player.Living() is not { } lit)
        {
            player = GameManager.Instance.Logic?.PlayerCharacter.Living();
            return;
        }
        var place = lit.Object.Position;
        if (Light.Living() is { } light)
            light.Position = new(place.X + WorldOffset + LightOffset.X, place.Y + LightOffset.Y, place.Y - 4);
        if (Camera2D.Living() is not { } camera)
            return;
        var eye = camera.Object.Position;
        if (Camera3D.Living() is { } other)
            other.Object.Position = eye with { X = eye.X + WorldOffset };
        if (ShadeSprite.Living() is { } shade)
            shade.Object.Position = new(eye.X + Snap(place.X + LightOffset.X - eye.X), eye.Y + Snap(place.Y + LightOffset.Y - eye.Y), shade.Object.Position.Z);
    }

    /// <summary>The squares keep their places in the view.</summary>
    static float Snap(float way) => MathF.Round(way / Square) * Square;

    /// <summary>Twice the size of the view, so that it is covered wherever the light is.</summary>
    static SKImage Shade()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Columns * 2, Rows * 2));
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(
            new(Columns, Rows),
            Rows * .8f,
            [SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha(60), SKColors.Black.WithAlpha(170), SKColors.Black.WithAlpha(225)],
            [0, .3f, .7f, 1],
            SKShaderTileMode.Clamp
        );
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}

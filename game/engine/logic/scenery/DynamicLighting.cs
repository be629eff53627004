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
    const float Darkest = .88f;

    readonly SKBitmap rTxt = new(Columns, Rows, SKColorType.Rgba8888, SKAlphaType.Premul);
    CharacterPlayerController? player;
    SpriteRenderer? glow;
    (Vector3 Player, Vector3 Eye)? rendered;

    /// <summary>That of the room.</summary>
    public Camera? Camera2D { get; set; }

    /// <summary>Looks at the light, which stands by itself beside the room. What it sees becomes the shade.</summary>
    public Camera? Camera3D { get; set; }
    public SceneObject? Light { get; set; }

    /// <summary>What stands in the light beside the room. It hides the light where it stands, but throws no shadow.</summary>
    public SceneObject? Geometry { get; set; }
    public SpriteRenderer? ShadeSprite { get; set; }

    /// <summary>How far beside the room.</summary>
    public float WorldOffset { get; set; } = -20;

    /// <summary>From the player.</summary>
    public Vector2 LightOffset { get; set; } = new(1, 1);

    protected override void Start()
    {
        Camera3D?.Enabled = false;
        glow = Light?.Add(new SpriteRenderer { Sprite = new(Glow(), 1 / Square), Enabled = false });
    }

    protected override void Update()
    {
        if (player.OrNull() is not { } lit)
        {
            player = GameManager.Instance.Logic?.PlayerCharacter.OrNull();
            return;
        }
        if (glow.OrNull() is not { } light || Camera2D.OrNull() is not { } room || Camera3D.OrNull() is not { } beside || ShadeSprite.OrNull() is not { } shade)
            return;
        var (place, eye) = (lit.Object.Position, room.Object.Position);
        if (rendered == (place, eye))
            return;
        rendered = (place, eye);
        light.Object.Position = new(place.X + WorldOffset + LightOffset.X, place.Y + LightOffset.Y, place.Y - 4);
        beside.Object.Position = eye with { X = eye.X + WorldOffset };

        // the light is so large that the room's own camera would see its rim
        light.Enabled = true;
        beside.Render(rTxt);
        light.Enabled = false;
        shade.Sprite = new(Darkness(), 1 / Square) { IsCoarse = true };
        shade.Object.Position = eye with { Z = shade.Object.Position.Z };
    }

    protected override void OnDestroy() => rTxt.Dispose();

    /// <summary>The less light the camera has seen, the more is hidden.</summary>
    SKImage Darkness()
    {
        var pixels = rTxt.GetPixelSpan();
        for (var i = 0; i < pixels.Length; i += 4)
        {
            pixels[i + 3] = (byte)((255 - pixels[i]) * Darkest);
            pixels.Slice(i, 3).Clear();
        }
        return SKImage.FromPixelCopy(rTxt.Info, pixels);
    }

    static SKImage Glow()
    {
        const int reach = Rows * 4 / 5;
        SKColor[] colours = [SKColors.White, SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(60), SKColors.White.WithAlpha(0)];
        using var surface = SKSurface.Create(new SKImageInfo(reach * 2, reach * 2));
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(reach, reach), reach, colours, [0, .3f, .7f, 1], SKShaderTileMode.Clamp) };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}

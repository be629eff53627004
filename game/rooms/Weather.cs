using System.Numerics;
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>What drifts through a room. Sizes are pixels of the plan; what falls begins at its place, what rises too.</summary>
public static class Weather
{
    static readonly Sprite dot = Blot(32, 32);
    static readonly Sprite streak = Blot(4, 64);

    public static ParticleEmitter Rain(float width, float fall = Scene.Height) =>
        Drift(streak, new(.85f, .9f, 1, .45f), width / 8, fall / 1500, new(width / 2, 0), new(-60, -1500), new(20, 160));

    public static ParticleEmitter Snow(float width, float fall = Scene.Height) =>
        Drift(dot, new(1, 1, 1, .8f), width / 140, fall / 110, new(width / 2, 0), new(-14, -110), new(26, 30), (.3f, .4f));

    /// <summary>Hangs in the air round its place.</summary>
    public static ParticleEmitter Motes(float width, float height) =>
        Drift(dot, new(1, .95f, .8f, .55f), width * height / 60000, 6, new(width / 2, height / 2), new(4, -5), new(9, 7), (.14f, .2f));

    public static ParticleEmitter Smoke(float rise = 300) =>
        Drift(dot, new(.6f, .58f, .6f, .22f), 7, rise / 70, new(8, 0), new(10, 70), new(12, 10), (1.2f, 5));

    public static ParticleEmitter Sparks(float rise = 200) => Drift(dot, new(1, .72f, .3f), 9, rise / 130, new(26, 4), new(0, 130), new(34, 44), (.26f, .08f));

    static ParticleEmitter Drift(
        Sprite look,
        Color colour,
        float rate,
        float seconds,
        Vector2 spread,
        Vector2 speed,
        Vector2 scatter,
        (float, float)? size = null
    ) =>
        new()
        {
            Sprite = look,
            Color = colour,
            SortingLayer = SortingLayers.AfterPlayer,
            Rate = rate,
            Seconds = seconds,
            Spread = spread / Sprite.Unit,
            Speed = speed / Sprite.Unit,
            Scatter = scatter / Sprite.Unit,
            Size = size ?? (1, 1),
        };

    /// <summary>White, and fainter towards its edge.</summary>
    static Sprite Blot(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var soft = SKShader.CreateRadialGradient(new(.5f, .5f), .5f, [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = soft };
        surface.Canvas.Scale(width, height);
        surface.Canvas.DrawPaint(paint);
        return new(surface.Snapshot());
    }
}

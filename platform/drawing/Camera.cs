using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>What is seen of the world. Points of the screen are pixels, from its lower left.</summary>
public sealed class Camera : Behaviour
{
    /// <summary>That of the room: of all that are switched on, the one drawn last.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var camera in World.Current.UpdateLists.Of<Camera>())
            {
                if (camera.IsLive && !(main?.Depth >= camera.Depth))
                    main = camera;
            }
            return main;
        }
    }

    /// <summary>Half the height of the view, in world units.</summary>
    public float HalfHeight { get; set; } = 5;
    public Viewport Viewport { get; set; } = Viewport.Whole;
    public Color Background { get; set; } = Color.Black;

    /// <summary>A camera draws over those of lesser depth.</summary>
    public float Depth { get; set; }

    /// <summary>What lies less far before it than this is not seen.</summary>
    public float NearClip { get; set; } = float.NegativeInfinity;

    /// <summary>Shows its background only.</summary>
    public bool IsBlind { get; set; }

    /// <summary>The view's width for its height.</summary>
    public float Aspect => Viewport.Width * Screen.Width / (Viewport.Height * Screen.Height);

    Vector2 Corner => new(Viewport.X * Screen.Width, Viewport.Y * Screen.Height);

    /// <summary>Pixels in one world unit.</summary>
    float Unit => Viewport.Height * Screen.Height / (2 * HalfHeight);

    Vector2 Middle => Corner + new Vector2(Viewport.Width * Screen.Width, Viewport.Height * Screen.Height) / 2;

    /// <summary>Lays what it sees on a picture of its own, in either host, also while it is switched off.</summary>
    public void Render(SKBitmap target)
    {
        using var baker = new TextureBaker { Height = target.Height };
        using var canvas = new SKCanvas(target);
        var sight = new DrawList(baker);
        sight.TakeThrough(this, World.Current, target.Width, target.Height);
        canvas.Clear();
        CanvasRenderer.Lay(canvas, sight.Commands);
    }

    public Vector2 ScreenToWorld(Vector2 point)
    {
        var from = (point - Middle) / Unit;
        return new(Object.Position.X + from.X, Object.Position.Y + from.Y);
    }

    public Vector2 WorldToScreen(Vector3 place) => Middle + new Vector2(place.X - Object.Position.X, place.Y - Object.Position.Y) * Unit;
}

using System.Numerics;
using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

// The world: every camera lays down all that it sees, in one order for all kinds.
public sealed partial class DrawList
{
    static readonly int front = SortingLayers.Number(SortingLayers.Front);
    static readonly int ui = SortingLayers.Number(SortingLayers.UI);

    Eye eye;

    /// <summary>The room that the present camera looks into.</summary>
    Backdrop? backdrop;
    Baked? room;

    /// <summary>The room's upper left corner on the screen.</summary>
    Vector2 corner;

    readonly record struct Standing(Renderer Renderer, int Layer, int Order, float Depth, int Turn) : IComparable<Standing>
    {
        public int CompareTo(Standing other)
        {
            var way = Layer.CompareTo(other.Layer);
            if (way == 0)
                way = Order.CompareTo(other.Order);
            if (way == 0)
                way = other.Depth.CompareTo(Depth);
            return way == 0 ? Turn.CompareTo(other.Turn) : way;
        }
    }

    /// <summary>What one camera sees, switched on or not, without the room's own papers and without the interface.</summary>
    internal void TakeThrough(Camera camera, World world, int width, int height)
    {
        commands.Clear();
        screen = new(0, 0, width, height);
        Survey(world);
        standing.RemoveAll(static one => one.Renderer is Backdrop);
        Take(camera);
    }

    void TakeWorld(World world)
    {
        Survey(world);
        foreach (var camera in cameras)
            Take(camera);
    }

    void Survey(World world)
    {
        cameras.Clear();
        standing.Clear();
        backdrop = null;
        foreach (var behaviour in world.UpdateLists.All)
        {
            if (!behaviour.IsLive)
                continue;
            if (behaviour is Camera camera)
                cameras.Add(camera);
            if (behaviour is Renderer renderer)
                standing.Add(new(renderer, renderer.LayerNumber, renderer.SortingOrder, DepthOf(renderer), standing.Count));
        }
        standing.Sort();
        cameras.Sort(static (one, other) => one.Depth.CompareTo(other.Depth));
    }

    /// <summary>The room's picture lies behind all else of its order.</summary>
    static float DepthOf(Renderer renderer) => renderer is Backdrop ? float.MaxValue : renderer.Object.Position.Z;

    void Take(Camera camera)
    {
        eye = Eye.Of(camera, screen);
        clip = eye.View;
        Fill(eye.View, camera.Background);
        if (camera.IsBlind)
            return;
        FindRoom();
        var layer = 0;
        foreach (var one in standing)
        {
            LayRoomOver(layer, one.Layer);
            layer = one.Layer;
            try
            {
                if (one.Depth - camera.Object.Position.Z >= camera.NearClip)
                    TakeWithinWindow(one.Renderer);
            }
            catch (Exception exception)
            {
                one.Renderer.FailsToBeSeen(exception);
            }
        }
        LayRoomOver(layer, int.MaxValue);
    }

    void TakeWithinWindow(Renderer renderer)
    {
        if (renderer.Window is { } window)
        {
            var (from, to) = (eye.See(window.Min with { Y = window.Max.Y }), eye.See(window.Max with { Y = window.Min.Y }));
            clip = SKRectI.Intersect(eye.View, SKRectI.Round(new(from.X, from.Y, to.X, to.Y)));
        }
        Take(renderer);
        clip = eye.View;
    }

    void Take(Renderer renderer)
    {
        switch (renderer)
        {
            case SpriteRenderer { Sprite: { } sprite } shown:
                Take(shown, sprite);
                break;
            case Backdrop when renderer == backdrop:
                LayBacks();
                break;
            case MeshRenderer mesh:
                Take(mesh);
                break;
            case ParticleEmitter emitter:
                Take(emitter);
                break;
        }
    }
}

using System.Numerics;

namespace Lantern.Tests;

/// <summary>Finds things where they are drawn, and tells why one can't be touched.</summary>
static class Eyes
{
    /// <summary>A thing is looked at in so many places each way.</summary>
    const int Fineness = 12;

    static LogicManager Logic => GameManager.Instance.Logic;

    public static SceneObject Find(string name)
    {
        if ((Logic.FindIndexableItem(name)?.Object ?? World.Current.Find(name)) is { } found)
            return found;
        var known = World.Current.FindAll<IndexableItem>().Select(item => item.Object.Name).Order();
        throw new Stuck($"there is no such thing here, only {string.Join(", ", known)}");
    }

    /// <summary>Where a tap means this thing; none while it lies outside the view.</summary>
    public static Vector2? PlaceOf(SceneObject thing, bool isTarget = false)
    {
        if (thing.Get<Collider>() is not { IsLive: true } collider)
            throw new Stuck("it is hidden, or can't be touched");
        if (thing.Get<SpriteRenderer>() is { Enabled: false })
            throw new Stuck("it can't be seen");
        var camera = Camera.Main!;
        var cover = new HashSet<string>();
        foreach (var point in PointsOf(collider))
        {
            var place = camera.WorldToScreen(new(point, 0));
            if (!IsInView(place))
                continue;
            if (CoverAt(place) is { } control)
                cover.Add(control);
            else if (PickAt(point, isTarget) is var picked && picked == thing)
                return place;
            else
                cover.Add(picked?.Name ?? "nothing");
        }
        return cover.Count == 0 ? null : throw new Stuck($"it is covered by {string.Join(", ", cover)}");
    }

    /// <summary>What stands on everything that can be pressed now.</summary>
    public static IEnumerable<(string Text, Button Button)> Buttons =>
        from button in World.Current.FindAll<Button>()
        where button.CanBePressed && World.Current.Interface.Top(button.Get<Rectangle>()!.OnScreen)?.GetAbove<Button>() == button
        let text = button.Object.GetBelow<Label>()?.Text
        where text is { Length: > 0 }
        select (text, button);

    /// <summary>What can be said.</summary>
    public static string Choices =>
        string.Join(
            " / ",
            World.Current.FindAll<DialogButton>().Select(choice => choice.Object.GetBelow<Label>()?.Text).Where(text => text is { Length: > 0 })
        );

    public static bool IsInView(Vector2 place)
    {
        var view = View.Place;
        return place.X > view.Left + 2 && place.X < view.Right - 2 && Screen.Height - place.Y > view.Top + 2 && Screen.Height - place.Y < view.Bottom - 2;
    }

    /// <summary>The control that takes a tap there, or the bar.</summary>
    public static string? CoverAt(Vector2 place) =>
        GameManager.Instance.GameUI.IsClickInInventoryArea(new(place, 0)) ? "the inventory bar" : World.Current.Interface.Top(place)?.Name;

    /// <summary>What a tap there would use.</summary>
    public static SceneObject? PickAt(Vector2 point, bool isTarget = false)
    {
        var hits = World.Current.Areas.At(point, InputManager.InteractiveElementsLayer, InputManager.MaxOverlapingColliders);
        return isTarget ? First<CombinableObject>() : First<InteractiveObject>() ?? First<Door>() ?? First<DialogActor>();

        SceneObject? First<T>()
            where T : Behaviour => hits.FirstOrDefault(hit => hit.Get<T>() != null)?.Object;
    }

    /// <summary>From the middle outwards.</summary>
    static IEnumerable<Vector2> PointsOf(Collider collider)
    {
        var (middle, size) = (collider.Bounds.Center, collider.Bounds.Size);
        return from x in Enumerable.Range(0, Fineness)
            from y in Enumerable.Range(0, Fineness)
            let part = new Vector2(x + .5f, y + .5f) / Fineness - new Vector2(.5f)
            orderby part.LengthSquared()
            let point = middle + part * size
            where collider.Contains(point)
            select point;
    }
}

using System.Numerics;

namespace Lantern.Tests;

/// <summary>Finds things where they are drawn, and tells why one can't be touched.</summary>
static class Eyes
{
    /// <summary>A thing is looked at in so many places each way.</summary>
    const int Fineness = 12;

    const float LeastFreePart = .25f;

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
        var covers = new HashSet<string>();
        foreach (var point in PointsOf(collider))
        {
            var place = Camera.Main!.WorldToScreen(new(point, 0));
            if (!IsInView(place))
                continue;
            if (CoverAt(place) is { } control)
                covers.Add(control);
            else if (PickAt(point, isTarget) is var picked && (picked == thing || picked == null && thing.Get<Usable>() == null))
                return place;
            else
                covers.Add(picked?.Name ?? "nothing");
        }
        return covers.Count == 0 || !IsInView(Camera.Main!.WorldToScreen(new(collider.Bounds.Center, 0)))
            ? null
            : throw new Stuck($"it is covered by {string.Join(", ", covers)}");
    }

    /// <summary>
    /// Tells of the first thing in the room of which others leave too little to be tapped; a close-up may cover what it likes,
    /// and whoever is played can step aside.
    /// </summary>
    public static string? Buried()
    {
        foreach (
            var use in World
                .Current.FindAll<Usable>()
                .Where(use => use is { CanBeTouched: true, Object.Layer: "Interactive" } and not CombinableObject && use.Get<FollowsPerson>() == null)
        )
        {
            var points = PointsOf(use.Get<Collider>()!).ToArray();
            var enough = (int)(points.Length * LeastFreePart);
            var picks = points.Select(point => PickAt(point));
            if (picks.Where(picked => picked == use.Object || picked == null || picked.GetAbove<Camera>() != null).Take(enough).Count() < enough)
                return $"{use.Object} can hardly be tapped: it is covered by {picks.First(picked => picked != use.Object)}";
        }
        return null;
    }

    /// <summary>What stands on everything that can be pressed now.</summary>
    public static IEnumerable<(string Text, Button Button)> Buttons =>
        from button in World.Current.FindAll<Button>()
        where CanPress(button)
        let text = button.Object.GetBelow<Label>()?.Text
        where text is { Length: > 0 }
        select (text, button);

    /// <summary>It would answer, and nothing lies over it.</summary>
    public static bool CanPress(Button button) =>
        button.CanBePressed && World.Current.Interface.Top(button.Get<Rectangle>()!.OnScreen)?.GetAbove<Button>() == button;

    /// <summary>What can be said, from the top down.</summary>
    public static (string Text, Button Button)[] Answers
    {
        get
        {
            var frame = World.Current.Find<FrameDialog>()!;
            return
            [
                .. from option in new[] { frame.Option1, frame.Option2, frame.Option3, frame.Option4 }
                let text = option.Object.GetBelow<Label>()?.Text
                where option.Object.Active && text is { Length: > 0 }
                select (text, option.Get<Button>()!),
            ];
        }
    }

    public static string Choices => string.Join(" / ", Answers.Select(answer => answer.Text));

    /// <summary>Every text that is shown, in the room or over it.</summary>
    public static IEnumerable<string> Texts =>
        World
            .Current.FindAll<FloatingText>()
            .Where(text => text.Visible)
            .Select(text => text.Text)
            .Concat(World.Current.FindAll<Label>().Where(IsShown).Select(label => label.Text));

    static bool IsShown(Label label) =>
        label is { IsLive: true, Alpha: > 0 } && label.Object.Above().All(above => above.Get<CanvasGroup>() is not { Alpha: 0 });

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
        if (isTarget)
            return hits.Select(hit => hit.Get<CombinableObject>()).OfType<CombinableObject>().MinBy(target => target.YieldsToOthers)?.Object;
        return First<InteractiveObject>() ?? First<Door>() ?? First<DialogActor>() ?? First<CustomInteractive>();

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

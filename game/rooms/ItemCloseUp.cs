namespace Lantern.Rooms;

/// <summary>An item seen from close by. Every room of its episode has it, hidden, under that name, for the item's graphs to show.</summary>
/// <param name="Look">In pixels, up to about 1400 by 740; it is put in the middle, above the thoughts.</param>
public sealed record ItemCloseUp(string Name, Func<Cut> Look)
{
    const float Middle = 420;

    /// <summary>Before the dimmed room; 0,0 is the middle of the view.</summary>
    internal Cut Draw()
    {
        var look = Look();
        var bounds = look.Bounds();
        return new Cut()
            .Shade.Repeat(3, (cut, _) => cut.Box(-Scene.View / 2f - 8, -Scene.Height / 2f - 8, Scene.View + 16, Scene.Height + 16))
            .Put(look, -bounds.MidX, Scene.Height / 2f - Middle - bounds.MidY);
    }
}

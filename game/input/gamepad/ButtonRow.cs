using System.Numerics;

namespace Lantern;

/// <summary>The buttons of a frame in the order of the interface, and the one that is chosen.</summary>
sealed class ButtonRow
{
    /// <summary>Pixels by which buttons of one row may be off.</summary>
    const float SameRow = 5;

    Button[] buttons = [];

    public int Pointer { get; private set; }
    public int Count => buttons.Length;

    /// <summary>None when it can't be used.</summary>
    public Button? Current => CanBeChosen(Pointer) ? buttons[Pointer] : null;

    /// <summary>The one that was chosen is not to be seen any more.</summary>
    public bool HasLostIt => Count > 0 && buttons[Pointer].OrNull() is not { Object.IsActive: true };

    /// <summary>Whether it can be used or not.</summary>
    public Button? First => buttons.FirstOrDefault();

    /// <summary>The one that is chosen stays so, though others before it have come or gone.</summary>
    public void Find(SceneObject? frame)
    {
        var chosen = buttons.ElementAtOrDefault(Pointer);
        buttons = frame == null ? [] : [.. frame.GetAllBelow<Button>()];
        var index = Array.IndexOf(buttons, chosen);
        Pointer = index >= 0 ? index : Math.Clamp(Pointer, 0, Math.Max(0, buttons.Length - 1));
    }

    /// <summary>To the first one that can be used.</summary>
    public void Start() => GoToEnd(Direction.Up);

    /// <summary>Up and left to the first one that can be used, down and right to the last.</summary>
    public void GoToEnd(Direction way)
    {
        var toFirst = way is Direction.Up or Direction.Left;
        Pointer = toFirst ? Math.Max(0, Count - 1) : 0;
        Step(toFirst ? 1 : -1);
    }

    /// <summary>To the next one that can be used, round the ends. Stays where there is no other.</summary>
    public void Step(int by) => Walk(from => (from + by + Count) % Count);

    /// <summary>Follows a rule until it comes to one that can be used.</summary>
    public void Walk(Func<int, int> next)
    {
        var found = Pointer;
        for (var tries = Count; tries > 0; tries--)
        {
            found = next(found);
            if (!CanBeChosen(found))
                continue;
            Pointer = found;
            return;
        }
    }

    /// <summary>Whether it can be used or not.</summary>
    public void Set(int index) => Pointer = index;

    /// <summary>To the button that lies that way with the least turn aside.</summary>
    public bool Aim(Direction way)
    {
        if (Count == 0)
            return false;
        var from = PlaceOf(buttons[Pointer]);
        var (best, found) = (float.MaxValue, -1);
        for (var i = 0; i < Count; i++)
        {
            var to = PlaceOf(buttons[i]) - from;
            var (ahead, aside) = way switch
            {
                Direction.Up => (to.Y, to.X),
                Direction.Down => (-to.Y, to.X),
                Direction.Left => (-to.X, to.Y),
                _ => (to.X, to.Y),
            };
            var turn = MathF.Round(MathF.Abs(aside)) + ahead / 10_000;
            if (ahead > SameRow && turn < best && CanBeChosen(i))
                (best, found) = (turn, i);
        }
        if (found >= 0)
            Pointer = found;
        return found >= 0;
    }

    public static Vector2 PlaceOf(Button button) => button.Get<Rectangle>()?.OnScreen ?? default;

    bool CanBeChosen(int index) => index >= 0 && index < Count && buttons[index].OrNull() is { CanBePressed: true };
}

using SkiaSharp;

namespace Lantern;

/// <summary>A part of a game controller, with the label that tells what it does. Places are pixels from the middle of the picture.</summary>
/// <param name="Side">Where the label stands.</param>
readonly record struct Pin(string Label, float X, float Y, Pin.Sides Side = Pin.Sides.Left, bool IsShoulder = false)
{
    public enum Sides
    {
        Left,
        Right,
        Above,
    }

    /// <summary>What is printed on that part, and begins the name of its label; none where it has only a shape.</summary>
    public string Sign =>
        Label.IndexOf("Text", StringComparison.Ordinal) is <= 2 and var end ? Label[..end]
        : !Label.EndsWith("Ps4", StringComparison.Ordinal) && Label.IndexOf("ButtonText", StringComparison.Ordinal) == 1 ? Label[..1]
        : "";
}

/// <summary>The game controllers that players have, cut from card.</summary>
sealed class ControllerDiagram(string[] bodies, (float X, float Y)[] sticks, (float X, float Y)[] keys, (float X, float Y)? cross, params Pin[] pins)
{
    const string Body = "~-150,-120 ~0,-110 ~150,-120 ~232,-96 ~278,20 ~292,136 ~236,176 ~150,96 ~0,88 ~-150,96 ~-236,176 ~-292,136 ~-278,20 ~-232,-96";

    /// <summary>The height of the lower two of the four keys on a controller's shoulders.</summary>
    const float Bumpers = -132;

    public static readonly ControllerDiagram Xbox = Usual("Xbox", "LTText", "LBText", "RTText", "RBText", isNintendo: false, stickIsHigh: true);
    public static readonly ControllerDiagram Ps4 = Usual("Ps4", "L2Text", "L1Text", "R2Text", "R1Text", isNintendo: false, stickIsHigh: false);
    public static readonly ControllerDiagram Pro = Usual("ProController", "ZLText", "LText", "ZRText", "RText", isNintendo: true, stickIsHigh: true);

    /// <summary>The two halves of one controller, one in each hand.</summary>
    public static readonly ControllerDiagram Halves = new(
        ["-250,-120 -120,-120 -120,170 -250,170 ~-292,110 ~-292,-76", "250,-120 120,-120 120,170 250,170 ~292,110 ~292,-76"],
        [(-206, -64), (206, 62)],
        [(206, -96), (238, -64), (206, -32), (174, -64)],
        (-206, 62),
        Of("Switch", "ZLText", "LText", "ZRText", "RText", isNintendo: true, new(-206, -64), new(206, 62), new(-206, 62), new(206, -64))
    );

    /// <summary>One half, held on its side.</summary>
    public static readonly ControllerDiagram Half = new(
        ["-230,-62 230,-62 230,62 ~180,92 ~-180,92 -230,62"],
        [(-130, 10)],
        [(130, -22), (162, 10), (130, 42), (98, 10)],
        null,
        new("SLTextSwitch", -120, -74, IsShoulder: true),
        new("AnalogicTextSwitch", -130, 10),
        new("StartOneJoyconTextSwitch", -10, -20, Pin.Sides.Above),
        new("SRTextSwitch", 120, -74, Pin.Sides.Right, true),
        new("XButtonTextSwitch", 162, 10, Pin.Sides.Right),
        new("BButtonTextSwitch", 98, 10, Pin.Sides.Right)
    );

    public IReadOnlyList<Pin> Pins => pins;

    public void Draw(SKCanvas canvas, SKSize size)
    {
        var origin = new SKPoint(size.Width / 2, size.Height / 2);
        using var paint = new SKPaint { IsAntialias = true };
        // triggers lie behind the bumpers, and both behind the body
        foreach (var pin in pins.Where(pin => pin.IsShoulder))
        {
            var isTrigger = pin.Y < Bumpers;
            var half = isTrigger ? 26 : 54;
            paint.Color = isTrigger ? new(132, 104, 86) : new(176, 144, 106);
            canvas.DrawRoundRect(origin.X + pin.X - half, origin.Y + pin.Y - 12, 2 * half, 70, 20, 20, paint);
        }
        foreach (var body in bodies)
        {
            using var shape = Outline.Closed(body);
            using var placed = new SKPathBuilder();
            placed.AddPath(shape, origin.X, origin.Y);
            using var card = placed.Detach();
            DocumentPapers.CutOut(canvas, card, size);
        }
        canvas.Translate(origin);
        paint.Color = UiColors.Ink.Skia();
        foreach (var pin in pins)
        {
            if (pin.Side == Pin.Sides.Above)
                canvas.DrawRoundRect(pin.X - 13, pin.Y - 7, 26, 14, 7, 7, paint);
        }
        if (cross is { } middle)
            DrawCross(canvas, middle.X, middle.Y, paint);
        foreach (var (x, y) in sticks)
        {
            paint.Color = new(22, 16, 22);
            canvas.DrawCircle(x, y, 36, paint);
            paint.Color = new(104, 86, 84);
            canvas.DrawCircle(x, y - 3, 25, paint);
        }
        paint.Color = UiColors.Ink.Skia();
        foreach (var (x, y) in keys)
            canvas.DrawCircle(x, y, 15, paint);
    }

    static void DrawCross(SKCanvas canvas, float x, float y, SKPaint paint)
    {
        canvas.DrawRoundRect(x - 34, y - 11, 68, 22, 5, 5, paint);
        canvas.DrawRoundRect(x - 11, y - 34, 22, 68, 5, 5, paint);
    }

    static ControllerDiagram Usual(
        string name,
        string leftTrigger,
        string leftBumper,
        string rightTrigger,
        string rightBumper,
        bool isNintendo,
        bool stickIsHigh
    )
    {
        SKPoint high = new(-172, -36),
            low = new(-84, 34);
        var (stick, cross) = stickIsHigh ? (high, low) : (low, high);
        SKPoint right = new(84, 34),
            keys = new(172, -36);
        return new(
            [Body],
            [(stick.X, stick.Y), (right.X, right.Y)],
            [(keys.X, keys.Y - 32), (keys.X + 32, keys.Y), (keys.X, keys.Y + 32), (keys.X - 32, keys.Y)],
            (cross.X, cross.Y),
            Of(name, leftTrigger, leftBumper, rightTrigger, rightBumper, isNintendo, stick, right, cross, keys)
        );
    }

    /// <summary>From top to bottom on either side, so that no two lines cross.</summary>
    static Pin[] Of(
        string name,
        string leftTrigger,
        string leftBumper,
        string rightTrigger,
        string rightBumper,
        bool isNintendo,
        SKPoint left,
        SKPoint right,
        SKPoint cross,
        SKPoint keys
    )
    {
        Pin stick = new("AnalogicLeftText" + name, left.X, left.Y);
        Pin pad = new("DirectionalPadText" + name, cross.X, cross.Y);
        Pin[] lower = left.Y < cross.Y ? [stick, pad] : [pad, stick];
        Pin Key(char letter, float x, float y) => new($"{letter}ButtonText{name}", keys.X + 32 * x, keys.Y + 32 * y, Pin.Sides.Right);
        Pin[] face =
            !isNintendo ? [Key('Y', 0, -1), Key('B', 1, 0), Key('A', 0, 1)]
            // a name that belongs to the single half
            : name == "Switch" ? [Key('A', 1, 0), Key('Y', -1, 0)]
            : [Key('A', 1, 0), Key('Y', -1, 0), Key('B', 0, 1)];
        Pin[] select = isNintendo ? [new("SelectText" + name, -44, -60, Pin.Sides.Above)] : [];
        return
        [
            new(leftTrigger + name, -164, Bumpers - 28, IsShoulder: true),
            new(leftBumper + name, -164, Bumpers, IsShoulder: true),
            .. select,
            .. lower,
            new(rightTrigger + name, 164, Bumpers - 28, Pin.Sides.Right, true),
            new(rightBumper + name, 164, Bumpers, Pin.Sides.Right, true),
            new("StartText" + name, 44, -60, Pin.Sides.Above),
            .. face,
            new("AnalogicRightText" + name, right.X, right.Y, Pin.Sides.Right),
        ];
    }
}

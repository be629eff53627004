using SkiaSharp;

namespace Lantern;

// What each part of a game controller does, told beside its picture.
sealed partial class GameUI
{
    const float PadX = View.Width / 2,
        PadY = 520;

    void AddMapping(Control options, FrameOptions owner)
    {
        var frame = owner.MappingFrame = new();
        var mapping = options.Add("mapping frame").Group().On(Heights.Options + 1).With(frame);
        mapping.Add("dark").Picture(Looks.Night, takesPointer: true);
        FillMapping(mapping, frame);
        AddBack(mapping, frame);
    }

    /// <summary>All but the way out of it: the room that shows it before a new game has another.</summary>
    internal static void FillMapping(Control mapping, FrameMapping frame)
    {
        frame.Title = Head(mapping);
        frame.MappingXbox = Pad(mapping.Add("mapping XBOX"), Pads.Xbox);
        frame.MappingPs4 = Pad(mapping.Add("mapping PS4"), Pads.Ps4);
        var halves = mapping.Add("mapping SWITCH");
        frame.MappingSwitch = halves;
        frame.ProControllerPanel = Pad(halves.Add("whole"), Pads.Pro);
        Pad(halves.Add("both halves"), Pads.Halves).Active = false;
        frame.OneJoyconPanel = Pad(halves.Add("one half"), Pads.Half);
        frame.OneJoyconPanel.Active = false;
        frame.JoyconModeSwapper = halves;
        frame.JoyconModeText = halves.Add("mode", 860, 800, 200, 80).Button(frame.SwapJoyconMode).Add("text").Text(text: "1 / 2").Get<Label>();
    }

    static SceneObject Pad(Control panel, Pads pads)
    {
        panel.Add("picture", PadX - 320, PadY - 200, 640, 400).Picture(pads.Draw);
        var lines = new List<(SKPoint, SKPoint)>();
        foreach (var side in pads.Pins.GroupBy(pin => pin.Right))
        {
            var (row, step) = (0, MathF.Min(130, 660f / side.Count()));
            foreach (var pin in side)
            {
                var y = PadY + (row++ - (side.Count() - 1) / 2f) * step;
                var x = side.Key ? PadX + 370 : PadX - 370;
                lines.Add((new(x, y), new(PadX + pin.X, PadY + pin.Y)));
                var label = panel.Add(pin.Label, side.Key ? x + 14 : 30, y - step / 2, View.Width / 2 - 414, step);
                label.Text(side.Key ? TextAnchor.MiddleLeft : TextAnchor.MiddleRight);
            }
        }
        panel.Add("lines").Picture((canvas, _) => DrawLines(canvas, lines));
        return panel;
    }

    static void DrawLines(SKCanvas canvas, List<(SKPoint, SKPoint)> lines)
    {
        using var pen = new SKPaint
        {
            IsAntialias = true,
            StrokeWidth = 2.4f,
            Color = Inks.Thread,
        };
        using var pin = new SKPaint { IsAntialias = true, Color = new(226, 92, 82) };
        foreach (var (from, to) in lines)
        {
            canvas.DrawLine(from, to, pen);
            canvas.DrawCircle(to, 6, pin);
        }
    }
}

using SkiaSharp;

namespace Lantern;

// What each part of a game controller does, told beside its picture.
sealed partial class GameUI
{
    const float PadX = View.Width / 2,
        PadY = 580,
        NextLabel = 124,
        LabelHeight = 144,
        SignWidth = 32,
        SignGap = 20;

    void AddMapping(ControlBuilder options, FrameOptions owner)
    {
        var frame = owner.MappingFrame = new();
        var mapping = options.Add("mapping frame").Group().On(UiLayers.Options + 1).With(frame);
        mapping.Add("wall").Picture(PanelBackgrounds.Wall, Edge, takesPointer: true);
        FillMapping(mapping, frame);
        AddBack(mapping, frame);
    }

    /// <summary>All but the way out of it: the room that shows it before a new game has another.</summary>
    internal static void FillMapping(ControlBuilder mapping, FrameMapping frame)
    {
        frame.Title = Head(mapping);
        frame.MappingXbox = Pad(mapping.Add("mapping XBOX"), ControllerDiagram.Xbox);
        frame.MappingPs4 = Pad(mapping.Add("mapping PS4"), ControllerDiagram.Ps4);
        var halves = mapping.Add("mapping SWITCH");
        frame.MappingSwitch = halves;
        frame.ProControllerPanel = Pad(halves.Add("whole"), ControllerDiagram.Pro);
        Pad(halves.Add("both halves"), ControllerDiagram.Halves).Active = false;
        frame.OneJoyconPanel = Pad(halves.Add("one half"), ControllerDiagram.Half);
        frame.OneJoyconPanel.Active = false;
        frame.JoyconModeSwapper = halves.With(new JoyconModeSwapper());
        // both halves look the same in use, so nobody need choose
        var mode = halves.Add("mode", 860, 800, 200, 80).Button(frame.SwapJoyconMode);
        mode.Object.Active = false;
        frame.JoyconModeText = mode.Add("text").Text().Get<Label>();
    }

    static SceneObject Pad(ControlBuilder panel, ControllerDiagram pads)
    {
        panel.Add("picture", PadX - 320, PadY - 200, 640, 400).Picture(pads.Draw, DocumentPapers.Margin);
        var lines = new List<(SKPoint, SKPoint)>();
        foreach (var pin in pads.Pins.Where(pin => pin.Side == Pin.Sides.Above))
        {
            var x = PadX + pin.X;
            lines.Add((new(x, PadY - 236), new(x, PadY + pin.Y)));
            panel
                .Add(pin.Label, pin.X < 0 ? x - 440 : x - 20, PadY - 240 - LabelHeight, 460, LabelHeight)
                .Text(pin.X < 0 ? TextAnchor.LowerRight : TextAnchor.LowerLeft);
        }
        foreach (var side in pads.Pins.Where(pin => pin.Side != Pin.Sides.Above).GroupBy(pin => pin.Side))
        {
            var (isRight, row) = (side.Key == Pin.Sides.Right, 0);
            foreach (var pin in side)
            {
                var y = PadY - 20 + (row++ - (side.Count() - 1) / 2f) * NextLabel;
                var x = isRight ? PadX + 380 : PadX - 380;
                lines.Add((new(x, y), new(PadX + pin.X, PadY + pin.Y)));
                var (anchor, sign) = (isRight ? TextAnchor.MiddleLeft : TextAnchor.MiddleRight, pin.Sign == "" ? 0 : SignGap + pin.Sign.Length * SignWidth);
                panel
                    .Add("sign", isRight ? x + 14 : x - 114, y - LabelHeight / 2, 100, LabelHeight)
                    .Text(anchor, colour: UiColors.Gold.Colour(), text: pin.Sign);
                panel.Add(pin.Label, isRight ? x + 14 + sign : 30, y - LabelHeight / 2, View.Width / 2 - 424 - sign, LabelHeight).Text(anchor);
            }
        }
        panel.Add("TwiceText", PadX - 300, 780, 600, LabelHeight).Text(colour: UiColors.Dim);
        panel.Add("lines").Picture((canvas, _) => DrawLines(canvas, lines));
        return panel;
    }

    static void DrawLines(SKCanvas canvas, List<(SKPoint, SKPoint)> lines)
    {
        using var pen = new SKPaint
        {
            IsAntialias = true,
            StrokeWidth = 2.4f,
            Color = UiColors.Lit,
        };
        using var pin = new SKPaint { IsAntialias = true, Color = UiColors.Lit };
        foreach (var (from, to) in lines)
        {
            canvas.DrawLine(from, to, pen);
            canvas.DrawCircle(to, 6, pin);
        }
    }
}

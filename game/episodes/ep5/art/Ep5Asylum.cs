namespace Lantern.Art;

/// <summary>Plain furnishings of the asylum.</summary>
public static class Ep5Asylum
{
    public static Cut Locker(bool open = false) =>
        open
            ? new Cut().Box(-70, 0, 140, 400).Deep.Box(-58, 14, 116, 372).Lift.Box(-58, 220, 116, 8).Shape("70,0 120,-10 120,410 70,400")
            : new Cut().Box(-70, 0, 140, 400).Slit.Repeat(4, (cut, i) => cut.Line(3, $"-36,{320 + i * 14} 36,{320 + i * 14}")).Flame.Oval(48, 210, 6);

    public static Cut Papers() => new Cut().Pale.Repeat(5, (cut, i) => cut.Box(-50 + i * 7 % 12, i * 10, 96, 8)).Accent.Line(3, "0,0 2,50");

    public static Cut Tile(float raised = 0) => new Cut().Deep.Shape("-70,0 70,0 58,30 -58,30").Lift.Shape($"-66,{2 + raised} 66,2 55,28 -55,{28 + raised}");

    public static Cut Beetle() => new Cut().Deep.Oval(0, 9, 16, 8).Oval(18, 8, 5).Repeat(3, (cut, i) => cut.Line(1.5f, $"{i * 9 - 9},8 {i * 13 - 15},0"));

    public static Cut Pane(float width, float height) => new Cut().Tone(.5f).Box(-width / 2, 0, width, height);

    public static Cut StrapChair() => new Cut().Put(Furniture.Chair(), size: 1.2f).Accent.Box(-56, 40, 112, 10).Box(-56, 190, 60, 10);
}

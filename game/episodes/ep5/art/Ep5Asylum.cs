namespace Lantern.Art;

/// <summary>Plain furnishings of the asylum.</summary>
public static class Ep5Asylum
{
    public static Cut Papers() => new Cut().Pale.Repeat(5, (cut, i) => cut.Box(-50 + i * 7 % 12, i * 10, 96, 8)).Accent.Line(3, "0,0 2,50");
}

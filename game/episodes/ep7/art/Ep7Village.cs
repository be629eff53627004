namespace Lantern.Art;

/// <summary>What stands about in the village, at the manor and at the burnt house.</summary>
public static class Ep7Village
{
    public static Cut Circle() => new Cut().Pale.Ring(0, 0, 190, 6, 44);

    public static Cut Chalk() => new Cut().Pale.Line(12, "-22,6 22,12");
}

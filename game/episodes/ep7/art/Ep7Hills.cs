namespace Lantern.Art;

/// <summary>Things of the hills, the lighthouse and the ruins.</summary>
public static class Ep7Hills
{
    public static Cut Coffin(bool open)
    {
        var box = new Cut().Shape("-40,0 40,0 70,290 42,380 -42,380 -70,290");
        return open ? box.Deep.Shape("-30,14 30,14 57,288 34,366 -34,366 -57,288") : box.Pale.Oval(0, 290, 14);
    }

    /// <param name="gaze">From -2, far left, to 2.</param>
    public static Cut Eye(int gaze) => new Cut().Pale.Shape("-90,0 ~0,60 90,0 ~0,-60").Deep.Oval(20 * gaze, -6, 24);
}

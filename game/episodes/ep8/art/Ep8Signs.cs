namespace Lantern.Art;

/// <summary>The signs that are cut into the wall of the house and into the tree.</summary>
public static class Ep8Signs
{
    /// <summary>0,0 is its middle.</summary>
    public static Cut Tablet(int sign) => new Cut().Tone(.25f).Oval(0, 0, 76).Put(new Cut().Tone(.5f).Inlay(Carvings.OldSign(sign)).Ring(0, 0, 66, 4));
}

namespace Lantern.Art;

/// <summary>What is left of the school.</summary>
public static class Ep2School
{
    /// <summary>Fills the view.</summary>
    public static Cut CrowsEye() => new Cut().Tone(-1).Box(-1100, -620, 2200, 1240).Pale.Oval(0, 0, 330).Tone(-1).Oval(0, 0, 210).Pale.Oval(-70, 80, 34);

    public static Cut Cradle() => new Cut().Line(9, "-100,22 ~0,2 100,22").Shape("-80,24 80,24 92,110 -30,110 ~-50,170 -96,176").Pale.Box(-26, 106, 110, 14, 6);
}

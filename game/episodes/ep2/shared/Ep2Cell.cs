namespace Lantern.Rooms;

/// <summary>The monsignor's cell: at night, by moonlight and forty years ago. Its heart is one pointed vault, with his shrine at the left.</summary>
public abstract class Ep2Cell : Ep2CandlelitRoom
{
    /// <summary>The thickness of the wall, the lit wall behind it, and the floor between them.</summary>
    protected void Vault(float left, float right, float top)
    {
        var foot = Picture.WallFoot;
        Mass(.1f, Pointed(left - 64, right + 64, top - 64, foot + 90), low: .46f, Cover.Stone);
        Mass(.52f, Pointed(left, right, top, foot), low: .9f, Cover.Stone);
        Paving(Ground.Slabs, $"{left},{foot} {right},{foot} {right + 64},{foot + 90} {right + 150},880 {left - 150},880 {left - 64},{foot + 90}", .8f, .2f);
    }

    static string Pointed(float left, float right, float top, float foot)
    {
        var (width, rise) = (right - left, (foot - top) * .74f);
        return $"{left},{foot} {left},{top + rise} ~{left + width * .07f},{top + rise * .56f} ~{left + width * .25f},{top + rise * .23f} {left + width / 2},{top} "
            + $"~{right - width * .25f},{top + rise * .23f} ~{right - width * .07f},{top + rise * .56f} {right},{top + rise} {right},{foot}";
    }
}

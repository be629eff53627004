using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A room that is watched or read, and has no use for the bag.</summary>
public abstract class Ep8Film : RoomScene
{
    /// <summary>So many seconds after they have set out the last crow has crossed the view.</summary>
    protected const float CrowsPass = 4;

    const float WingBeats = 7;

    protected override bool HasInventory => false;

    /// <summary>Crows cross the white that lies over the room, on the way into a memory or out of one.</summary>
    protected Cue[] CrowsOverTheWhite() => [.. Crow(0, 620, 2.6f), .. Crow(.5f, 380, 1.5f), .. Crow(.8f, 760, 1.9f), .. Crow(1.2f, 500, 1.1f)];

    protected void CrowsOnTheWayBack() => Point(0, 0, "GFX_WHITE_CROWS").State("Pass", CrowsPass, CrowsOverTheWhite()).NotSaved();

    /// <summary>For each beat of its wings there is a picture, of which one is seen at a time.</summary>
    IEnumerable<Cue> Crow(float start, float height, float size)
    {
        foreach (var (beat, wings) in new[] { 1, .1f, -.9f, .1f }.Index())
        {
            var look = FlyingCrow(wings).Sized(size);
            var middle = new Vector2(look.Bounds().MidX, -look.Bounds().MidY);
            yield return OverTheDark("", look)
                .Cue.Fades(time => time > start && (int)((time + start) * WingBeats) % 4 == beat ? 1 : 0)
                .Goes(time => new Vector2(-200 + (time - start) * 850, height - 130 * MathF.Sin((time - start) * 1.4f)) + middle);
        }
    }
}

using Lantern.Art;

namespace Lantern.Platform;

/// <summary>Pictures of the looks that an animation comes to while it plays. A long film has too many to keep: those not seen for longest go.</summary>
public sealed class LateShots(Baked room) : IDisposable
{
    /// <summary>How many views full of pixels are kept.</summary>
    const int Views = 3;

    /// <summary>So many pictures of the screen ago, a shot may still be in use.</summary>
    const int Recent = 30;

    readonly Dictionary<Prop, (Shot Shot, int Seen)> shots = [];

    long MostBytes => (long)(Views * 4 * Scene.View * Scene.Height * room.Size * room.Size);

    /// <param name="now">Counts the pictures of the screen.</param>
    public Shot Find(Prop look, int now)
    {
        var isKept = shots.TryGetValue(look, out var kept);
        var shot = isKept ? kept.Shot : SceneBaker.Shoot(room.Scene, look, room.Size);
        shots[look] = (shot, now);
        if (!isKept)
            Tidy(now);
        return shot;
    }

    public void Dispose()
    {
        foreach (var (shot, _) in shots.Values)
            shot.Dispose();
    }

    void Tidy(int now)
    {
        var bytes = shots.Values.Sum(kept => kept.Shot.Bytes);
        foreach (var (shot, seen) in shots.Values.OrderBy(kept => kept.Seen).ToArray())
        {
            if (bytes <= MostBytes || now - seen < Recent)
                return;
            bytes -= shot.Bytes;
            shots.Remove(shot.Prop);
            shot.Dispose();
        }
    }
}

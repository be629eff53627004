using SkiaSharp;

namespace Lantern;

/// <summary>A painted stage: what a play is about, before one knows it. It fills a menu's stage, or hangs in a frame.</summary>
sealed partial class EpisodeArtwork : Stage
{
    EpisodeArtwork() { }

    /// <param name="play">A play's id, "achievements", "credits" or "credits_season1".</param>
    public static EpisodeArtwork Of(string play)
    {
        var cloth = new EpisodeArtwork();
        Action<EpisodeArtwork> paint = play switch
        {
            "achievements" => static cloth => cloth.Keepsakes(),
            "credits" => static cloth => cloth.CurtainCall(),
            "credits_season1" => static cloth => cloth.WayHome(),
            _ => Playbill.Find(play)?.Picture ?? throw new ArgumentException($"No backcloth is painted for {play}"),
        };
        paint(cloth);
        return cloth;
    }

    /// <summary>Painted only when it is seen, and as large as it is seen.</summary>
    public static Action<SKCanvas, SKSize> Small(string play) =>
        (canvas, size) =>
        {
            var pixels = canvas.TotalMatrix.ScaleY;
            using var baked = SceneBaker.Bake(Of(play).Picture, (int)MathF.Ceiling(size.Height * pixels));
            canvas.Scale(1 / pixels);
            baked.Compose(canvas, 0, _ => Shown.Plain);
        };

    /// <summary>The nearer it stands, the lower its tone.</summary>
    void Put(float x, float y, Cut cut, float tone, float size = 1, bool flip = false) =>
        Picture.Add(
            new Prop(cut, x, y)
            {
                Tone = tone,
                Size = size,
                Flip = flip,
            }
        );

    void Put(float x, float y, Figure who, float size, Facing to = Facing.Right, Pose? pose = null) =>
        Picture.Add(
            new Prop(who.Draw(pose ?? Pose.Idle, to is Facing.AwayLeft or Facing.AwayRight), x, y)
            {
                Size = size,
                Flip = to is Facing.Left or Facing.AwayLeft,
                IsPerson = true,
            }
        );

    /// <summary>A wall in one lamp's light, and a dark floor.</summary>
    void Indoors(Mood mood, Cover cover, float floor = 900)
    {
        Mood = mood;
        Backlight(960, 420, 1150, .95f);
        Wall(cover);
        Hill(.16f, $"0,{floor} 1920,{floor}");
    }
}

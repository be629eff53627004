namespace Lantern.Rooms;

/// <summary>A scene by Roro's sea. Behind the glass it is its own negative: the night is white, the moon black, and what hung stands.</summary>
public abstract class Ep8SeaSet : RoomScene
{
    protected virtual bool BehindGlass => false;

    /// <summary>The back cloth, lit at that place.</summary>
    protected void Night(Mood mood, float x, float y, int stars = 160)
    {
        Mood = BehindGlass ? Ep8SeaMoods.Glass : mood;
        Depth(back: 700, far: .62f, near: .72f, tone: .06f);
        (Glare, Haze) = (.1f, .05f);
        Walk = $"90,712 {Picture.Width - 90},712 {Picture.Width - 90},835 90,835";
        if (!BehindGlass)
        {
            Heavens(x, y, .14f, .82f, stars);
            return;
        }
        Heavens(x, y, 1, .66f);
        var random = new Random(3);
        Paste(0, 560, new Cut().Repeat(stars, (cut, i) => cut.Oval(random.Next(Picture.Width), random.Next(560), 1.2f + i % 3)), .1f);
    }

    protected void FlownMoon(float x, float y, float radius)
    {
        if (BehindGlass)
        {
            Gleam(x, y, radius * 4.5f, radius * 4.5f, .9f);
            Paste(x, y, new Cut().Repeat(36, (cut, i) => cut.Put(new Cut().Shape($"{radius},-7 {radius + 26 + i % 2 * 22},0 {radius},7"), turn: i * 10)), .3f);
            Paste(
                x,
                y,
                new Cut()
                    .Box(-4, -400, 8, 400)
                    .Oval(0, 0, radius)
                    .Lift.Oval(radius * .3f, radius * .3f, radius * .22f)
                    .Oval(-radius * .4f, -radius * .2f, radius * .3f),
                .04f
            );
            return;
        }
        Paste(x, y, Ep8Rigging.Flown(new Cut(), radius), .08f);
        Moon(x, y, radius);
    }

    /// <summary>On two strings; behind the glass they hold it down.</summary>
    protected void Flown(float x, float y, Cut cut, float tone, float size = 1)
    {
        var flown = Ep8Rigging.Flown(cut, cut.Bounds().Width > 100 ? 200 : 0, (BehindGlass ? 680 - y : y) / size);
        Paste(x, y, BehindGlass ? Ep8Sea.Upended(flown) : flown, tone, size);
    }

    protected void Boards()
    {
        var (back, right) = (Picture.WallFoot, Picture.Width + 40);
        Paving(Ground.Boards, $"-40,{back} {right},{back} {right},1080 -40,1080", BehindGlass ? .8f : .64f, .34f);
        FloorMaterial = "FS_EARTH";
    }

    /// <summary>Black, and in pixels of the picture.</summary>
    protected ObjectBuilder Piece(float x, float y, Cut cut, string name = "") => Hang(x, y, cut, name).TrueSize().Tone(.06f);

    /// <summary>His reflection in one of the two glasses, within its frame.</summary>
    protected ObjectBuilder Reflected(string name, ObjectBuilder glass) => ReflectionBeyond(name, "Zizuvuraz", glass, frame: 18);

    protected static Cut Gateway() => GatePosts(170, 300).Line(9, "-108,330 ~-70,410 ~0,436 ~70,410 108,330").Put(HangingLantern(10), 0, 432, .55f);
}

namespace Lantern.Rooms;

/// <summary>A room of Zavavir's house as the playwright has it: a few lit flats on the boards of a black stage.</summary>
public abstract class Ep8HouseSet : RoomScene
{
    /// <summary>The empty stage, with its one light at that x.</summary>
    protected void BlackStage(Mood mood, float back, float far, float near, float light)
    {
        Mood = mood;
        Depth(back, far, near, tone: .08f);
        (Glare, Haze) = (.15f, .03f);
        Backlight(light, 420, 1500, .27f);
    }

    protected void Boards(float far = .52f)
    {
        var (back, right) = (Picture.WallFoot, Picture.Width + 40);
        Paving(Ground.Boards, $"-40,{back} {right},{back} {right},1080 -40,1080", far, .26f);
    }

    /// <summary>A piece of wall, with the pale edge of its board showing.</summary>
    protected void Flat(string outline, float top, float low, Cover cover)
    {
        Mass(.9f, string.Join(' ', Outline.Parse(outline).Select(knot => $"{(knot.Smooth ? "~" : "")}{knot.X + 9},{knot.Y - 3}")), low: .6f);
        Mass(top, outline, low, cover);
    }

    /// <summary>Rigging in the dark, where only a little light gets.</summary>
    protected void Dim(float x, float y, Cut cut, float size = 1) => Paste(x, y, cut, .43f, size);

    protected void Black(float x, float y, Cut cut, float size = 1) => Paste(x, y, cut, .03f, size);

    /// <summary>Black, and in pixels of the picture like what is pasted, but with a name.</summary>
    protected ObjectBuilder Piece(float x, float y, Cut cut, string name, float size = 1) => Hang(x, y, cut, name).TrueSize(size).Tone(.04f);

    protected void Footlights()
    {
        const int Apart = 320;
        var (count, middle) = (Picture.Width / Apart, Picture.Width / 2f);
        for (var lamp = 0; lamp < count; lamp++)
            Gleam(middle + (lamp - (count - 1) / 2f) * Apart, 846, 330, 120, .6f, warm: true);
        Black(middle, 896, Ep8Rigging.Footlights(count, Apart));
    }
}

using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The poster, held against an engraving with one of its thirds: it has the rubbings made so far, and the new one comes through stroke by stroke.</summary>
public static class HeldPoster
{
    const float Seconds = 2.6f;
    const int Strokes = 8;

    /// <summary>The others are seen from near, in the dark.</summary>
    const int StrokesInTheLight = 4;
    const int Width = 660;
    const int Height = 410;
    const float Scale = 1.5f;

    static readonly string[] flags = ["COPY_L_DONE", "COPY_C_DONE", "COPY_R_DONE"];

    /// <param name="third">0, 1 or 2 from the left; it stands over 0,0.</param>
    public static Cut On(int third, float size, float up = 0, float turn = 0) => Look(0, third, 0).Put(size, up, turn);

    /// <summary>For the thing that was cut with the same values.</summary>
    public static ObjectBuilder TakesRubbing(this ObjectBuilder poster, int third, float size, float up = 0, float turn = 0)
    {
        var looks = new Dictionary<(int, int), Cut>();
        return poster
            .State("Idle", 1, [poster.Cue.Looks(_ => Now(0))])
            .State("Rubbed", Seconds, [poster.Cue.Looks(time => Now((int)(time / Seconds * StrokesInTheLight)))]);

        Cut Now(int strokes)
        {
            var done = Enumerable.Range(0, 3).Where(part => GameManager.Instance.Flags.GetFlagBool(flags[part])).Sum(part => 1 << part);
            if (!looks.TryGetValue((done, strokes), out var look))
                looks[(done, strokes)] = look = Look(done, third, strokes).Put(size, up, turn);
            return look;
        }
    }

    /// <summary>What is seen of it while the screen is dark: that third from near, and the sign that comes through.</summary>
    public static void RubbedInTheDark(int third, Func<string, Cut, ObjectBuilder> overTheDark)
    {
        const float Stroke = Height / (float)Strokes;
        var (bare, rubbed) = (Near(Rubbings(0)), Near(Shrines.Rubbing(third)));
        var paper = overTheDark("GFX_RUBBING", bare);
        paper.NotSaved().State("ComesThrough", 2.2f, [InView(paper, bare, .1f), .. Enumerable.Range(0, Strokes).Select(Next)]);

        Cut Near(Cut poster) =>
            new Cut().Put(poster.Within((third - 1.5f) * Width / 3, 0, Width / 3f, Height), (1 - third) * Width / 3f * Scale, -Height / 2f * Scale, Scale);

        Cue Next(int stroke)
        {
            // of the pencil only: a strip of paper would have edges
            var part = rubbed.Within(-Width, (Height / 2f - (stroke + 1) * Stroke) * Scale, 2 * Width, Stroke * Scale);
            return InView(overTheDark("", part), part, stroke < StrokesInTheLight ? .1f : .4f + (stroke - StrokesInTheLight) * .4f);
        }
    }

    /// <summary>Wherever the view has gone in a wide room.</summary>
    static Cue InView(ObjectBuilder part, Cut look, float from)
    {
        var bounds = look.Bounds();
        return part.Cue.Seen(from, 2.2f, .1f).Goes(_ => RoomScene.FromWorld(Camera.Main!.Object.Position) + new Vector2(bounds.MidX, -bounds.MidY));
    }

    /// <summary>The third that is rubbed stands over 0,0.</summary>
    static Cut Look(int done, int third, int strokes)
    {
        var rubbed = Height * (float)strokes / Strokes;
        var paper = Rubbings(done).Put(Shrines.Rubbing(third).Within(-Width, Height - rubbed, 2 * Width, rubbed));
        return new Cut().Put(paper, (1 - third) * Width / 3f);
    }

    static Cut Put(this Cut paper, float size, float up, float turn) => new Cut().Put(paper, 0, up, size, turn);

    static Cut Rubbings(int done) => Shrines.Rubbings((done & 1) > 0, (done & 2) > 0, (done & 4) > 0);
}

using Lantern.Letters;
using SkiaSharp;

namespace Lantern.Art;

/// <summary>What is seen on the stage and after it.</summary>
public static class Ep8Finale
{
    public static readonly Mood Morning = new(0x14121E, 0x4C7C9C, 0xF4BE96, 0xFFF9DC, 0xC8322B, 0xFFE2A0);

    public static readonly Pose WithBook = Pose.Seated with { Lean = 4, NearHand = new(70, -66), Holds = Held.Book };

    /// <summary>A door that nobody made up, a little bit open on the only blue in the house.</summary>
    public static Cut Morrowgate() =>
        new Cut()
            .Box(-128, 0, 256, 540)
            .Shape("-146,536 146,536 146,554 0,610 -146,554")
            .Sky.Box(-108, 0, 216, 520)
            .Shape("-108,0 70,0 -10,-70 -330,-70")
            .Flame.Oval(-30, 190, 56)
            .Tone(.4f)
            .Shape("-108,0 108,0 108,200 ~30,160 ~-50,176 -108,150")
            .Tone(.12f)
            .Shape("108,0 44,-22 44,540 108,520")
            .Flame.Oval(56, 250, 7);

    public static Cut Star() => new Cut().Flame.Shape("0,26 5,5 22,0 5,-5 0,-26 -5,-5 -22,0 -5,5");

    public static Cut Cloud() =>
        new Cut().Shape("-150,0 150,0 ~140,34 96,42 ~70,84 20,80 ~-24,112 -70,66 ~-110,62 -118,34 ~-146,24").Shade.Line(2, "-70,66 ~-56,40 -30,44");

    /// <summary>Half of the front curtain, down to the footlights; 0,0 is the middle of its top.</summary>
    public static Cut Tab(float drop) =>
        Theatre.Dimmed(new Cut().Accent.Box(-490, -drop, 980, drop)).Put(Theatre.Folds(940, drop - 30), 20, -10).Flame.Box(-490, -drop, 980, 10);

    public static Cut OpenBook() => new Cut().Pair(new Cut().Accent.Shape("0,-4 62,4 62,12 0,6").Pale.Shape("0,4 ~26,16 58,12 54,24 ~24,30 0,16"));

    /// <summary>The boatman poles to the right, black before the moon. In the stern the father holds the coat round the child.</summary>
    public static Cut Ferry() =>
        new Cut()
            .Put(People.Rirevezer.Draw(Pose.SittingOnFloor with { Lean = 12, Nod = 20 }), -150, 40)
            .Put(Ep8Child.Asleep.Draw(Pose.SittingOnFloor with { Lean = -14, Nod = 10 }), -20, 76)
            .Body.Shape("-150,190 ~-80,150 ~0,132 ~60,120 110,60 -150,50")
            .Put((People.Fisherman with { Stoop = 10 }).Draw(Pose.Reach).Silhouette(), 200, 40)
            .Body.Line(7, "370,470 250,-30")
            .Shape("-330,130 ~-250,20 -200,0 240,0 ~310,40 380,150 ~260,84 ~0,70 ~-230,80");

    public static Cut OpenTrap() =>
        new Cut().Shape("-130,0 110,0 90,46 -100,46").Tone(.14f).Shape("-130,0 -100,46 -150,220 -190,180").Body.Box(-140, -26, 260, 30);

    /// <summary>What is seen of Roro over the trap's edge.</summary>
    /// <param name="risen">From 0, the top of his hair, to 1, from the waist up.</param>
    public static Cut RoroInTheTrap(float risen) =>
        new Cut()
            .Put((People.Roro with { Stoop = 0 }).Draw(Pose.Kneeling with { Nod = -22, NearHand = new(96, -90) }), 0, -20 - 390 * (1 - risen), 1.4f)
            .Within(-200, 4, 500, 700);

    public static Cut CleanSheet() =>
        new Cut()
            .Pale.Shape("-250,0 230,-14 190,230 -180,236")
            .Body.Shape("270,120 370,120 ~376,170 342,196 342,216 298,216 298,196 ~264,170")
            .Put(Ep8Items.Quill(), 410, 190, 2.3f);

    public const int WordsOfFirstLine = 10;

    /// <summary>So many words of the letter with which it all began, on that sheet.</summary>
    public static Cut FirstLine(int words)
    {
        string[] lines = ["You will remember me.", "I was the one", "who listened."];
        var letter = new Cut();
        foreach (var (row, line) in lines.Index())
        {
            var shown = line.Split(' ').Take(words).ToArray();
            words -= shown.Length;
            letter.Put(Written(string.Join(' ', shown), 32), -158 - row * 10, 172 - row * 50);
        }
        return letter;
    }

    /// <summary>By hand, with a quill, from 0,0 to the right.</summary>
    static Cut Written(string words, float size)
    {
        using var letters = new Typeface(Faces.Book).Outline(words, size);
        letters.Transform(SKMatrix.CreateScale(1, -1).PostConcat(SKMatrix.CreateSkew(.32f, 0)));
        return new Cut().Deep.Add(new(letters));
    }

    /// <summary>The reader's chair, with her apron over its back.</summary>
    public static Cut ChairWithApron() =>
        Furniture
            .Chair()
            .Pale.Shape("-62,236 -22,240 ~-12,170 6,92 ~-34,82 -76,90 ~-66,170")
            .Taper(5, 2, "-62,220 ~-92,160 ~-82,90 -104,30")
            .Shade.Shape("-56,150 -20,150 -18,112 -58,112");

    /// <summary>A seat from the stalls, from the front; things are laid on it 130 above the ground.</summary>
    public static Cut PlushSeat()
    {
        const string back = "-170,130 170,130 186,400 ~130,486 ~0,516 ~-130,486 -186,400";
        return Theatre
            .Dimmed(new Cut().Put(new Cut().Shape(back), 0, -16, 1.08f).Accent.Shape(back))
            .Shade.Repeat(5, (cut, i) => cut.Taper(2, 7, $"{i * 44 - 88},130 {i * 62 - 124},{500 - MathF.Abs(i - 2) * 14}"))
            .Accent.Box(-190, 76, 380, 62, 26)
            .Pair(new Cut().Taper(30, 16, "206,230 ~196,110 ~214,40 204,-10").Oval(208, 236, 30, 18))
            .Body.Box(-196, 62, 392, 20);
    }

    public static Cut PageInThree() => new Cut().Repeat(3, (cut, i) => cut.Put(Strip(), i * 5 - 5, 4 + i * 34, turn: i * 6 - 5));

    static Cut Strip() => new Cut().Pale.Box(-38, 0, 76, 28).Shade.Line(2, "-30,19 30,19").Line(2, "-30,9 18,9");
}

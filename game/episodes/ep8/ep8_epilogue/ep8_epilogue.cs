namespace Lantern.Rooms;

/// <summary>An empty chair in the last of the light; out of the apron on its back the left-out pages rise over two words.</summary>
public sealed class ep8_epilogue : LastRoom
{
    const int Pages = 15;

    /// <summary>How long a page is in sight.</summary>
    const float InSight = 30;

    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Glare = .2f;
        Haze = 0;
        Heavens(300, 900, .02f, .2f, stars: 120);
        Mass(.1f, "-9,900 1930,900 1930,1090 -9,1090", low: .02f);
        Ray("40,-9 150,-9 470,930 90,930", .6f, .5f);
        Paste(280, 930, new Cut().Oval(0, 0, 192, 30), .62f);
        Paste(290, 934, Ep8Finale.ChairWithApron(), .03f, 1.2f);
        Always(InSight, [.. Enumerable.Range(0, Pages).Select(Page)]);
        Text(1040, 420, 96, "FT_EPILOGUE_TEXT").NotSaved();
        ViewText("whisper", 1040, 760, 1100, 260, 40).NotSaved();
        Runs(new ep8_room_epilogue_Component());
    }

    /// <summary>It turns over and over on a long bend to the right, and dwindles.</summary>
    Cue Page(int number)
    {
        return Paste(320, 640, Items.Page(), .3f, .7f)
            .Cue.Fades(time => Math.Clamp(MathF.Min(Part(time) * 16, (1 - Part(time)) * 5), 0, 1))
            .Goes(time => new(320 + 1380 * Part(time) * Part(time) + number % 2 * 30, 660 - 560 * MathF.Sin(MathF.Pow(Part(time), .8f) * 2)))
            .Turns(time => number * 67 + Part(time) * (number % 2 * 2 - 1) * 300)
            .Grows(time => 1 - Part(time) * .7f);

        float Part(float time) => (time / InSight + number / (float)Pages) % 1;
    }
}

namespace Lantern.Art;

/// <summary>What hangs, sits and watches behind the gauze.</summary>
public static class Ep7Gauze
{
    /// <summary>A crow with its eye at 0,0, looking to the left.</summary>
    public static Cut Watcher() =>
        new Cut()
            .Shape(
                "-330,-70 ~-220,14 -110,48 ~-40,104 ~70,100 ~150,10 ~220,-160 ~380,-400 470,-800 -120,-800 ~-170,-480 -116,-290 -140,-280 -100,-220 -124,-206 -90,-160 -106,-140 -96,-84 ~-200,-66"
            )
            .Lift.Taper(1, 5, "-310,-64 ~-200,-34 -90,-34")
            .Repeat(4, (cut, i) => cut.Taper(5, 1, $"{40 + i * 44},{-290 + i * 16} ~{60 + i * 56},-500 {150 + i * 64},-740"));

    /// <param name="gaze">From -2, far left, to 2.</param>
    public static Cut Eye(int gaze) =>
        new Cut().Tone(-1).Oval(0, 0, 44).Flame.Oval(0, 0, 37).Tone(-1).Oval(8 * gaze, -14 + 2 * Math.Abs(gaze), 18).Pale.Oval(8 * gaze - 6, -5, 4);

    /// <summary>A length of it, hanging from the middle of its upper edge; to be seen through.</summary>
    public static Cut Drop(float w, float h)
    {
        var cut = new Cut().Shape(
            $"{-w / 2},0 {w / 2},0 ~{w / 2 - 30},{-h / 2} {w / 2 - 70},{-h} ~{w / 4},{-h + 10} ~0,{-h - 8} ~{-w / 4},{-h + 12} {-w / 2 - 110},{-h + 16} ~{-w / 2 - 20},{-h / 2}"
        );
        for (var i = 1; i < w / 34; i++)
        {
            var x = i * 34 - w / 2 + i * 13 % 17 - 20;
            cut.Tone(i % 2 == 0 ? -.09f : .07f).Taper(1, 4 + i * 7 % 15, $"{x},{-(i * 53 % 160)} ~{x - 20},{-h * .55f} {x - 80},{-h + 26}");
        }
        return cut;
    }

    /// <summary>The foot of the stairs in the coffin, and the rock over them. Its 0,0 is the bottom left corner of the view.</summary>
    public static Cut Cave() =>
        new Cut()
            .Tone(.3f)
            .Shape("0,380 0,1080 1330,1080 1260,960 1130,930 1090,800 1050,900 930,860 880,720 840,830 720,760 640,600 600,380")
            .Tone(.66f)
            .Shape("0,380 0,1080 120,1080 580,380")
            .Body.Repeat(11, (cut, i) => cut.Box(0, 370 + i * 46, 250 - i * 24, 47))
            .Shape("190,1080 1120,1080 1020,1010 900,990 860,880 820,980 690,930 650,790 610,910 480,890 440,820 400,920 290,950");

    public static Cut Breakers(float w) =>
        new Cut().Box(0, -60, w, 62).Repeat((int)w / 100, (cut, i) => cut.Put(new Cut().Shape("0,0 ~36,16 ~62,42 88,40 ~74,24 100,0"), i * 100));

    /// <summary>What he has read so far.</summary>
    public static Cut Pages(int count) =>
        new Cut().Repeat(count, (cut, i) => (i % 4 == 3 ? cut.Body : cut.Pale).Box(-34 + 9 * MathF.Sin(i * .4f) + i * 7 % 5, i * 8, 68, 7));
}

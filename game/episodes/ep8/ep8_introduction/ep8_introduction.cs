/*
 * Paints the three pictures of the introduction on top of one another and hands the upper two to
 * the graph that fades them. The doctor is painted straight into the set, the audience over him
 * and the reader on top. The graph removes them in the opposite order, so the reader is seen first
 * and the doctor last. The caption sits below the pictures, in the strip the doctor's picture
 * leaves dark.
 */
namespace Lantern.Rooms;

/// <summary>The doctor's last case note, over three pictures: the reader under the lake, the audience, and himself at a gap in the curtain.</summary>
public sealed class ep8_introduction : Ep8Film
{
    /// <summary>
    /// The height of the pictures; the ground beneath it is left for the caption.
    /// </summary>
    const int Strip = 820;

    protected override void Build()
    {
        (Mood, Glare) = (Ep8BackstageMoods.Gilding, 0);
        Doctor();
        var audience = Fading("audience", Audience);
        var reader = Fading("reader", Reader);
        // image1 has to be the topmost picture, the reader, and image2 the one under it. Swapped,
        // the first fade would happen out of sight behind the reader.
        Runs(
            new ep8_introduction_Component
            {
                image1 = reader,
                image2 = audience,
                Text = ScreenText("note", 960, 940, 1600, 220, 46).NotSaved(),
                wind_ambient = Point(0, 0).AudibleWithin().With(new QEVAudioSource()),
                text_fade_time = .6f,
            }
        );
    }

    /// <summary>
    /// The state name "fade_out" is the one the graph plays; it takes the picture from 1 to 0 in
    /// 1.5.
    /// </summary>
    ObjectBuilder Fading(string name, Action paint) => PictureGroup(name, paint, new(0, 0, 1920, Strip)).NotSaved().Fades("fade_out", 1.5f, 1, 0);

    void Reader()
    {
        Mood = Ep8BackstageMoods.UnderTheLake;
        Mass(.46f, $"-9,-9 1929,-9 1929,{Strip} -9,{Strip}", low: .14f);
        Gleam(1180, 480, 1300, 1100, .8f);
        Ray("900,-9 1130,-9 1520,780 880,780", .8f, .7f);
        Ray("700,-9 760,-9 700,780 520,780", .3f, 0);
        // Remainders scatter the fish without random numbers, so the shoal is the same on each
        // build. Fish 0 is at 420,200, fish 1 at 530,255 and fish 2 at 640,180, with sizes .5, .7
        // and .9.
        for (var i = 0; i < 11; i++)
            Paste(420 + i * 110, 200 + i * 67 % 130 - i * 12, Ep8Circle.Fish(), .34f + i % 3 * .07f, .5f + i % 3 * .2f);
        Mass(.1f, "-9,770 1929,770 1929,860 -9,860", low: .02f);
        foreach (var (x, reams, lean) in new[] { (1490, 17, -3), (1610, 24, 2), (1400, 6, 0) })
            Paste(x, 772, Ep8Playwright.Drafts(reams, lean), .03f, .9f);
        Paste(900, 772, Ep8Playwright.Drafts(1), .03f, .9f);
        Paste(1220, 772, Chair(), .03f, 1.3f).Flip();
        Paste(1200, 772, People.Varaza.Draw(Pose.Seated with { Lean = 6, Nod = 16, NearHand = new(84, -40), Holds = Held.Book }), .02f, 1.3f).Flip();
        foreach (var x in new[] { 300, 520, 740, 1780 })
            Paste(x, 776, Playhouse.Dish().Unlit(), .02f, .9f);
        Paste(-10, -10, StageCurtain(330, 800).Silhouette(), .03f);
        Murk(1150, 420, 1400, .7f);
    }

    void Audience()
    {
        Mass(.4f, $"-9,-9 1929,-9 1929,{Strip} -9,{Strip}", low: .9f);
        Gleam(600, 300, 1700, 900, .9f, warm: true);
        // Rows run from the far one to the near one, so each nearer row is painted over the one
        // behind.
        foreach (var (row, (y, size, tone)) in new[] { (170, .36f, .56f), (290, .56f, .44f), (480, .9f, .28f), (790, 1.6f, .02f) }.Index())
        {
            // Enough seats to cross 1920 at this row's size, and two to spare for the sideways
            // shift and the rounding down. At .36 that is 23 + 2 = 25 seats, at 1.6 it is 5 + 2 =
            // 7.
            var seats = (int)(1920 / (230 * size)) + 2;
            // One crow in each row coughs: seat 2, 3, 4 and 2 again from back to front. Heights
            // step through 0, 5 and 10, so the heads don't form a straight line.
            var crows = new Cut().Repeat(seats, (cut, i) => cut.Put(Ep8Circle.Spectator(coughs: i == 2 + row % 3), i * 230, i * 7 % 3 * 5));
            Paste(row % 2 * 90 - 20, y, row < 3 ? crows.Silhouette() : crows, tone, size);
        }
        Murk(800, 400, 1500, .7f);
        Mass(.02f, $"-9,{Strip - 10} 1929,{Strip - 10} 1929,860 -9,860");
    }

    void Doctor()
    {
        Backlight(1240, 600, 1200, .3f);
        Paste(960, -10, Playhouse.HouseCurtain(2000, 740), .03f);
        Mass(.3f, $"-9,730 1929,730 1929,{Strip} -9,{Strip}", low: .02f);
        Murk(1240, 560, 1250, .95f);
        Outside(Ep8BackstageMoods.GoldenFog, () => Mass(.8f, "1280,20 ~1300,420 1470,730 1080,730 ~1250,420", low: 1));
        Paste(1350, 730, Ep8Rigging.Brace(300, 90).Box(-8, 0, 8, 330).Put(Ep8Rigging.Sandbag(200), -66, 720), .6f, .8f);
        Ray($"1080,730 1470,730 1400,{Strip} 620,{Strip}", .9f, .1f, warm: true);
        Paste(1220, 744, People.Zizuvuraz.Draw(Pose.Reach, away: true), .02f, .7f);
        // Painted last, over everything from 818 down, so the caption has an even dark ground.
        Mass(.02f, $"-9,{Strip - 2} 1929,{Strip - 2} 1929,1090 -9,1090");
    }
}

/*
 * Builds the pictures of an ending and the objects that move in them. Build lays the plates in
 * reverse, the clean sheet first and the reader last, so that the picture to be seen first is on
 * top and taking it away bares the next. What belongs to a plate is made right after it, and so
 * lies over it but under the plates that follow. Each plate gets its own painter, and the graph
 * run at the end finds the pieces by their GFX names.
 */
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>"Curtain": the reader in a chink of light, the way out between the rows, a house with a view, a shadow that is another man's; then a clean sheet.</summary>
public sealed class ep8_gameEnding1 : EndingRoom
{
    protected override void Build()
    {
        Darken();
        LastPlate(Moods.Dust, CleanSheet);
        FirstLine();
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_4", Moods.Rafters, Study);
        // At 1560,548, the very point of the window in Study, so the two crows sit on its sill.
        // They have a name of their own and are no part of that plate, so they can be shown apart
        // from it.
        Hang(
                1560,
                548,
                new Cut().Put(Crow(Bird.Stands), -60, 0, 1.9f, flip: true).Put(Crow(Bird.Stands), 84, 0, 1.5f, flip: true),
                "GFX_FINAL_ZIZUVURAZ_IMAGE_5"
            )
            .Tone(0)
            .NotSaved();
        var view = Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_3", Moods.Night, HouseWithAView);
        CrowsLeave(view, 6, .7f, (0, 300, 400), (5, 620, 300), (11, 1180, 330));
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_2", Moods.Velvet, Aisle);
        // Has to come after the aisle, to lie on it, and before the reader's plate, to be covered
        // by it.
        DoctorLeaves();
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_1", Ep8Auditorium.Gala, Reader);
        Runs(new ep8_room_gameEnding1_Component { Text = Typewriter() });
    }

    void Reader()
    {
        Heavens(820, 640, .6f, .95f);
        Paste(800, 210, Ep8Slides.FiveToThree(), .06f, .6f);
        Mass(.56f, "0,690 1920,690 1920,810 0,810", low: .2f);
        Ray("550,690 1070,690 1500,810 420,810", .6f, .2f, warm: true);
        // The pose holds nothing, because the open book is put in as a cut of its own, at its own
        // place and tilt.
        Paste(
            850,
            700,
            Chair()
                .Put(People.Varaza.Draw(Ep8Finale.WithBook with { Lean = 14, Nod = 22, Holds = null, Mouth = .6f }), 8)
                .Put(Ep8Finale.OpenBook(), 122, 176, .8f, 24),
            .03f,
            .95f
        );
        Paste(80, 0, Ep8Finale.Tab(716), .03f);
        Paste(1520, 0, Ep8Finale.Tab(716), .03f);
        Murk(820, 480, 1100, .92f);
        Paste(1400, 790, Ep8Child.InBed(), .03f, 1.15f).Flip();
        Gleam(1180, 520, 420, 420, .4f, warm: true);
        Paste(1110, 790, Ep8Child.LanternOnCrook(400).Unlit(), .02f);
    }

    void Aisle()
    {
        Backlight(960, 330, 1200, .8f);
        Paste(960, 330, Ep8Auditorium.Tiers(whole: true).Muted(), .34f, 1.75f);
        Mass(.5f, "0,400 1920,400 1920,810 0,810", low: .3f);
        Paste(960, 402, DoorAjar(), .2f, .42f);
        Ray("916,402 1004,402 1260,810 660,810", .9f, .5f, warm: true);
        for (var row = 0; row < 4; row++)
        {
            // Each nearer row is 1.55 times as large: .46, .71, 1.11, 1.71. The seats per side
            // fall as the size grows, 18, 12, 7, 5, so that a row keeps roughly the same width on
            // screen.
            var size = .46f * MathF.Pow(1.55f, row);
            var seats = (int)(8.6f / size);
            // One block of seats to each side, facing the aisle. The distance from the middle
            // grows with the size, so the aisle widens towards the viewer.
            foreach (var side in new[] { -1, 1 })
                Paste(960 + side * (230 + seats * 55) * size, 350 + 270 * size, Ep8Auditorium.Row(seats, row, looking: -side), .46f - row * .14f, size);
        }
        Murk(960, 420, 1200, .7f);
    }

    /// <summary>Up the aisle, and into the lit door.</summary>
    void DoctorLeaves()
    {
        const float Seconds = 9;
        var stands = BeforeTheDoor(Pose.Idle);
        // One double step in twelve drawings. The thirteenth would be the same as the first, so it
        // is left out.
        Cut[] steps = [.. Enumerable.Range(0, 12).Select(step => BeforeTheDoor(StepAway(step / 12f)))];
        var doctor = Paste(960, Foot(0), stands, .03f).Called("GFX_DOCTOR").NotSaved();
        // He shrinks as he goes up: from about .79 at height 676 to .42 at 412, which is the scale
        // of the door. The 412 is where Foot ends after nine seconds, so change both together.
        var leaves = doctor.Cue.Goes(time => new(960, Foot(time))).Grows(time => .42f + (Foot(time) - 412) / 720);
        // Twelve drawings a second make one double step each second. For the last tenth he stands
        // still, so the state doesn't end in mid-step.
        doctor.State("Leaves", Seconds, [leaves.Looks(time => time < Seconds - .1f ? Cue.InTurn(steps, time * 12) : stands)]);

        static float Foot(float time) => 676 - 264 * time / Seconds;
    }

    /// <summary>From behind, one only sees that his feet take turns.</summary>
    static Pose StepAway(float part)
    {
        // In the first half of a step the near foot is raised, in the second the far one. At .25
        // the near foot is 14 up and the far one down; at .75 it is the other way round. The
        // maximum with 0 keeps a foot from going below the floor.
        var swing = MathF.Sin(part * MathF.Tau);
        return Pose.Idle with { NearFoot = new(-14, 14 * MathF.Max(0, swing)), FarFoot = new(9, 14 * MathF.Max(0, -swing)) };
    }

    /// <summary>From behind, with his shadow on the carpet.</summary>
    static Cut BeforeTheDoor(Pose pose)
    {
        // The negative scale turns the silhouette over below his feet and flattens it to about a
        // third. It is always drawn from the idle pose, so the shadow doesn't step with him.
        var shadow = People.Zizuvuraz.Draw(Pose.Idle, away: true).Silhouette(lighter: .3f).Warped(SKMatrix.CreateScale(1, -.32f));
        return new Cut().Put(shadow, 0, 16).Put(People.Zizuvuraz.Draw(pose, away: true));
    }

    void HouseWithAView()
    {
        Heavens(500, 700, .24f, .92f, stars: 70);
        Paste(1300, 250, new Cut().Oval(0, 0, 220), .94f);
        Billows(.58f, "-60,720 -60,420 140,440 280,540 520,560 720,720", low: .82f, puff: 44);
        Hill(.5f, "-9,660 ~300,640 ~700,690 1930,640");
        Paste(1320, 470, Manor(), .08f, .62f);
        // This ridge runs through 1040,500 and 1320,462, where the doctor and the house are
        // placed. It comes after the house, and so covers its foot, and before the doctor, who
        // stands on it.
        Mass(.04f, "-9,770 ~400,750 ~760,650 ~1040,500 ~1320,462 ~1640,490 1930,600 1930,820 -9,820");
        Paste(1720, 520, Tree(330, 9, .5f), .04f);
        Paste(1040, 504, People.Zizuvuraz.Draw(Pose.Talk), .03f, .3f).Flip();
        Paste(330, 756, Coach(), .04f, .42f).Flip();
        Paste(170, 762, Horse(), .04f, .42f).Flip();
        Paste(740, 664, new Cut().Put(Fence(420, 90), turn: 22), .04f, .6f);
    }

    void Study()
    {
        // One pose for both men: the large shadow on the wall sits just as the writer does, but is
        // drawn from another figure.
        var writing = Pose.Seated with { Lean = 14, Nod = 18, NearHand = new(110, -52) };
        Backlight(1000, 480, 1100, .95f);
        Mass(.6f, "0,0 1920,0 1920,740 0,740", low: .74f, Cover.Stripes);
        Gleam(1100, 460, 1300, 1000, .6f, warm: true);
        Shadow(480, 900, People.Zavavir.Draw(writing), 2.4f, 2.4f, depth: .8f);
        Mass(.26f, "0,740 1920,740 1920,810 0,810", low: .06f);
        Murk(860, 440, 1200, .85f);
        Paste(
            1560,
            548,
            new Cut()
                .Box(-200, -20, 400, 470)
                .Sky.Box(-182, 0, 364, 432)
                .Put(Crescent(40), 90, 350)
                .Body.Box(-5, 150, 10, 290)
                .Box(-190, 146, 380, 10)
                .Box(-226, -28, 452, 28),
            .04f
        );
        Paste(880, 770, Chair().Put(People.Zizuvuraz.Draw(writing), 8), .03f, 1.15f);
        // The candle's height is taken from the desk's own bounds, so that it stands on the desk.
        // Both calls need the same width.
        Paste(1140, 770, Desk(300).Put(Candle(60).Unlit(), 70, Desk(300).Bounds().Bottom), .04f, 1.1f);
    }

    /// <summary>It writes itself on the clean sheet, word by word.</summary>
    void FirstLine()
    {
        const float Seconds = 1.6f;
        // From no words to all of them, hence one drawing more than there are words.
        Cut[] written = [.. Enumerable.Range(0, Ep8Finale.WordsOfFirstLine + 1).Select(Ep8Finale.FirstLine)];
        var line = Paste(900, 700, written[^1], .03f);
        // The time is capped at the full 1.6 seconds, so the index stops at the last drawing. At
        // .8 seconds half of the words are there.
        Point(0, 0, "GFX_FIRST_LINE")
            .State("Writes", Seconds, [line.Cue.Seen(0, fade: .01f).Looks(time => written[(int)(Math.Min(1, time / Seconds) * Ep8Finale.WordsOfFirstLine)])]);
    }

    void CleanSheet()
    {
        Backlight(620, 330, 900, .8f);
        Mass(.7f, "0,420 1920,420 1920,810 0,810", low: .5f);
        Gleam(800, 540, 1200, 420, .5f, warm: true);
        Murk(860, 460, 900, 1);
        // At the same point, 900,700, as the line in FirstLine, so that the words fall on the
        // sheet.
        Paste(900, 700, Ep8Finale.CleanSheet(), .03f);
        Paste(560, 520, new Cut().Put(Candle(60).Unlit(), 0, 8).Body.Shape("-30,12 30,12 ~20,0 ~-20,0").Ring(-36, 14, 8, 3), .03f, 2.6f);
    }
}

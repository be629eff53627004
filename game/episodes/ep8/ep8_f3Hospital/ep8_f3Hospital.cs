/*
 * Builds the hospital memory: the audience in rows at the back, a small stage at the left, and a
 * lantern swinging over the bed. Build also makes the objects which the graph reaches by name,
 * GFX_BLACK_MATE and GFX_LANTERN_TURNED_DOWN, and gives it the label and the next room directly.
 * Those names must stay the same on both sides.
 */
namespace Lantern.Rooms;

/// <summary>A memory: one lantern over the bed in the front row, and behind it the crows, row above row. Far off, Zavavir talks on.</summary>
public sealed class ep8_f3Hospital : Ep8Film
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 680, far: 1.1f, near: 1.25f, tone: .06f);
        Backlight(1100, 420, 1100, .95f);
        // From the back row to the front, so that nearer rows cover farther ones. Row 0 has 26
        // seats at height 230 in size .5; row 4 has 14 at 678 in size .98, and is darker.
        for (var row = 0; row < 5; row++)
            Paste(1300, 230 + row * row * 12 + row * 64, Ep8Auditorium.Row(26 - row * 3, row, looking: -1), .36f - row * .055f, .5f + row * .12f);
        Paving(Ground.Boards, "0,680 1920,680 1920,1080 0,1080", .44f, .2f);
        Murk(1050, 520, 1100, .8f);
        PaintStage();
        Ray("1020,230 1080,230 1500,790 ~1050,850 600,790", .7f, .6f, warm: true);
        var lantern = Paste(1050, 130, Ep8Rigging.Flown(Ep8Child.Lantern().Unlit().Raised(20)), .03f, 1.1f);
        // One full swing of three degrees either way in the six seconds of the loop, so its end
        // meets its beginning.
        Always(6, lantern.Cue.Turns(time => 3 * MathF.Sin(time * MathF.Tau / 6)));
        Bystander(760, 790, Regulars.YoungVaraza, pose: Pose.Reading with { Holds = Held.Book }).Speaks("Varaza");
        At(1150, 790, Ep8Child.InBed(inCoat: true)).Flip().Speaks("Child", Regulars.Playwright.Voice);
        // An empty cut draws nothing itself, but the graph changes the colour of an object by this
        // name.
        Card("GFX_BLACK_MATE", new Cut()).NotSaved();
        LanternInTheDark();
        Runs(new ep8_room_f3Hospital_Component { Label = ScreenText("promise", 960, 540, size: 64).NotSaved(), next_room = "ep8_hub2" });
    }

    /// <summary>After the promise: it is turned down, but not quite out.</summary>
    void LanternInTheDark()
    {
        var flame = FlameInTheDark("GFX_LANTERN_TURNED_DOWN");
        // Between seconds 1 and 4 the flame shrinks from full size to about .4, with a quick
        // flicker of .04 and a slow sway of 9 to either side.
        flame.State(
            "Burns",
            6,
            [
                flame
                    .Cue.Seen(0, 5.6f, 1.6f)
                    .Grows(time => 1 - .6f * Easing.Between(time, 1, 4) + .04f * MathF.Sin(time * 13))
                    .Goes(time => new(1050 + 9 * MathF.Sin(time), 250)),
            ]
        );
    }

    void PaintStage()
    {
        Mass(.6f, "-9,-9 430,-9 430,560 -9,560", low: .95f);
        Paste(470, -10, Drape(200, 580), .05f).Flip();
        Paste(220, -10, Pelmet(520, 3), .05f);
        Mass(.04f, "-9,560 500,560 500,700 -9,760");
        Paste(220, 572, Ep8Rigging.Footlights(4, 170), .04f, .6f);
        // The four drawings differ only in where the near hand is.
        Cut[] talks =
        [
            .. new Joint[] { new(110, 50), new(96, -20), new(64, -70), new(120, 10) }.Select(hand =>
                People.YoungZavavir.Draw(Pose.Talk with { NearHand = hand })
            ),
        ];
        Always(4, Paste(190, 560, talks[0], .1f, .66f).Cue.Cycles(1, talks));
    }
}

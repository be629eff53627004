/*
 * Draws the furniture of a classroom, and the inside of one desk seen from above, as Cut values.
 * Flags choose between two states of the same object, such as a written or bare board, so both
 * states share their fixed parts and can be swapped in place. Handwriting supplies the scribbles
 * for Blackboard and OpenDesk, and ScrewInDesk uses the coordinates of OpenDesk, so the two must
 * be placed at the same origin.
 */
namespace Lantern.Art;

/// <summary>Miss Orrin's classroom.</summary>
public static class Ep7School
{
    /// <summary>
    /// A bare board repeats the writing zero times. A written one has rows of 10, 16 and 22
    /// letters, 80 apart; the longest ends near x = 221, inside the board's edge at 286.
    /// </summary>
    public static Cut Blackboard(bool written) =>
        new Cut()
            .Tone(.3f)
            .Box(-300, 0, 600, 330, 6)
            .Box(-320, -10, 640, 16)
            .Tone(.04f)
            .Box(-286, 14, 572, 302)
            .Pale.Line(7, "190,10 226,10")
            .Repeat(written ? 3 : 0, (cut, line) => cut.Line(3.5f, Handwriting(-240, 250 - line * 80, 10 + line * 6)));

    /// <summary>
    /// Opening lifts the right end of the lid from 158 to 194 and leaves the left end almost still,
    /// like a hinge. The Flame wedge fills the gap; a closed desk puts an empty Cut there.
    /// </summary>
    public static Cut Desk(bool ajar = false) =>
        new Cut()
            .Line(10, "-70,0 -56,140")
            .Line(10, "40,0 30,140")
            .Line(9, "-84,4 170,4")
            .Shape("-80,126 56,126 56,156 -80,176")
            .Line(9, ajar ? "-84,182 66,194" : "-84,180 66,158")
            .Line(10, "120,0 120,84")
            .Line(12, "84,88 156,88")
            .Line(9, "160,0 170,180")
            .Put(ajar ? new Cut().Flame.Shape("-30,173 54,160 54,184") : new());

    /// <summary>
    /// The Accent ball ends at 232, which rests it on the sloping page.
    /// </summary>
    public static Cut Lectern() =>
        new Cut()
            .Shape("-44,0 44,0 14,24 10,190 -10,190 -14,24")
            .Shape("-70,180 56,190 56,226 -70,196")
            .Pale.Line(7, "-60,204 44,229")
            .Accent.Oval(40, 246, 14);

    public static Cut Bin(bool searched)
    {
        // These two balls of paper are there in both states. They go in before the bin, whose
        // front hides all below its rim at 104.
        var bin = new Cut().Pale.Oval(-20, 104, 19).Oval(16, 106, 21);
        if (searched)
            bin.Oval(70, 12, 14).Oval(-66, 10, 12);
        else
            bin.Shape("-8,100 -14,164 6,154 18,170 44,156 34,100").Accent.Taper(12, 3, "14,116 ~8,136 20,154");
        // Body is named again because the branches may leave another colour set. The hoops widen
        // by 3 a side as they climb, keeping just inside the flaring walls.
        return bin.Body.Shape("-38,0 38,0 52,104 -52,104").Lift.Repeat(4, (cut, i) => cut.Line(3, $"{-38 - i * 3},{18 + i * 24} {38 + i * 3},{18 + i * 24}"));
    }

    /// <summary>From above, with its lid up: a slate, a pen and a marble.</summary>
    public static Cut OpenDesk() =>
        new Cut()
            .Tone(.3f)
            .Shape("-430,370 430,370 480,660 -480,660")
            .Tone(.2f)
            .Repeat(3, (cut, i) => cut.Line(3, $"{-436 - i * 12},{440 + i * 72} {436 + i * 12},{440 + i * 72}"))
            .Tone(.7f)
            .Ring(250, 520, 60, 5)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Tone(.7f).Line(4, "-78,0 78,0"), 250, 520, turn: i * 45))
            .Line(4, Handwriting(-340, 530, 16))
            .Tone(.1f)
            .Shape("-500,-20 500,-20 436,372 -436,372")
            .Tone(.6f)
            .Shape("-460,14 460,14 410,340 -410,340")
            .Shade.Shape("-410,340 410,340 418,290 -418,290")
            .Flame.Box(-320, 356, 70, 30)
            .Box(250, 356, 70, 30)
            .Put(new Cut().Tone(.35f).Box(-100, 0, 200, 200, 8).Deep.Box(-86, 14, 172, 172).Pale.Line(3, Handwriting(-70, 120, 7)), -280, 60, turn: 8)
            .Body.Taper(12, 4, "270,280 390,70")
            .Accent.Oval(270, 80, 24);

    /// <summary>In its place over the open desk.</summary>
    public static Cut ScrewInDesk() => new Cut().Put(Ep7VillageItems.Screw().Darker(.1f), 140, 90, 2.7f, 56);

    /// <summary>
    /// Gives the points of one scrawled line, for Line to draw. Each letter is 21 wide and loops
    /// up, back and down to the baseline y. When i is a multiple of 5 the remainder is 0 and the
    /// loop rises 40, not 18, so seven letters have tall ones at 0 and 5.
    /// </summary>
    static string Handwriting(float x, float y, int letters) =>
        $"{x},{y} "
        + string.Join(
            ' ',
            Enumerable.Range(0, letters).Select(i => $"~{x + i * 21 + 16},{y + (i * 7 % 5 == 0 ? 40 : 18)} ~{x + i * 21 + 8},{y + 12} ~{x + i * 21 + 20},{y}")
        );
}

/*
 * Paints the office from the wall forward, seats the two speakers, and then starts
 * ep2_room_drOfficeIntro_Component, which conducts the talk. Window adds the view, the rain and
 * the crow. The metronome, the rain and the crow move in loops of their own, independent of the
 * dialogue.
 */
namespace Lantern.Rooms;

/// <summary>A wet afternoon at the doctor's: the crow on the sill is small, and its shadow stands over the couch. Nobody is played here.</summary>
public sealed class ep2_drOfficeIntro : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 700, far: 1, near: 1.2f, vanishing: 1200, tone: .1f);
        Backlight(1400, 300, 1200, .2f);
        Mass(.2f, "-9,-9 1929,-9 1929,700 -9,700", low: .4f, cover: Cover.Trellis);
        Mass(.74f, "60,70 1040,20 1040,700 60,700", low: .86f, cover: Cover.Trellis);
        Shadow(480, 740, Crow(), 11.5f, 12.5f, depth: .85f);
        Paving(Ground.Boards, "-9,700 1929,700 1929,1090 -9,1090", .5f, .3f);
        Rug(960, 790, 1300, 110);
        Murk(900, 420, 1200, .8f);
        Window();

        At(680, 780, Ep2Town.Couch());
        Bystander(810, 784, Regulars.VarazaAtHome, Facing.Right, Pose.Seated with { Lean = -10 }).Speaks();
        At(1520, 780, Ep2Town.WingChair());
        Bystander(1510, 784, Regulars.Zizuvuraz, Facing.Left, Pose.Seated with { Lean = 8 }).Speaks();
        At(1110, 760, Table(170, 170).Put(Ep2Town.Metronome(), 0, 170));
        var arm = Paste(1110, 548, Ep2Town.MetronomeArm(), .04f, 1.08f).OverPeople();
        // One full swing of the sine takes 2 seconds, the same as the loop, so the arm never
        // jumps: 24 at .5 s, -24 at 1.5 s.
        Always(2, arm.Cue.Turns(time => 24 * MathF.Sin(time * MathF.PI)));
        Runs(new ep2_room_drOfficeIntro_Component());
    }

    void Window()
    {
        // The opening measures 560 by 520, and the rain and the bars are made to that size; resize
        // all of them together.
        Inset(1400, 310, 0, "1120,50 1680,50 1680,570 1120,570", () => Outside(Moods.Mist, () =>
            {
                Heavens(1400, 520, .66f, .96f);
                // Heights are scattered by the remainder: 300, 397, 494, 331, 428 and 525 for the
                // six houses.
                for (var i = 0; i < 6; i++)
                    Paste(1130 + i * 110, 600, House(280, 300 + i * 97 % 260, i, 0).Silhouette(), .72f, .4f);
            }));
        var rain = Paste(1400, 570, Rain(560, 520), .5f);
        // Three pictures at 8.4 a second take about .357 s, so one .36 s loop shows each once.
        Always(.36f, rain.Cue.Cycles(8.4f, Rain(560, 520), Rain(560, 520, 1), Rain(560, 520, 2)));
        Paste(1400, 570, Ep2Town.BayBars(560, 520), .04f).Prop!.Movable = true;
        // they speak of him
        var (listens, looksIn) = (Crow(), Crow(Bird.LooksBack));
        // Both pictures are built beforehand and only swapped: the crow looks back between seconds
        // 6 and 9 of every 11.
        Always(11, Paste(1300, 568, listens, .02f, 1.6f).Cue.Looks(time => time is > 6 and < 9 ? looksIn : listens));
        for (var i = 0; i < 4; i++)
            Paste(1810 + i % 2 * 14, 170 + i * 120, Ep2Town.Diploma(130 - i % 2 * 20), .04f);
    }
}

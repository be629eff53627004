/*
 * Paints the beach from the sky forward to the grasses, then sets the two speakers, the crows and
 * the graph that plays the scene. What is pasted later lies over what came before, so the order of
 * the calls is the order of depth.
 */
namespace Lantern.Rooms;

/// <summary>A memory: under one great parasol on an empty beach, a schoolboy reads to a small child whose face is not seen. One bird has come.</summary>
public sealed class ep8_f3Beach : Ep8Film
{
    protected override void Build()
    {
        Depth(back: 640, far: 1.05f, near: 1.2f, tone: .1f);
        Heavens(1400, 480, .56f, .95f);
        Paste(1400, 470, new Cut().Tone(1).Oval(0, 0, 130), 1);
        Billows(.9f, "-40,520 -40,300 140,280 260,370 440,400 640,520", low: 1, puff: 50);
        Sea(510, 720);
        Mass(.92f, "-9,590 ~500,610 ~1100,670 1929,700 1929,1090 -9,1090", low: .66f);
        // Posts going off into the distance: the first at 1500,760 in full size and tone .14, the
        // eighth at 1906,571 in size .3 and tone .49.
        for (var i = 0; i < 8; i++)
            Paste(1500 + i * i * 2 + i * 44, 760 - i * 27, new Cut().Shape("-16,0 16,0 14,210 -13,216"), .14f + i * .05f, 1 - i * .1f);
        // Standing is listed twice, so that the bird comes back to rest between looking round and
        // calling.
        Cut[] crow = [Crow(Bird.Stands), Crow(Bird.LooksBack), Crow(Bird.Stands), Crow(Bird.Calls)];
        Always(8, Paste(1500, 548, crow[0], .02f, 1.7f).Flip().Cue.Cycles(.5f, crow));
        Shadow("440,770 ~800,730 1180,770 ~800,820", .3f);
        Paste(600, 770, new Cut().Put(Ep8Seaside.Parasol(), turn: -17), .1f);
        Paste(1230, 790, Ep8Seaside.Sandcastle(), .46f, .8f);
        Mass(.2f, "-9,680 ~200,720 ~420,850 700,1090 -9,1090");
        Paste(130, 730, Grasses(340, 190, 4, wind: .5f), .14f);
        Bystander(730, 780, Regulars.YoungVaraza, pose: Pose.SittingOnFloor with { NearHand = new(70, -40), Holds = Held.Book }).Speaks("Varaza");
        // Drawn from behind, which keeps the face unseen.
        At(990, 780, Ep8Child.Figure.Draw(Pose.SittingOnFloor, away: true)).Speaks("Child", Regulars.Playwright.Voice);
        AtFirst(CrowsPass, CrowsOverTheWhite());
        CrowsOnTheWayBack();
        Runs(new ep8_f3Beach_Component());
        Remembered();
    }
}

/*
 * Paints the moonlit house front and sends a climber along its ledge from the bedroom window
 * towards the study window. Build calls LedgeByNight once, which leaves the picture hidden under
 * the name GFX_LEDGE, the same name that the window's climb refers to. The three constants are
 * shared by the painting and the movement, so that his feet stay on the painted ledge if it is
 * moved.
 */
namespace Lantern.Rooms;

// The house from outside, while he is on his way from one window to the other.
public sealed partial class ep1_bedroom
{
    const float Ledge = 560;
    const float BedroomWindow = 470;
    const float StudyWindow = 1480;

    /// <param name="near">What would stand or shine before it.</param>
    void LedgeByNight(params ObjectBuilder[] near)
    {
        const float Seconds = 3.6f;
        // Four drawings make one sideways pace: near foot out, far foot drawn after it, far foot
        // raised, both back at the start.
        var steps = Enumerable.Range(0, 4).Select(OnLedge).ToArray();
        var view = PictureGroup("GFX_LEDGE", PaintHouseFront).OverAll().Hidden().NotSaved();
        var climber = Hang(BedroomWindow + 170, Ledge, steps[0]).OverAll().Cue.Seen(0, fade: .01f);
        // He goes from 640 to 1230, which is 590 in 3.6 seconds, and stops short of the study
        // window at 1480.
        climber.Looks(time => Cue.InTurn(steps, time * 5)).Goes((0, BedroomWindow + 170, Ledge), (Seconds, StudyWindow - 250, Ledge));
        view.State("Crosses", Seconds, [climber, .. near.Select(thing => thing.Cue.Vanishes())]);
    }

    void PaintHouseFront()
    {
        Mood = Moods.Moonlight;
        Mass(.3f, "-9,-9 1929,-9 1929,1089 -9,1089", low: .14f, Cover.Stone);
        Gleam(980, 400, 1500, 800, .6f);
        foreach (var x in new[] { BedroomWindow, StudyWindow })
        {
            Paste(x, Ledge - 24, Ep1Bedchamber.WindowFromOutside(), .04f);
            // The light widens downwards, from 190 across at the top to 300 at the lower edge of
            // the ledge.
            Ray($"{x - 95},{Ledge - 190} {x + 95},{Ledge - 190} {x + 150},{Ledge + 26} {x - 150},{Ledge + 26}", .5f, 0, warm: true);
        }
        Mass(.66f, $"-9,{Ledge} 1929,{Ledge} 1929,{Ledge + 26} -9,{Ledge + 26}", low: .5f);
        Mass(.05f, $"-9,{Ledge + 26} 1929,{Ledge + 26} 1929,{Ledge + 60} -9,{Ledge + 60}", low: .2f);
        foreach (var x in new[] { 1680, 1752, 1816 })
            Paste(x, Ledge + 2, Crow(), .04f, .8f);
        // far below
        foreach (var x in new[] { 260, 820, 1250, 1760 })
            Paste(x, 1060, Tree(260, x), .03f);
        Murk(960, 500, 1250, .85f);
    }

    /// <summary>With his back to the wall, and both hands on it.</summary>
    static Cut OnLedge(int step) =>
        People.VarazaAtHome.Draw(
            Pose.Idle with
            {
                Nod = -8,
                NearHand = new(104, 10 + step % 2 * 8),
                FarHand = new(-100, 16 - step % 2 * 8),
                NearFoot = new(step is 1 or 2 ? 46 : 20, step == 1 ? 8 : 0),
                FarFoot = new(step is 2 or 3 ? 4 : -22, step == 3 ? 8 : 0),
            }
        );
}

/*
 * Builds the garret and the named things that its room graph moves by name: Anna, the quilt, the
 * crow and the camera states. The room is painted from back to front, with the night outside first
 * and Anna and her quilt over the bed. Build ends by handing the graph its spawn points, the place
 * by the bed, the camera and the three window texts. State and object names must match those the
 * graph asks for.
 */
using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A memory: a garret whose whole gable is window and moon; the curtain blows in towards the one candle by which Anna lies worn out.</summary>
public sealed class ep8_m1AnnasRoom : Ep8Film
{
    protected override void Build()
    {
        Mood = Ep8Remembered.Sepia;
        Depth(back: 680, far: .82f, near: 1.04f, vanishing: 900, tone: .08f);
        Glare = .2f;
        Backlight(620, 400, 1300, .1f);
        Mass(.2f, "-20,680 620,-60 1000,-60 1940,440 1940,680", low: .62f, Cover.Paper);
        Paving(Ground.Boards, "-20,680 1940,680 1940,1080 -20,1080", .34f, .08f, turn: -35);
        Murk(1380, 560, 1000, .85f);
        Gleam(1480, 520, 860, 700, .9f, warm: true);
        Outside(Moods.Moonlight, PaintNight);
        Paste(620, 620, Ep8Remembered.GableWindow(), .04f);
        Mass(.02f, "860,-10 1940,-10 1940,470", low: .08f, Cover.Planks);
        var curtain = Paste(700, 140, Ep8Remembered.BlownCurtain(), .3f);
        // Both sines complete whole turns in 5, one of them once and the other twice, so the loop
        // closes without a jump. The angle is 0 at time 0, about 5.5 at .625, and 0 again at 5.
        Always(5, curtain.Cue.Turns(time => 5 * MathF.Sin(time * MathF.Tau / 5) + 2 * MathF.Sin(time * MathF.Tau / 2.5f)));
        CrowsOnTheWayBack();

        // the bed is behind him to the right, the window to the left
        Spawn<ep8_attic>(760, 800);
        // The graph looks this point up by its name and walks him there at the end.
        Point(640, 720, "RP_window");
        Paste(1720, 716, Nightstand().Muted().Put(Candle(), 0, Nightstand().Bounds().Bottom), .06f, .9f);
        Paste(1400, 720, IronBed(), .06f).Flip();
        var lying = Pose.SittingOnFloor with { Lean = -24, Nod = 26 };
        // A copy of Anna that differs in the eyes alone, so that going from one drawing to the
        // other reads as the eyes closing.
        var awake = People.Anna with { Features = People.Anna.Features with { Eyes = Eyes.Lashes } };
        Paste(1490, 600, awake.Draw(lying), .06f, .9f)
            .Flip()
            .Speaks("Anna", Regulars.Anna.Voice)
            .Called("GFX_ANNA_LYING")
            .NotSaved()
            .State("ShutsHerEyes", 2.4f, awake.Draw(lying), People.Anna.Draw(lying));
        // she moves beneath it, so it can't be painted on the ground
        var quilt = new Cut().Accent.Shape("-140,0 ~-146,80 ~-70,120 ~20,148 ~110,152 ~148,118 150,0").Shade.Taper(3, 14, "20,140 ~0,70 10,0");
        Hang(1350, 668, quilt, "GFX_QUILT").TrueSize().Tone(.06f);
        // Ten frames alternate the two wing positions while the crow leaves. The flight takes 1.6,
        // which fits within the wait of 2 that the graph gives it.
        Hang(1186, 526, Crow().Sized(1.8f), "GFX_CROW")
            .NotSaved()
            .Moves("crow-fly-away", 1.6f, -1500, -300, frames: [.. Enumerable.Range(0, 10).Select(Flapping)]);
        // To the right of 1140 the upper edge drops from 700 to 750, which keeps him in front of
        // the bed standing at 720.
        Walk = "300,700 1100,700 1140,750 1700,750 1700,835 300,835";

        // The camera is near her face by .9, stays until 2 and is back at the whole room by 2.9,
        // the length of the state it belongs to.
        var toHerEyes = Track.Numbers<Camera>(GoNear, (0, 0), (.9f, 1), (2, 1), (2.9f, 0));
        // Starts from the half height of 5 at which GoNear ends, and narrows to 3 during the
        // graph's fade out of the same length.
        var closer = Track.Numbers<Camera>((camera, half) => camera.HalfHeight = half, (0, 5), (3, 3));
        Runs(
            new ep8_room_m1AnnasRoom_Component
            {
                SpawnPoints = Spawns,
                RP_Point_bed = Point(1030, 770),
                camera = CameraObject
                    .State("SeesHerEyes", new Animation(2.9f) { Also = [toHerEyes] })
                    .State("twirl_effect", new Animation(3) { Also = [closer] }),
                ZAVAVIR_1 = "WINDOW_ZAVAVIR_1",
                ZAVAVIR_2 = "WINDOW_ZAVAVIR_2",
                ZAVAVIR_3 = "WINDOW_ZAVAVIR_3",
            }
        );
    }

    /// <summary>From the whole room, at 0, to her face.</summary>
    static void GoNear(Camera camera, float part)
    {
        var near = Easing.Between(part, 0, 1);
        var face = new Vector2(5.2f, .9f) * near;
        camera.HalfHeight = 5 - 3.1f * near;
        camera.Object.Position = new(face.X, face.Y, camera.Object.Position.Z);
    }

    void PaintNight()
    {
        Mass(.36f, "190,620 620,70 1050,620", low: .7f);
        Paste(620, 420, new Cut().Oval(0, 0, 180).Tone(-.07f).Oval(-60, 50, 40).Oval(60, -10, 26).Oval(20, 100, 18), .98f);
        Mass(.3f, "200,620 250,560 ~400,570 ~560,596 ~800,560 1000,570 1040,620");
        Ray("200,680 1040,680 1400,900 260,900", .6f, 0);
    }

    /// <summary>
    /// Even beats give -1 and odd beats 1, the two wing positions.
    /// </summary>
    static Cut Flapping(int beat) => new Cut().Put(FlyingCrow(beat % 2 * 2 - 1), size: 1.8f, flip: true);
}

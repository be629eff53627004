using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A memory: in the workshop a small boy saws at a wave ten times his size, and the man stands before the window. At first only the saw is seen.</summary>
public sealed class ep8_f2Atelier : Ep8Film
{
    protected override void Build()
    {
        Depth(back: 660, far: .8f, near: .98f, tone: .1f);
        Backlight(1400, 380, 1500, .85f);
        Wall(Cover.Planks);
        Paving(Ground.Boards, "-40,660 1960,660 1960,1080 -40,1080", .74f, .4f);
        Murk(1150, 420, 1250, .8f);
        Paste(1560, 600, FanWindow(420, 540).Unlit(), .1f);
        Ray("1350,200 1350,600 900,830 300,760", .35f, .1f);
        Paste(380, 670, Ep8Sea.GreatWave(), .22f, .95f).Flip();
        Paste(60, 690, Ep8Rigging.FlatBack(240, 600).Leaning(.08f), .04f);
        Mass(.06f, "-9,-9 1929,-9 1929,44 -9,44");
        for (var i = 0; i < 3; i++)
            Paste(860 + i * 170, 170 + i % 2 * 40, Ep8Rigging.Flown(Ep8Sea.Wave()), .3f, .66f);
        At(860, 750, Ep8Sea.SawBench());
        var sawing = Pose.Reach with { Lean = 12, NearHand = new(112, -72) };
        Bystander(660, 754, Regulars.Roro).Does(new Move("Idle", 1.1f, Pose.Reach, sawing, Pose.Reach) { Loops = true, Facing = Facing.Right }).Speaks();

        // he turns to the window, on the right
        Bystander(1240, 740, Regulars.Rirevezer, Facing.Left, name: "GFX_RIREVEZER")
            .Does(new Move("Idle-right", .6f, Pose.Idle, Pose.Idle with { Nod = 12 }) { Facing = Facing.Right })
            .Speaks();
        var wave = Card("GFX_ATELIER_WAVE", Ep8Sea.Sawing()).With(new CoversSpeakers()).NotSaved();
        var saw = Hang(870, 550, new Cut().Put(Ep8Sea.Fretsaw(), 0, 0, 2.2f, -14, flip: true), "GFX_ATELIER_SAW").Tone(0).FixedToCamera().OverAll().NotSaved();
        Always(1.1f, saw.Cue.Goes(time => new Vector2(870, 550) + new Vector2(7, -28) * MathF.Sin(time * MathF.Tau / 1.1f)));
        AtFirst(CrowsPass, CrowsOverTheWhite());
        Runs(new ep8_room_f2Atelier_Component { FULL_IMAGE = wave });
        Remembered();
    }
}

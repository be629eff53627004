using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A dreamt stage, seen from the flies down: ropes, a paper moon and one lantern, and far below in its light a child's bed.</summary>
public sealed class ep4_veil : RoomScene
{
    const int Flies = 640;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Height = Scene.Height + Flies;
        Depth(back: 640, far: .56f, near: 1, tone: .08f);
        Backlight(960, 100, 1200, .1f);
        Mass(.2f, $"-9,{-Flies} 1929,{-Flies} 1929,640 -9,640", low: .4f, Cover.Stone);
        Paving(Ground.Boards, "0,640 1920,640 1920,1080 0,1080", .4f, .2f);
        Gleam(1000, -60, 1700, 1300, .8f);
        Rigging();
        Ray("975,90 1025,90 1440,700 ~1300,748 ~1000,766 ~700,748 560,700", .7f, .42f, warm: true);
        Gleam(1000, 720, 1100, 200, 1, warm: true);
        Gleam(480, 680, 460, 520, .55f);
        Paste(1000, -40, HangingLantern(20).Line(2, "0,0 0,400"), .04f, 1.5f);
        Paste(0, 860, Wing(), .04f);
        Paste(1920, 860, Wing(), .04f).Flip();

        Shadow("850,696 ~980,690 1110,696 1124,716 ~980,726 836,716", .5f);
        At(980, 704, Ep4Bedside.SmallBedFromBehind()).Flat();
        Flown(1440, 720, Regulars.Rirevezer, Facing.Left);
        for (var veil = 2; veil <= 5; veil++)
            Gauze(veil);
        Flown(480, 790, Regulars.Varaza, Facing.AwayRight);

        LanternAfterwards();
        // the view begins in the flies, and sinks to the stage
        Runs(new ep4_room_veil_Component { ep4_camera = Point(960, Scene.Height / 2f - Flies), Camera_Position = default });
    }

    /// <summary>He hangs in the flies on a plank, comes down with the view, and lands as it comes to rest.</summary>
    void Flown(float x, float y, CharacterTemplate who, Facing to)
    {
        const float Sway = 5;
        var plank = At(x, y - 1, Ep4Bedside.FlownPlank()).Flat();
        var speaker = Bystander(x, y, who, to).Flat().Speaks();
        // high up he would be taken for somebody far away
        speaker.Renderer.Stands = false;
        speaker.Object.LocalScale = new(Picture.SizeAt(y), Picture.SizeAt(y), 1);
        Always(Sway, plank.Cue.Goes(Hangs), speaker.Cue.Goes(Hangs));

        Vector2 Hangs(float time)
        {
            var height = CameraObject.Object.Position.Y * Sprite.Unit;
            return new(x + height / Flies * 14 * MathF.Sin(time / Sway * MathF.Tau + x), y - height);
        }
    }

    static Cut Wing() =>
        new Cut()
            .Accent.Shape("-20,0 230,0 ~190,200 170,340 ~290,700 ~370,1100 400,1510 -20,1510")
            .Shade.Repeat(5, (cut, i) => cut.Shape($"-20,0 {190 - i * 42},0 {150 - i * 30},340 ~{250 - i * 52},760 {340 - i * 74},1510 -20,1510"))
            .Flame.Line(9, "-10,370 ~90,336 172,340");

    /// <summary>All that is left of the stage, as long as the heart is heard.</summary>
    void LanternAfterwards()
    {
        const float Beat = .85f;
        var flame = FlameInTheDark("GFX_LANTERN_AFTERWARDS");
        flame.State(
            "Beats",
            3,
            [
                flame
                    .Cue.Fades(time => .9f * Easing.Between(time, 0, .4f) - .9f * Easing.Between(time, .6f, 3))
                    .Goes(_ => new(1000, 120))
                    .Grows(time => 1 + .3f * Pulse(time)),
                .. Enumerable.Range(0, 10).Select(Glow),
            ]
        );

        Cue Glow(int ring) =>
            OverTheDark("", new Cut().Flame.Oval(0, 0, 50))
                .Cue.Fades(time => (.01f + .02f * Pulse(time)) * Easing.Between(time, 0, .4f) * (1 - Easing.Between(time, .8f, 3)))
                .Goes(_ => new(1000, 120))
                .Grows(_ => 1 + ring * .7f);

        static float Pulse(float time) => MathF.Exp(-5 * (time % Beat) / Beat);
    }

    void Rigging()
    {
        for (var rope = 0; rope < 13; rope++)
            Paste(380 + rope * 101, -Flies, Ep4Bedside.Sandbag(380 + rope * 263 % 620), .14f + rope % 3 * .12f, 1 - rope % 3 * .16f);
        Paste(1330, -200, Crescent(130).Unlit().Body.Line(3, "-32,122 -32,460"), .9f);
        (int X, int Y)[] stars = [(560, -60), (740, -220), (1480, 120), (660, 170)];
        Always(
            8,
            [
                .. stars.Select(star =>
                    Paste(star.X, star.Y, new Cut().Line(1.6f, $"0,0 0,{star.Y + Flies}").Put(Ep4Stars.Star(44)), .1f)
                        .Cue.Goes(time => new(star.X + 9 * MathF.Sin(time / 8 * MathF.Tau + star.X), star.Y + 4 * MathF.Sin(time / 4 * MathF.Tau + star.X)))
                ),
            ]
        );
        Paste(-10, -380, Banister(1940, 0, 110).Body.Box(0, -26, 1940, 30), .05f);
        Paste(520, -470, Wheel(26, 6).Silhouette(), .04f);
    }

    /// <summary>Each is wider than the last, and hides more of the bed.</summary>
    void Gauze(int number)
    {
        var (x, y) = (940 + number % 2 * 50, 680 + 20 * number);
        var gauze = At(x, y, Ep4Bedside.Gauze(40 + 150 * number, 900).Sized(1 / Picture.SizeAt(y)), $"Veil{number}").Flat().Hidden().NotSaved();
        gauze.Prop!.Edge = 0;
        gauze.State("Idle", 2.6f, [gauze.Cue.Fades(time => .42f * Easing.Between(time, 0, .5f)).Goes((0, x, y - 700), (1.9f, x, y - 40), (2.6f, x, y))]);
    }
}

namespace Lantern.Rooms;

/// <summary>A small boy and a candle among the great timbers under a stage, with the feet of those who seek him overhead. In the dark his shadow has grown up.</summary>
public sealed class ep7_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Haze) = (Moods.Plush, 0);
        Depth(back: 690, far: 1, near: 1.16f, tone: .06f);
        Understage(1180, .8f);
        var lit = PictureGroup("GFX_LIT_BACKGROUND", () =>
        {
            Mood = Moods.Dust;
            Understage(720, .94f);
        });
        Spawn<ep7_startoptions>(520, 770);
        Walk = "300,706 1700,706 1700,826 300,826";

        Cut[] stoop = [.. Enumerable.Range(0, 10).Select(step => InTheDark(step / 9f))];
        var shadow = Hang(700, 770, stoop[0], "candle-shadows").Tone(.04f).Hidden();
        Always(1, shadow.Cue.Looks(_ => stoop[(int)(9 * Nearness())]));
        At(700, 770, new Cut().Oval(0, 2, 26, 6).Pale.Box(-8, 4, 16, 50).Line(5, "8,52 9,32"), "candle").Flat();
        var flame = new Cut().Flame.Shape("~0,55 ~9,68 0,98 ~-9,68").Pale.Oval(0, 66, 3, 7);
        var burning = At(700, 771, flame, "gfx_ep7_coldopen_darkness-candle-anim").Flat();
        burning.Loops("Idle", .6f, flame, flame.Leaning(.04f), flame, flame.Leaning(-.03f));
        var glow = At(700, 769, new Cut().Flame.Oval(0, 64, 3).Lamp(0, 64, 200, .6f), "GFX_CANDLE_LIGHT").Flat();
        Cut[] fleeing = [.. new[] { .2f, .4f, .5f, .4f, .6f, .8f }.Select(lean => flame.Leaning(lean)), new Cut().Pale.Oval(0, 58, 3, 4)];
        burning.State("Blown", .9f, [burning.Cue.Looks(time => fleeing[Math.Min((int)(time * 8), fleeing.Length - 1)]), glow.Cue.Vanishes(.75f)]);

        var inside = Point(840, 770);
        At(960, 800, Ep7Playhouse.Chalk(), "INT_CHALK").Flat().Hotspot(new ep7_coldopen_chalk_react_Component { RP_circle = inside });

        Cut[] begun = [.. Enumerable.Range(1, 8).Select(step => Ep7Playhouse.ChalkRing(step / 8f))];
        var line = At(770, 768, begun[0]).Flat();
        During("DrawsRing", 3, line.Cue.Seen(.3f, 2.9f, .1f).Looks(time => begun[Math.Min((int)(time * 3), begun.Length - 1)]));
        // he keeps to the candle's side of the room until it is out
        var blow = new ep7_coldopen_circle_react_Component
        {
            RallyPoint = inside,
            original_background = lit,
            obstacle = Obstacle("OBSTACLE_DARK", "1250,600 1300,600 1300,900 1250,900"),
            CharacterTint = Point(0, 0, "RoroTint").With(new CharacterTint { CharacterName = "Roro" }),
        };
        Group("CIRCLE", At(770, 768, Ep7Playhouse.ChalkRing(), "INT_CIRCLE").Flat().Within("580,660 960,660 960,815 580,815").UsedFrom(840, 770).Hotspot(blow))
            .Hidden();
        var leave = new ep7_coldOpen_door_react_Component
        {
            RallyPoint = Point(1600, 712),
            DoorObstacle = Obstacle("OBSTACLE_DOOR", "1520,690 1680,690 1680,730 1520,730"),
        };
        var grown = Spot("1190,220 1280,220 1290,320 1400,375 1400,430 1200,420 1190,590 1125,690 1000,690 1030,520 910,500 1080,290").UsedFrom(1340, 770);
        Group("COLDOPEN_DOOR", Stand(1600, DoorAjar(150, 320), "INT_COLDOPEN_DOOR").UsedFrom(1450, 750).Hotspot(leave), grown.Hotspot("INT_COLDOPEN_SHADOW"))
            .Hidden();
        FeetOverhead();
        EyesBelow();
        Runs(new ep7_room_coldopen_Component { SpawnPoints = Spawns });
    }

    /// <summary>Before the first word, in the dark: light between the boards of the stage, and somebody who walks over them and stops.</summary>
    void FeetOverhead()
    {
        const float Stride = 250;
        var cracks = OverTheDark("", new Cut().Flame.Repeat(7, (cut, board) => cut.Box(-960, 60 + board * (36 + board * 6), 1920, 2 + board)));
        var feet = new[] { 0, 1 }.Select(foot =>
            OverTheDark("", Sole(), black: true).Cue.Seen(0, 4, 0).Goes(time => new(80 + Stride * Steps(time * 2.2f + foot), 130 + foot * 150))
        );
        AtFirst(4, [cracks.Cue.Seen(0, 3.2f, .5f), .. feet]);

        // each foot waits while the other one goes
        static float Steps(float time) => 2 * (MathF.Floor(MathF.Min(time, 6) / 2) + Easing.Between(MathF.Min(time, 6) % 2, 1, 2));
    }

    static Cut Sole() => new Cut().Shape("-130,-60 ~-20,-56 ~90,-76 ~154,0 ~90,80 ~-20,58 ~-130,60 ~-160,0");

    /// <summary>After the last word: the boy's eyes in the dark, and above them those of somebody who has been there for longer.</summary>
    void EyesBelow()
    {
        var boy = OverTheDark("GFX_EYES_BELOW", Ep6Prompter.Eyes().Sized(.8f));
        var other = OverTheDark("", Ep6Prompter.Eyes().Sized(2));
        boy.State(
            "LookUp",
            4,
            [
                boy
                    .Cue.Fades(time => Easing.Between(time, .1f, .4f) - Blink(time, 1) - Easing.Between(time, 3.2f, 3.5f))
                    .Goes((0, 930, 640), (1.6f, 930, 640), (2, 934, 632)),
                other
                    .Cue.Fades(time => Easing.Between(time, 1.5f, 2.3f) - Blink(time, 2.9f) - Easing.Between(time, 3.5f, 3.9f))
                    .Goes((0, 1010, 400), (2.2f, 1010, 400), (3.5f, 985, 450)),
            ]
        );

        static float Blink(float time, float at) => Easing.Between(time, at, at + .08f) - Easing.Between(time, at + .12f, at + .2f);
    }

    static Cut InTheDark(float bent) =>
        new Cut().Put(Ep7Playhouse.Grown(bent).Darker(-.12f), 340, 80, .94f).Put(Ep7Playhouse.ChalkRing(), 70).Put(Ep7Playhouse.Snuffed());

    /// <summary>Of the boy to the one who bends down to him: 1 is under his hand.</summary>
    static float Nearness() =>
        GameManager.Instance.Logic?.PlayerCharacter.OrNull() is { } boy ? Easing.Between(420 - MathF.Abs(FromWorld(boy.Object.Position).X - 1300), 0, 360) : 0;

    void Understage(float light, float power)
    {
        Backlight(light, 620, 1000, power);
        foreach (var x in new[] { 420, 640, 880, 1130, 1420, 1780 })
            Paste(x, 690, Ep7Playhouse.Prop(900), power * .62f, .6f);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", .56f, .34f);
        Gleam(light, 760, 1000, 190, power * .8f, warm: true);
        Paste(230, 420, Ep7Playhouse.Windlass(), .2f, .86f);
        Murk(light, 600, 1150, .92f);
        foreach (var x in new[] { 520, 1010, 1090 })
            Ray($"{x},170 {x + 6},170 {x + 130},760 {x + 96},760", .22f, 0, warm: true);

        Outside(Moods.Plush, () => Mass(.6f, "-9,-9 1929,-9 1929,136 -9,136", low: .9f));
        foreach (var (x, apart) in new[] { (250, 100), (880, 40), (1290, 120), (1760, 44) })
            Paste(x, 136, new Cut().Put(Ep7Playhouse.Legs(apart), flip: x > 1000), .03f);
        Paste(600, 136, Ep7Playhouse.Hem(), .03f);
        Paste(1510, 136, Ep7Playhouse.Hem(), .03f).Flip();
        Paste(0, 190, new Cut().Box(0, 26, 1920, 30).Repeat(14, (cut, i) => cut.Box(i * 144, 0, 44, 30)), .03f);
        Paste(30, 860, Ep7Playhouse.Prop(520), .02f, 1.36f);
        Paste(1890, 860, Ep7Playhouse.Prop(520), .02f, 1.36f);
    }
}

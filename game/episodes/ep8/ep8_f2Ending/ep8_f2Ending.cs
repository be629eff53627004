namespace Lantern.Rooms;

/// <summary>A memory: under the stage light falls through the boards, and one candle throws a shadow that has grown into the corners.</summary>
public sealed class ep8_f2Ending : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep8SeaMoods.Understage;
        Depth(back: 690, far: .78f, near: .92f, tone: .04f);
        Backlight(1300, 480, 1000, .1f);
        Mass(.8f, "-9,120 1929,120 1929,690 -9,690", low: .9f, Cover.Stone);
        Paving(Ground.Slabs, "-40,690 1960,690 1960,1080 -40,1080", .66f, .3f);
        Murk(1330, 460, 1150, .9f);
        GrownShadow();
        Gleam(440, 700, 700, 560, .6f, warm: true);
        Mass(.02f, "-9,-9 1929,-9 1929,124 -9,124");
        for (var x = 180; x < 1900; x += 210)
        {
            Mass(.95f, $"{x},0 {x + 4},0 {x + 7},96 {x},96");
            if (x < 900)
                Ray($"{x},96 {x + 7},96 {x + 110},760 {x + 60},760", .4f, 0);
        }
        foreach (var x in (float[])[60, 800, 1890])
            Paste(x, 700, new Cut().Box(-22, 0, 44, 600).Line(22, "-130,590 0,450 130,590"), .02f);
        Paste(230, 704, Ep8Sea.Winch().Muted().Line(4, "96,150 96,500"), .03f, 1.3f);
        Paste(660, 120, Ep8Rigging.Sandbag(150), .03f);
        LongArm();
        EyesInTheDark();

        // he crouches before the shadow and to its left
        Spawn<ep8_mazeMirror>(520, 750);
        Blackout("black_bg").NotSaved();
        Runs(new ep8_F2Ending_Component { SpawnPointRoro = Spawns, RoroRP = Point(1130, 716) });
    }

    /// <summary>While he screams, a boy's eyes become those of somebody much taller.</summary>
    void EyesInTheDark()
    {
        var eyes = OverTheDark("GFX_RORO_EYES", Ep6Prompter.Eyes());
        eyes.State(
            "GrowUp",
            5,
            [eyes.Cue.Seen(0, 4.6f, .5f).Grows(time => .8f + 1.6f * Easing.Between(time, .4f, 3.6f)).Goes((0, 900, 680), (.4f, 900, 680), (3.6f, 960, 330))]
        );
    }

    /// <summary>He stays where he is, and puts out the flame.</summary>
    void LongArm()
    {
        const float There = 1.5f;
        var (lit, snuffed) = (Candle().Sized(1.7f), SnuffedCandle().Sized(1.7f));
        var candle = At(400, 790, lit);
        var arm = Hang(1130, 680, Ep8Shades.LongArm(), "GFX_LONG_ARM").Tone(.04f).OverPeople().NotSaved();
        arm.State(
            "Reaches",
            2,
            [arm.Cue.Seen(0, fade: .1f).Widens(time => Easing.Between(time, 0, There)), candle.Cue.Looks(time => time < There ? lit : snuffed)]
        );
    }

    /// <summary>It waits for him, and then comes down over him.</summary>
    void GrownShadow()
    {
        var looks = Ep8Shades.OnStrings(.4f);
        var shadow = Hang(1400, 692, looks[0], "GFX_GROWN_SHADOW").TrueSize(.98f).Tone(.08f).Flip().NotSaved();
        shadow.Prop!.Edge = 0;
        shadow
            .Loops("Idle", 4, looks)
            .State("BendsDown", 2, [shadow.Cue.Cycles(2, looks).Turns(Bent).Grows(Grown)])
            .State("Closes", 2, [shadow.Cue.Cycles(4, looks).Turns(time => Bent(time + 2)).Grows(time => Grown(time + 2))]);

        static float Bent(float time) => 16 * Easing.Between(time, 0, 3);
        static float Grown(float time) => 1 + .4f * Easing.Between(time, 0, 4);
    }
}

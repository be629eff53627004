namespace Lantern.Rooms;

/// <summary>Two men in one disc of limelight, between four burning dishes, under a curtain that fills with masks. The only way out is the last of them.</summary>
public sealed class ep3_theatreStage : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Depth(back: 690, far: .7f, near: .86f, tone: .08f);
        Backlight(1040, 520, 1200, .84f);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", .66f, .4f);
        Limelight();
        Curtain();
        foreach (var x in new[] { 420, 700, 1380, 1660 })
            At(x, 838, Playhouse.Dish()).Flat();
        Front(-20, -10, StageCurtain(380, 1000));
        Front(1940, -10, StageCurtain(300, 1000)).Flip();
        Walk = "60,720 1800,720 1800,810 60,810";

        Spawn<ep3_theatre>(260, 770);
        Obstacle("theatreStage_NavObstacle", "0,680 400,680 400,850 0,850").Hidden().NotSaved();
        Person(1190, 760, Ep3Cast.rirevezer, Facing.Left, name: "gfx_Rirevezer").Talks("ACT_RIREVEZER", "ep3_rirevezer").NotSaved();

        // he holds it out, so whoever presses him takes it; it is taken facing right. A card of the fortune teller has the same name.
        var take = new ep3_theatreStage_mask_react_Component { wp_mask = Point(985, 764), text = ScreenText("Telegram", 960, 500) };
        Spot("1020,385 1310,385 1310,790 1020,790").UsedFrom(970, 764).Hotspot("INT_MASK", take).TakesTurns().NotSaved();

        Blackout("blackscreen_stage").NotSaved();
        LogoCard();
        Runs(new ep3_room_theatreStage_Component { Spawpoints = Spawns, wp_varaza = Point(880, 768) });
    }

    void Limelight()
    {
        Murk(1040, 520, 1250, .8f);
        Ray("1500,-9 1600,-9 1340,620 800,320", .22f, .6f, warm: true);
        Mass(.86f, "790,690 ~720,500 ~814,274 ~1040,180 ~1266,274 ~1360,500 1290,690", low: .96f);
        Ray("~790,692 ~1290,692 ~1400,770 ~1040,830 ~640,770", .7f, .6f, warm: true);
    }

    /// <summary>It breathes while the company presses through it, and five come forward in turn.</summary>
    void Curtain()
    {
        var curtain = Hang(960, -10, Playhouse.Pleats(1900, 706), "courtain").TrueSize();
        var crowd = Paste(960, 560, Ep3Masks.Crowd(11, 4), .3f);
        (int X, int Y, Cut Look)[] masks =
        [
            (520, 400, Large(Ep3Masks.Laughing(), 14)),
            (1500, 400, Large(Ep3Masks.Weeping(), -12)),
            (640, 380, Large(Ep3Masks.Laughing(horned: true), -8)),
            (1420, 370, Large(Ep3Masks.Weeping(crowned: true), 8)),
            (1030, 250, Large(Ep3Masks.Still(), 0)),
        ];
        curtain.State(
            "CurtainMasks",
            16,
            [
                curtain.Cue.Grows(time => 1 + .02f * MathF.Abs(MathF.Sin(time * MathF.PI / 4))),
                crowd.Cue.Seen(.3f, 14, fade: 1.6f),
                .. masks.Select((mask, index) => Hang(mask.X, mask.Y, mask.Look).Tone(.5f).Cue.Seen(index * 3 + 1, index * 3 + 4, fade: .8f)),
            ]
        );
        foreach (var (index, (x, y, look)) in masks.Index())
        {
            var mask = Hang(x, y, look, $"mask{index + 1}").Tone(0).Hidden().NotSaved();
            mask.State("Idle", 1, [mask.Cue.Seen(0, 1, .2f).Grows(time => .86f + .14f * Easing.Between(time, 0, .5f))]);
        }

        static Cut Large(Cut mask, int turn) => new Cut().Put(mask, turn: turn).Sized(2.8f);
    }
}

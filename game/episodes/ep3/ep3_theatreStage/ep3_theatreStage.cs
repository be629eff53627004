namespace Lantern.Rooms;

/// <summary>The stage: Rirevezer before a curtain in which masks come and go. The only way out is the mask in his hand.</summary>
public sealed class ep3_theatreStage : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(1000, 330, 1200, .9f);
        Floor();

        var curtain = Hang(960, 0, Folds(2300, 740), "courtain");
        curtain.State("CurtainMasks", 16, [curtain.Cue.Grows(time => 1 + .05f * MathF.Abs(MathF.Sin(time * MathF.PI / 4)))]);
        (int X, int Y, int Turn)[] masks = [(420, 420, 14), (1560, 400, -12), (700, 330, -6), (1340, 320, 8), (960, 440, 0)];
        foreach (var (index, (x, y, turn)) in masks.Index())
            Hang(x, y, Items.Turned(turn, Items.Mask()).Sized(3), $"mask{index + 1}").Hidden().NotSaved();
        Front(960, 900, Footlights(15));

        Spawn<ep3_theatre>(160, 750);
        Obstacle("theatreStage_NavObstacle", "0,600 400,600 400,850 0,850").Hidden().NotSaved();
        Person(1240, 730, Ep3Cast.rirevezer, Facing.Left, name: "gfx_Rirevezer").Talks("ACT_RIREVEZER", "ep3_rirevezer").NotSaved();

        // over the hand that he holds out; it is taken facing right. A card of the fortune teller has the same name.
        var take = new ep3_theatreStage_mask_react_Component { wp_mask = Point(990, 735), text = ScreenText("Telegram", 960, 500) };
        Spot("1030,360 1190,360 1190,560 1030,560").UsedFrom(960, 735).Hotspot("INT_MASK", take).NotSaved();

        Blackout("blackscreen_stage").NotSaved();
        LogoCard();
        Runs(new ep3_room_theatreStage_Component { Spawpoints = Spawns, wp_varaza = Point(820, 740) });
    }
}

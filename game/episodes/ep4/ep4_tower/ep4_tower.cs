namespace Lantern.Rooms;

/// <summary>A small man at the thin end of an enormous telescope, under a copper dome that stands open to the stars.</summary>
public sealed class ep4_tower : RoomScene
{
    const float SafeX = 1440;
    const string Shutter = "520,620 ~540,380 ~680,140 900,-20 1800,-20 ~1540,160 ~1310,400 1240,620";

    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Copper;
        Depth(back: 700, far: .56f, near: .66f, vanishing: 900, tone: .06f);
        Backlight(1000, 300, 1400, .1f);
        Dome();
        Walk = "130,712 1800,712 1840,835 90,835";

        Spot("560,420 620,250 760,110 900,60 900,330 700,470").UsedFrom(520, 740).Hotspot("INT_TOWER_SKY").Refuses(("INV_RING", "RING_ON_SKY"));
        LitWay<ep4_laboratory>(190, 704, Lancet(220, 560));
        Hang(390, 560, Items.Page().Sized(1.1f), "INT_NOTE_TOWER").UsedFrom(480, 720).Hotspot(new ep4_tower_note_inspect_Component());
        At(930, 750, Ep4Observatory.Telescope())
            .Tone(.04f)
            .Within("660,570 660,500 1330,30 1420,140 1070,400 1030,750 840,750 840,480")
            .UsedFrom(640, 752)
            .Hotspot("INT_TELESCOPE", new ep4_tower_telescope_inspect_Component())
            .AcceptsItems("CMB_TELESCOPE", ("INV_LAMP", "LAMP_ON_TELESCOPE"));
        Hang(658, 562, new Cut().Flame.Ring(0, 0, 30, 9).Sky.Oval(0, 0, 22), "GFX_LENS").Hidden();
        Spawn<ep4_starrySky>(640, 752);

        Hang(SafeX, 708, Ep4Observatory.Strongbox(open: false), "safebox-closed")
            .UsedFrom(SafeX - 120, 724)
            .Hotspot("INT_SAFEBOX_1", new ep4_tower_safebox_1_react_Component())
            .Refuses(("INV_VITRIOL", "VITRIOL_ON_SAFE"));
        var open = Hang(SafeX, 708, Ep4Observatory.Strongbox(open: true), "safebox-opened").UsedFrom(SafeX - 120, 724).Hidden();
        open.Hotspot("INT_SAFEBOX_3");
        var needle = Hang(SafeX, 622, Ep4Items.Needle().Inked(), "INT_SAFEBOX_2")
            .Within("1370,510 1540,510 1540,708 1370,708")
            .UsedFrom(SafeX - 120, 724)
            .Hidden()
            .Hotspot(new ep4_tower_safebox_2_react_Component());
        needle.State("IsTaken", .1f, [needle.Cue.Vanishes()]);
        // the view is still opening when it does
        var door = Hang(SafeX, 708, Ep4Observatory.SafeDoor());
        var hinge = SafeX + 82 * Picture.SizeAt(Picture.WallFoot);
        Point(0, 0, "GFX_SAFE_DOOR").State("Opens", 1.7f, [door.Cue.Seen(0, 1.6f, .01f).Swings(hinge, time => 1 - .9f * Easing.Between(time, .6f, 1.6f))]);
        Spawn<ep4_safebox>(SafeX - 120, 724);

        var opening = Stand(1740, Ep4Observatory.WayDown());
        Point(0, 0, "GFX_WAY_DOWN")
            .State("Opens", 1.6f, [opening.Cue.Seen(0, fade: .01f).Swings(1820, time => .02f + .98f * Easing.Between(time, .1f, 1.5f))])
            .State("IsCovered", .1f, [opening.Cue.Vanishes()]);
        Stand(1740, Ep4Observatory.WayDown(), "DOOR_TOWER_FINALROOM").Hidden().LeadsTo<ep4_finalRoom>().StandsOpen();
        Runs(new ep4_room_tower_Component { Spawpoints = Spawns });
    }

    void Dome()
    {
        Mass(.14f, "-9,-9 1929,-9 1929,620 -9,620", low: .58f);
        var ribs = new Cut()
            .Repeat(9, (cut, i) => cut.Line(16, $"{i * 270 - 1120},0 ~{i * 232 - 900},330 {i * 110 - 230},700"))
            .Repeat(3, (cut, i) => cut.Line(6, $"-1000,{90 + i * 170} ~0,{150 + i * 190} 1000,{90 + i * 170}"));
        Paste(960, 620, ribs, .1f);
        Mass(.3f, "-9,620 1929,620 1929,700 -9,700", low: .44f, Cover.Planks);
        Paving(Ground.Boards, "0,700 1920,700 1920,1080 0,1080", .46f, .24f, turn: 90);
        Murk(1000, 520, 1200, .8f);
        Gleam(SafeX + 30, 590, 640, 520, .9f, warm: true);
        Gleam(380, 560, 460, 420, .5f, warm: true);
        Inset(1160, 300, 0, Shutter, Night);
        Paste(960, 640, new Cut().Box(-970, 0, 1940, 16).Repeat(65, (cut, i) => cut.Box(i * 30 - 968, 14, 15, 12)), .08f);
        Outside(Ep4UpstairsMoods.Zenith, () => Ray("520,640 1240,640 1160,900 180,900", .8f, 0));
        Paste(SafeX + 170, 340, HangingLantern(30).Line(3, "0,0 0,560"), .05f, .7f);
    }

    void Night()
    {
        Mood = Ep4UpstairsMoods.Zenith;
        Heavens(900, 620, .5f, .9f, stars: 500);
        Paste(1000, 250, Ep4Stars.MilkyWay(), .75f, .8f);
        foreach (var (x, y, size) in new[] { (720, 250, 20), (880, 120, 14), (1040, 70, 24), (620, 400, 12), (1220, 380, 14) })
            Paste(x, y, Ep4Stars.Star(size), 0);
    }
}

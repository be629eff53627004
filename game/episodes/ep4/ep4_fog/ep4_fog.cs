namespace Lantern.Rooms;

/// <summary>Behind the gauze is another, and another: the boards run on through all of them to a night light, and Rirevezer waits on the way.</summary>
public sealed class ep4_fog : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep4OutdoorMoods.Gauze;
        Depth(back: 570, far: .2f, near: .84f, vanishing: 1620, tone: .3f);
        Backlight(1620, 480, 1800);
        Paving(Ground.Boards, "-9,556 1929,556 1929,1090 -9,1090", .96f, .5f);
        Gauzes();
        Gleam(1620, 510, 420, 380, .9f, warm: true);
        Paste(1620, 566, Stool().Put(Items.Lantern(lit: true), 0, Stool().Bounds().Bottom, 1.4f), .2f, .3f).Hotspot("INT_NIGHT_LIGHT").WithoutWalking();
        Walk = "120,760 900,690 1300,620 1540,574 1660,574 1500,700 1100,826 120,826";

        Spawn<ep4_veridovadeHouse>(300, 790);
        Person(1230, 690, Ep4Cast.Host, name: "ACT_RIREVEZERFOG").Flat().NotSaved();
        // It crosses the whole floor between the two men.
        var follow = new ep4_fog_trigger_fog_Component
        {
            wp_varaza1 = Point(960, 750),
            wp_rirevezer = Point(1590, 584),
            wp_varaza2 = Point(1570, 590),
        };
        Area("trigger_fog", 760, 120, follow).NotSaved();

        PictureGroup("fog2", () => Fog(-300, 1300, 1, 2)).OverPeople().Fades("Fog", 2.5f, 1, .2f).NotSaved();
        // it closes in, and then the night light goes out
        var (fog, dark) = (
            PictureGroup("fog1", () => Backlight(1620, 500, 3000)).OverPeople().Hidden().NotSaved(),
            BlackSheet("GFX_LIGHT_GOES_OUT", clear: true)
        );
        fog.State("Idle", 3, [fog.Cue.Fades(time => .95f * MathF.Min(time / 1.9f, 1)), dark.Cue.Fades(time => Easing.Between(time, 1.9f, 3))]);

        Runs(new ep4_room_fog_Component { Spawpoints = Spawns });
    }

    /// <summary>Each is drawn aside a little wider than the one behind it.</summary>
    void Gauzes()
    {
        var half = new Cut().Shape("-1,520 ~-110,380 ~-250,250 -310,190 ~-290,90 -300,0 -1500,0 -1500,1800 -1,1800");
        for (var fold = 0; fold < 6; fold++)
            half.Tone(-.05f)
                .Taper(22, 3, $"{-60 - fold * 90},900 ~{-130 - fold * 62},{440 + fold * 6} {-316 - fold * 8},196")
                .Taper(3, 16, $"{-318 - fold * 8},186 {-320 - fold * 34},0");
        var gauze = new Cut().Pair(half.Tone(-.16f).Line(9, "-308,190 -366,196"));
        foreach (var (size, tone) in new[] { (.34f, .92f), (.56f, .83f), (.9f, .73f), (1.45f, .62f), (2.3f, .49f), (3.7f, .3f) })
        {
            Paste(1620 - size * 60, 548 + size * 44, gauze, tone, size);
            Fog(480 + size * 20, 600 + size * 64, .7f, (int)(size * 10));
        }
    }
}

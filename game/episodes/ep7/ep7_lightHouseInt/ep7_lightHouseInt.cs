namespace Lantern.Rooms;

/// <summary>A round room like the inside of a lamp: the stair winds up over a small old man, whom his stove throws huge upon the wall.</summary>
public sealed class ep7_lightHouseInt : RoomScene
{
    protected override void Build()
    {
        PaintRoom();
        LitWay<ep7_lightHouseExt>(190, 716, DoorAjar(210, 470));
        Hang(1720, 716, PlankDoor())
            .Tone(.14f)
            .UsedFrom(1600, 740)
            .LeadsTo<ep7_lightRoom>(
                PlankDoor(open: true),
                new ep7_lightroom_door_Component
                {
                    THIS_SIDE = "DOOR_LIGHTHOUSEINT_LIGHTROOM",
                    OTHER_SIDE = "DOOR_LIGHTROOM_LIGHTHOUSEINT",
                    OPEN_SFX = "FX_DOOR_OPEN",
                }
            );
        Hang(560, 706, Ep7Tower.SoupStove()).Tone(.05f).UsedFrom(700, 750).Hotspot("INT_KEEPER_STOVE");
        Hang(1210, 704, Table(260, 150)).Tone(.06f);
        Hang(1250, 556, Items.Ribbon().Sized(.9f), "GFX_KEEPER_RIBBON").UsedFrom(1140, 736).PickUp("INV_RIBBON", "KEEPER_RIBBON_TAKEN");
        Hang(1440, 708, Ep7Tower.Pail()).Tone(.06f).UsedFrom(1540, 744).Hotspot("INT_KEEPER_DRIP");
        var drop = Hang(1440, 230, Ep7Tower.Drop())
            .Cue.Seen(0, 3, .05f)
            .Goes(time => new(1440, 230 + 410 * MathF.Pow(Math.Clamp((time - 2.3f) / .7f, 0, 1), 2)));
        Point(1440, 300).State("Idle", new Animation(6) { Loops = true, Cues = [drop] }).Raises("Idle", 3, "SFX_OIL_DROP");
        At(850, 712, Stool()).Flat();
        Point(860, 716, "KEEPER");
        Bystander(860, 716, Ep7HillsCast.Keeper, Facing.Right, Pose.Seated, "GFX_KEEPER")
            .Does(
                new Move("Opening-and-sitting", 3, Pose.Seated, Pose.Idle, Pose.Reach, Pose.Idle, Pose.Seated),
                new Move("Sit", .3f, Pose.Seated) { Then = "Idle" }
            )
            .Talks("ACT_KEEPER", "ep7_keeper")
            .AcceptsItems(
                "CMB_KEEPER",
                ("INV_BATTERY", "WRONG_BATTERY_KEEPER"),
                ("INV_GEAR", "WRONG_PART_KEEPER"),
                ("INV_OIL", "WRONG_PART_KEEPER"),
                ("INV_COIN", "WRONG_COIN_KEEPER")
            );

        // The double's walk ends where he then stands.
        var walkIn = Ep7HillsCast.Steps("Fake-zizuvuraz-enter", (-240, 0), (0, 0));
        Runs(
            new ep7_room_lightHouseInt_Component
            {
                SpawnPoints = Spawns,
                fake_zizuvuraz = Double(420, 750, SecondSeasonCast.zizuvuraz, "GFX_FAKE_ENTERING", Facing.Right, walkIn),
                Spawnt_Point_After = Point(420, 750),
                Delay_after_cts_start = 1,
                Delay_after_sit = .5f,
            }
        );
    }

    void PaintRoom()
    {
        Mood = Ep7Tower.Soup;
        Depth(back: 690, far: .78f, near: .86f, tone: .08f);
        Backlight(700, 560, 1300, .3f);
        Mass(.2f, "90,740 200,-9 1720,-9 1850,740", low: .36f, Cover.Stone);
        Mass(.46f, "330,710 400,-9 1520,-9 1590,710", low: .92f, Cover.Stone);
        Gleam(700, 560, 1100, 900, .6f, warm: true);
        Shadow(1040, 770, Ep7Tower.Keeper.Draw(Pose.Seated).Silhouette().Unlit(), 1.9f, 1.9f, lean: .06f, depth: .55f);
        Paving(Ground.Boards, "-9,740 ~330,704 ~960,680 ~1590,704 1929,740 1929,1090 -9,1090", .6f, .16f, turn: 90);
        Paste(690, 250, RoundWindow(100), .03f).UsedFrom(700, 750).Hotspot("INT_KEEPER_PORTHOLE");
        Paste(1980, 330, Treads(18, 50, 22).Put(Banister(900, 396, 110), 0, 10), .04f).Flip();
        Paste(1420, 220, new Cut().Line(16, "20,-4 20,30 60,60 60,240").Box(4, -10, 32, 12), .06f);
        Murk(900, 520, 1150, .7f);
        Particles(572, 490, Weather.Smoke(220));
        Walk = "150,726 1700,726 1780,820 150,820";
    }
}

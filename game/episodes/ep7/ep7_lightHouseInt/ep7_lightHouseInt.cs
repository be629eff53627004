/*
 * Builds the keeper's room: PaintRoom lays down walls, light and floor, then Build hangs the
 * doors, the leak, the furniture and the keeper, and last hands the room's graph its spawn points,
 * its double and its delays. The graphs find things by the names given here, such as GFX_KEEPER,
 * KEEPER_LEAK and INT_KEEPER_PAIL, so a name changed here has to change there as well.
 */
namespace Lantern.Rooms;

/// <summary>A round room with a stair wound through it like a spring: a small old man sits black before a great porthole, between its blue and the red of his stove.</summary>
public sealed class ep7_lightHouseInt : RoomScene
{
    protected override void Build()
    {
        PaintRoom();
        LitWay<ep7_lightHouseExt>(190, 716, DoorOnRain(210, 470));
        // The door's graph is given both ends of the passage, because it opens this door and the
        // one on the lamp room's side together.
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
        Hang(560, 712, Ep7Tower.SoupStove().Sized(1.35f)).Tone(.05f).UsedFrom(410, 750).Hotspot("INT_KEEPER_STOVE");
        Hang(1280, 704, Table(220, 150)).Tone(.06f);
        Hang(1290, 574, Items.Ribbon().Sized(.9f), "GFX_KEEPER_RIBBON").UsedFrom(1180, 736).PickUp("INV_RIBBON", "KEEPER_RIBBON_TAKEN");
        var pail = Hang(1440, 708, Ep7Tower.Pail()).Tone(.06f);
        // Drip and pail have the same outline and take turns: the pail starts hidden, and once
        // RIBBON_USED is set the room's graph disables the drip and enables the pail. Change one
        // outline and the other must follow.
        Spot("1395,600 1485,600 1485,708 1395,708")
            .UsedFrom(1540, 744)
            .Hotspot("INT_KEEPER_DRIP")
            .Refuses(("INV_CONTAINER", "BOTTLE_WITH_DRIP"), ("INV_RIBBON", "RIBBON_WITH_DRIP"))
            .Highlights(pail);
        Spot("1395,600 1485,600 1485,708 1395,708").UsedFrom(1540, 744).Hotspot("INT_KEEPER_PAIL").Highlights(pail).Hidden().TakesTurns();
        Spot("1370,120 1510,120 1510,330 1370,330").UsedFrom(1540, 744).Hotspot("INT_KEEPER_PIPE").Refuses(("INV_RIBBON", "RIBBON_WITH_PIPE"));
        // The drop hangs at y 230 until 2.3 seconds, then falls for .7. The square makes it gather
        // speed: at 2.65 seconds it is halfway in time but only a quarter of the way down, at
        // 332.5, and at 3 seconds it lands at 640.
        var drop = Hang(1440, 230, Ep7Tower.Drop())
            .Cue.Seen(0, 3, .05f)
            .Goes(time => new(1440, 230 + 410 * MathF.Pow(Math.Clamp((time - 2.3f) / .7f, 0, 1), 2)));
        // The sound is raised at 3 seconds, just as the drop lands; the loop then rests for
        // another 3. The room's graph answers the event by playing the sound.
        Point(1440, 300, "KEEPER_LEAK").State("Idle", new Animation(6) { Loops = true, Cues = [drop] }).Raises("Idle", 3, "SFX_OIL_DROP");
        At(850, 712, Stool()).Flat();
        Point(860, 716, "KEEPER");
        // On the first visit the room's graph plays Opening-and-sitting and then Sit by name. Sit
        // lasts .3 seconds and passes over into Idle by itself.
        Bystander(860, 716, Ep7HillsCast.Keeper, Facing.Right, Pose.Seated, "GFX_KEEPER")
            .Does(
                Ep7Habits.LooksOut,
                new Move("Opening-and-sitting", 3, Pose.Seated, Pose.Idle, Pose.Reach, Pose.Idle, Pose.Seated),
                new Move("Sit", .3f, Pose.Seated) { Then = "Idle" },
                Ep7Habits.PointsUp,
                Ep7Habits.PointsAway,
                Ep7Habits.Pedals,
                Ep7Habits.TastesAndPedals
            )
            .Talks("ACT_KEEPER", "ep7_keeper")
            .AcceptsItems("CMB_KEEPER");

        // The double steps out of the light in the doorway, and his walk ends where he then stands.
        var walkIn = Ep7HillsCast.Steps("Fake-zizuvuraz-enter", (-210, 0), (0, 0));
        var entering = Double(390, 750, SecondSeasonCast.zizuvuraz, "GFX_FAKE_ENTERING", Facing.Right, walkIn);
        // He starts invisible, so that the graph's fade of .4 seconds can bring him up while he
        // walks.
        entering.Prop!.Opacity = 0;
        // The double's walk and Spawnt_Point_After both end at 390, 750, so the player takes his
        // place without a jump. The two delays given here replace the graph's defaults of 2
        // seconds.
        Runs(
            new ep7_room_lightHouseInt_Component
            {
                SpawnPoints = Spawns,
                fake_zizuvuraz = entering,
                Spawnt_Point_After = Point(390, 750),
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
        Mass(.2f, "60,740 150,-9 1770,-9 1880,740", low: .4f);
        Mass(.66f, "320,720 370,-9 1560,-9 1610,720", low: .84f);
        // Ten courses, from y 60 to 636, numbered 0 to 9 by the whole division. The second
        // argument runs from -55.2 at the top to 13.92 at the bottom and changes its sign at y
        // 520.
        for (var y = 60; y < 700; y += 64)
            Paste(0, y, Ep7Tower.Course(y / 64, (y - 520) * .12f), .4f);
        Gleam(540, 560, 900, 900, .9f, warm: true);
        Gleam(1330, 600, 640, 460, .5f, warm: true);
        Paste(960, -30, Ep7Tower.WindingStair(), .05f);
        Paving(Ground.Boards, "-9,740 ~330,704 ~960,680 ~1590,704 1929,740 1929,1090 -9,1090", .6f, .16f, turn: 90);
        Murk(800, 460, 1400, .6f);
        Outside(Moods.Moonlight, () => Ray("760,690 1120,690 1300,880 620,880", .6f, 0));
        Paste(930, 450, Ep7Tower.Porthole(), .04f);
        Spot("780,250 1080,250 1130,400 730,400").UsedFrom(700, 750).Hotspot("INT_KEEPER_PORTHOLE");
        Paste(1420, 226, new Cut().Line(16, "20,-4 20,30 60,60 60,240").Box(4, -10, 32, 12), .06f);
        Gleam(540, 730, 700, 150, .7f, warm: true);
        Particles(576, 430, Weather.Smoke(220));
        // The UsedFrom points of this room lie between y 736 and 750, inside this band of 726 to
        // 820; whoever reshapes the floor has to keep them on it.
        Walk = "150,726 1700,726 1780,820 150,820";
    }
}

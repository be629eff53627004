/*
 * Builds the asylum hall: wall, stairs, the doors to other rooms, and a guard before the archive.
 * The guard exists twice, seated and standing, and the archive door twice, locked and open to use;
 * one of each pair starts hidden. Crossing the watched area makes its graph turn the seated guard
 * round and walk the player back. The room's graph chooses the guard from the story flags when it
 * arranges the room.
 */
namespace Lantern.Rooms;

/// <summary>The tiled hall: two iron stairs climb across a huge fanlight, and at the far end a guard sits under the archive's portcullis.</summary>
public sealed class ep5_hall : RoomScene
{
    static readonly Held paper = new(() => Ep5AsylumItems.Newspaper().Sized(1.2f));

    protected override void Build()
    {
        Mood = Ep5HillMoods.Gaslight;
        Depth(back: 690, far: .62f, near: .8f, vanishing: 800, tone: .1f);
        Backlight(800, 260, 1200, .46f);
        TiledWall();
        Stairs();
        LitWay<ep5_frontyard>(96, 690, DoorAjar());
        Stand(300, Ep5Hill.NamedDoor("DOCTOR")).LeadsTo<ep5_zizuvurazOffice>(Ep5Hill.NamedDoor("DOCTOR", open: true));
        Stand(800, Ep5Hill.IronDoors()).Size(.84f).LeadsTo<ep5_recreationWard>(Ep5Hill.IronDoors(open: true));
        Hang(1030, 560, Ep5Hill.HouseRules()).UsedFrom(1140, 730).Hotspot("INT_HALL_RULES");
        // Two doors stand in the same place. This one refuses with ARCHIVE_WATCHED; the next
        // starts hidden and leads through. They have different names so that graphs can swap them,
        // and they should not both be shown at once.
        Stand(1700, Ep5Hill.NamedDoor("ARCHIVE"), "DOOR_HALL_ARCHIVE_FAKE").LeadsTo<ep5_archive>(null, Locked("ARCHIVE_WATCHED"));
        Stand(1700, Ep5Hill.NamedDoor("ARCHIVE"), "DOOR_HALL_ARCHIVE").Hidden().LeadsTo<ep5_archive>(Ep5Hill.NamedDoor("ARCHIVE", open: true));
        Guards();

        // the area spans the whole depth; he is addressed, and sends people back, on its near side
        var watched = Area(
            "TRG_HALLGUARD",
            1460,
            80,
            new ep5_hall_trigger_hallGuard_Component { HallGuardFloatingText = Text(1330, 430, 44, autohide: true), WayPoint = Point(1170, 770) }
        );
        // The room's graph gets the watched area itself, because it disables it once
        // NEWSPAPER_GIVEN is set.
        Runs(new ep5_room_hall_Component { Spawn_Points = Spawns, Trigger_hallGuard = watched });
    }

    void TiledWall()
    {
        // The wall is built in layers: the full tiled face, a darker band along its foot, and a
        // thin dark line that covers the seam between them at about 610.
        Mass(.66f, "0,350 1920,350 1920,690 0,690", low: .86f, Cover.Tiles);
        Mass(.5f, "0,610 1920,610 1920,690 0,690", cover: Cover.Tiles);
        Mass(.1f, "0,602 1920,602 1920,612 0,612");
        Paving(Ground.Tiles, "0,690 1920,690 1920,1080 0,1080", .74f, .36f);
        Murk(860, 440, 1250, .85f);
        Paste(800, 340, Ep5Hill.Fanlight(440, 14), .06f);
        Ray("420,690 1180,690 1420,900 180,900", .35f, .1f);
        Gleam(1420, 500, 700, 600, .6f, warm: true);
        Gleam(1720, 200, 640, 480, .7f);
    }

    void Stairs()
    {
        // One flight is drawn twice from the same point, the second time mirrored, which makes the
        // two cross.
        Paste(800, 344, Ep5Hill.IronStairs(20, 40, 18), .02f);
        Paste(800, 344, Ep5Hill.IronStairs(20, 40, 18), .02f).Flip();
        // The landing runs from 420 to 1180, 380 to each side of 800, so the posts at 470 and 1130
        // stand under its ends.
        Paste(800, 356, new Cut().Box(-380, 0, 760, 20), .02f);
        foreach (var x in new[] { 470, 1130 })
            Paste(x, 692, new Cut().Box(-9, 0, 18, 480).Box(-18, 0, 36, 50).Put(Ep5Hill.GasGlobe(60), 0, 470, .8f), .03f);
        Paste(1500, 690, Ep5Hill.Bars(440, 630).Box(-8, 0, 16, 700), .02f);
        Paste(1440, 692, Ep5Hill.GasGlobe(), .03f, .7f);
    }

    /// <summary>
    /// Makes both guards, the seated one with all his moods and the standing one hidden. The hall's
    /// other graphs call for Guarding, GuardingLookingBack and Standing by name.
    /// </summary>
    void Guards()
    {
        // The poses are copies of Seated with a few values changed, so a change to Seated shows in
        // all of them.
        var nodding = Pose.Seated with { Nod = 14 };
        var reading = Pose.Seated with { Nod = 20, Lean = 4, NearHand = new(70, -50), FarHand = new(84, -44), Holds = paper };
        At(1340, 712, Chair()).Flip().Flat();
        var seated = Bystander(1324, 716, Ep5Cast.HallGuard, Facing.Left, Pose.Seated, "ACT_HALLGUARD")
            .Keeps(
                new("Guarding", 9, Pose.Seated, Pose.Seated, Pose.Seated, Pose.Seated, nodding, nodding with { Lean = 4, Nod = 26 }, Pose.Seated)
                {
                    Loops = true,
                },
                new("GuardingLookingBack", .4f, Pose.Seated with { Back = 1 }),
                new("TakesNewspaper", 3, reading with { Nod = 6 }, reading with { Nod = 10 }) { Loops = true },
                new("Distracted", 7, reading, reading, reading with { Nod = 12 }, reading with { Nod = 12 }, reading with { FarHand = new(58, -30) })
                {
                    Loops = true,
                },
                new("Standing", .4f, Pose.Idle)
            );
        // Both guards carry the same talk graph, which picks the dialogue by flag and not by the
        // guard it sits on.
        seated.Talks("ACT_HALLGUARD", "ep5_Hallguard", new ep5_hall_hallguard_actor_Component());
        (string, string)[] replies = [("INV_MEDAL", "GUARD_WITH_MEDAL"), ("INV_LOCKERKEY", "GUARD_WITH_KEY"), ("INV_PICTURES", "DRAWINGS_WITH_GUARD")];
        seated.AcceptsItems("CMB_HALLGUARD", replies);
        var standing = Bystander(1250, 724, Ep5Cast.StandingGuard, Facing.Left, name: "ACT_HALLGUARD2").Hidden();
        standing.Talks("ACT_HALLGUARD2", "ep5_hallguard_standing", new ep5_hall_hallguard_actor_Component());
        // He answers to the seated guard's three items and two more, so a reply added to the
        // shared list reaches both.
        standing.AcceptsItems("CMB_HALLGUARD2", [.. replies, ("INV_PENDANT", "WRONG_PENDANT_CMB_HALLGUARD"), ("INV_THING", "WRONG_THING_CMB_HALLGUARD")]);
    }
}

/*
 * Sets up a remembered schoolroom for a cutscene driven by the room's graph. The walls, windows
 * and bowed pupils are scenery, while the shadow, Zavavir and the boy who sits apart get moves
 * that the graph starts by name. Build also gives the graph the point Zavavir walks to.
 */
namespace Lantern.Rooms;

/// <summary>The morning after: crows look in on a bowed class, and the shadow of a pointing boy crosses the wall to the one who sits apart.</summary>
public sealed class ep3_classroomRMB : RoomScene
{
    /// <summary>
    /// Zavavir and his shadow on the wall take this same pose, so they point alike.
    /// </summary>
    static readonly Pose pointing = Pose.Reach with { NearHand = new(132, -6) };

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 640, far: .68f, near: .96f, vanishing: 800, tone: .1f);
        Backlight(1400, 300, 1200, .2f);
        Paving(Ground.Boards, "-9,630 1929,630 1929,1090 -9,1090", .6f, .36f, turn: 30);
        var front = WallAlong("700,640 -100,800", 1500, .4f, .12f, Cover.Planks, wainscot: 130);
        var side = WallAlong("700,640 2000,690", 1500, .8f, .5f, Cover.Planks, wainscot: 130);
        Hang(front, .5f, 330, Ep3Memories.Blackboard());
        foreach (var (i, along) in new[] { .5f, .76f }.Index())
        {
            Shine(side, along, 290, GothicWindow(300, 600), reach: .45f, aside: -.2f, power: .8f);
            Hang(side, along, 290, Ep3Memories.CrowWindow(i + 1));
        }
        // Rises and the Points move are both given .4, so shadow and arm come up together; keep
        // them equal.
        Hang(850, 646, People.YoungZavavir.Draw(pointing).Silhouette().Sized(3.1f), "PointingShadow")
            .Tone(.2f)
            .NotSaved()
            .Fades("Rises", .4f, 0, .6f)
            .Fades("Sinks", 1.5f, .6f, 0);

        foreach (var (x, nod) in new[] { (960, 26), (1090, 34), (1220, 22) })
            At(x, 680, SchoolDesk().Put(People.Boy.Draw(Pose.Seated with { Nod = nod })).Silhouette(.08f)).Flip();

        Walk = "300,740 1700,740 1700,835 300,835";
        Bystander(470, 770, Ep3Cast.student1).Speaks();
        Person(720, 776, Ep3Cast.zavavir, Facing.Left, name: "gfx_zavavirrmb")
            .Does(new Move("Points", .4f, Pose.Idle, pointing) { Facing = Facing.Right })
            .Speaks();
        At(1500, 774, SchoolDesk()).Flip().Flat();
        Bystander(1500, 778, Ep3Cast.varazaRmb, Facing.Left, Pose.Seated with { Rise = 20 }, "gfx_varazaRmb")
            .Does(new Move("VarazaRmbIdleUpRight", 1, Pose.Seated with { Rise = 20, Nod = 24 }) { Facing = Facing.Left })
            .Speaks();
        Flash(white: true);
        // Zavavir stops here on his way to the seat at 1500, 210 short of it.
        Runs(new ep3_room_classroomRMB_Component { wp_zavavir = Point(1290, 790) });
        Remembered();
    }
}

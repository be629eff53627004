namespace Lantern.Rooms;

/// <summary>The school's door stands wide open on the day; the young monsignor stands before it, and a small boy in the bar of its light.</summary>
public sealed class ep3_schoolHallRMB : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 640, far: .62f, near: .84f, vanishing: 560, tone: .08f);
        Backlight(620, 400, 1200, .2f);
        Mass(.04f, "-9,-9 1929,-9 1929,642 -9,642", low: .4f, Cover.Stone);
        Paving(Ground.Tiles, "-9,640 1929,640 1929,1090 -9,1090", .42f, .26f, turn: 45);
        Gleam(620, 400, 1300, 1100, .6f);

        // the stairs to the room in which he will stay
        Mass(.5f, "1330,640 1330,200 ~1400,60 1560,-30 ~1720,60 1790,200 1790,640", low: .7f);
        Flight("1440,330 1700,330", "1330,640 1790,640", 14, .8f, .52f);
        Paste(1570, 300, GothicWindow(130, 220).Unlit(), .4f);
        Murk(700, 450, 1500, .75f);
        Paste(930, 440, Ep3Memories.Pegs(), .06f, .9f);
        Gleam(1110, 110, 460, 420, .6f);
        Paste(1110, 0, ClockBell(), .02f, .8f);
        Paste(1110, 170, Rope(130).Muted(), .02f);
        Ray("460,640 780,640 1560,900 420,900", .9f, .45f);
        Paste(620, 640, Ep3Memories.SchoolDoor(), .08f, .94f);

        Walk = "300,650 1800,650 1800,835 300,835";
        Person(640, 720, Ep3Cast.monsignorYoung).Speaks();
        Bystander(960, 790, Ep3Cast.varazaRmb, Facing.Left, Pose.Idle with { Nod = -14 }).Speaks();
        Flash(white: true);
        Runs(new ep3_room_schoolHallRMB_Component { wp_monsignor = Point(1440, 660) });
        Remembered();
    }
}

using static Lantern.Art.Ep6Underground;

namespace Lantern.Rooms;

/// <summary>From the back of the fireplace a thread of steps goes down to a throat of rock, ring behind ring.</summary>
public sealed class ep6_tunnel : RoomScene
{
    protected override void Build()
    {
        Mood = Salt;
        Depth(back: 400, far: .5f, near: .62f, tone: .08f);
        Backlight(480, 560, 1100);
        for (var ring = 0; ring < 6; ring++)
            Mass(.68f - ring * .13f, Grotto(440 + ring * 44, 190 + ring * 96, 380 - ring * 74, 700, 30 + ring), low: .8f - ring * .14f);
        Paving(Ground.Plain, "-9,700 1929,700 1929,1080 -9,1080", .3f, .06f);
        Ray("330,700 560,700 1500,900 200,900", .8f, 0);
        Ray("1650,200 1650,410 1180,740 1060,560", .3f, .05f, warm: true);
        Mass(.03f, "1100,790 1150,750 1580,440 1929,420 1929,1080 1000,1080");
        for (var step = 0; step < 12; step++)
        {
            var (x, y) = (1560 - step * 38, 426 + step * 27);
            Mass(.74f - step * .03f, $"{x},{y} {x + 76},{y} {x + 66},{y + 9} {x - 10},{y + 9}");
        }
        Mass(.7f, "1590,400 1800,400 1816,414 1574,414");
        Paste(150, 840, Stalagmites(420, 330, 5), .02f);
        Walk = "360,706 1130,706 1580,400 1780,400 1780,428 1610,428 1150,756 1080,790 380,790";

        // he goes left into the maze, whose first room he enters from the right
        var fireback = new Cut()
            .Box(-96, 0, 192, 270)
            .Flame.Shape("-76,0 -76,200 ~0,246 76,200 76,0")
            .Deep.Repeat(5, (bars, i) => bars.Box(i * 14 + 14, 0, 5, 50 - i % 2 * 12))
            .Shade.Box(30, 0, 46, 210)
            .Lamp(0, 100, 300, .4f);
        Paste(1700, 400, fireback, .14f).UsedFrom(1690, 410).LeadsTo<ep6_cliffHouseInt>().StandsOpen();
        Paste(440, 700, Cleft(), .3f, .8f).UsedFrom(440, 716).LeadsTo<ep6_maze>().StandsOpen();
        var page = new Cut().Pale.Shape("-60,0 50,-6 74,30 -30,38").Shade.Line(2, "-30,10 10,8").Line(2, "-22,20 6,18").Body.Put(Rock(50, 36, 2), 34, 12);
        At(860, 760, page, "INT_TUNNEL_NOTE").Size(1.3f).Flat().UsedFrom(950, 756).Hotspot(new ep6_tunnel_int_note_Component());
        Runs(new ep6_room_tunnel_Component { SpawnPoints = Spawns });
    }
}

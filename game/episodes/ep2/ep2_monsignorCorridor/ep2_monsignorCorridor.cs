/*
 * Builds the moonlit corridor in layers: the night sky first, then the wall that is pierced to
 * show it, then doors, furniture and crows. Walls and CrowComes both place things by the windows
 * array, so moving a window there moves its light, its opening, its crow and its trigger together.
 * Each crow waits hidden until the graph on its trigger enables it by name and puts it into the
 * Lands state.
 */
namespace Lantern.Rooms;

/// <summary>Three great windows full of moon, and at the end a small door at the bottom of many arches. A crow comes to each window that he passes.</summary>
public sealed class ep2_monsignorCorridor : RoomScene
{
    const int Length = 2900;
    const float Foot = 690;
    const float Sill = 200;
    const float CellDoorX = 2560;

    static readonly float[] windows = [720, 1230, 1740];

    readonly Cut calling = Crow(Bird.Calls);
    readonly Cut perched = Crow(Bird.Stands);
    /// <summary>
    /// The .2 pose comes twice, so that the wings pass through it both into and out of the -.8 one.
    /// </summary>
    readonly Cut[] wings = [FlyingCrow(), FlyingCrow(.2f), FlyingCrow(-.8f), FlyingCrow(.2f)];

    protected override void Build()
    {
        (Mood, Width) = (Moods.Moonlight, Length);
        Depth(back: Foot, far: .76f, near: .9f, tone: .1f);
        Glare = .2f;
        Night();
        Parallax(.35f);
        Walls();

        Doorway<ep2_hall>(200).UsedFrom(340, 716);
        Spawn<ep2_monsignorRmb>(420, 760);
        Stand(CellDoorX, Ep2Cloister.CellDoor()).UsedFrom(CellDoorX - 140, 712).LeadsTo<ep2_monsignor>(Ep2Cloister.CellDoor(open: true));
        At(2100, 704, Ep2Cloister.Bench()).Hotspot("INT_PUNISHMENT_BENCH").UsedFrom(1890, 730);
        At(2730, 740, Ep2Cloister.SupperTray()).Hotspot("INT_MONSIGNORS_TRAY").UsedFrom(2590, 750);

        CrowComes(1, new ep2_monsignorCorridor_trigger_window1_Component());
        CrowComes(2, new ep2_monsignorCorridor_trigger_window2_Component());
        CrowComes(3, new ep2_monsignorCorridor_trigger_window3_Component());
        Walk = $"110,704 {Length - 110},704 {Length - 110},835 110,835";
        Runs(new ep2_room_monsignorCorridor_Component { Spawpoints = Spawns });
    }

    void Night()
    {
        Heavens(1100, 480, .5f, .92f, stars: 60);
        Paste(1130, 270, new Cut().Oval(0, 0, 150), 1);
        Hill(.7f, $"0,500 ~500,450 ~1100,500 ~1700,440 {Length},500");
        Paste(620, 600, Tree(560, 7, .1f, 6), .52f);
        Paste(1640, 620, Tree(620, 12, -.1f, 6), .5f);
    }

    void Walls()
    {
        Mass(.08f, $"-9,-9 {Length + 9},-9 {Length + 9},{Foot} -9,{Foot}", low: .5f, Cover.Plaster);
        var wall = WallAlong($"0,{Foot} {Length},{Foot}", 40, .2f, .2f);
        Paving(Ground.Slabs, $"0,{Foot} {Length},{Foot} {Length},1080 0,1080", .4f, .2f);
        Gleam(250, 520, 620, 800, .4f);
        var window = Ep2Cloister.Window();
        foreach (var x in windows)
        {
            Paste(x, Foot - 110, Ep2Cloister.Splay(), .58f, .88f);
            // The light slants away from x 1130, where Night pastes its large oval: the window at
            // 720 gets about -.19, the one at 1230 about .05 and the one at 1740 about .28.
            Shine(wall, x / Length, Sill, window, reach: .42f, aside: (x - 1130) / 2200, power: .75f);
            Hang(wall, x / Length, Sill, window).Tone(.04f);
            Pierce(wall, x / Length, Sill, window);
        }
        Outside(Moods.Tallow, () => Paste(CellDoorX, Foot, Ep2Cloister.Portal(), .2f, .86f));
        Gleam(2120, 620, 620, 420, .45f);
        Gleam(CellDoorX, Foot + 30, 760, 170, .7f, warm: true);
    }

    /// <summary>Each is larger than the last, and has flown a little further.</summary>
    void CrowComes(int window, GraphComponent graph)
    {
        const float Lands = .6f;
        // Windows are counted from 1 and the array from 0: window 1 takes 720 and puts its crow at
        // x 730. The height is the sill's, scaled to the size things have at the foot of the wall.
        var (x, y) = (windows[window - 1] + 10, Foot - Sill * Picture.SizeAt(Foot));
        var crow = Hang(x, y, calling, $"window{window}").Size(1.6f + window * .6f).Flip().Tone(0).Hidden();
        crow.Loops("Idle", 3 + window, [calling, .. Enumerable.Repeat(perched, 6)]);
        // The crow comes down from 40 to the right and 150 above. It beats its wings until .55,
        // and for the last .05 of the landing shows the calling picture, which is also the first
        // one of Idle.
        crow.State(
            "Lands",
            Lands,
            [crow.Cue.Looks(time => time < Lands - .05f ? Cue.InTurn(wings, time * 14) : calling).Goes((0, x + 40, y - 150), (Lands, x, y))]
        );
        crow.Then("Lands", "Idle");
        crow.UsedFrom(x - 180, 730).Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "WINDOW_CROW_DESC" });
        // The trigger lies before the window on the way from the hall: for window 1 it is placed
        // at 520, while the crow lands at 730.
        Area($"trigger_window{window}", x - 210, 60, graph);
    }
}

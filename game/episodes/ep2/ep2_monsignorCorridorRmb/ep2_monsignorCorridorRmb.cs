/*
 * Builds the remembered corridor around one vanishing point, DoorX, on which the portal and the
 * cell door stand. Both doors are made as pairs in one place, open and closed, and the graphs
 * change them by enabling and disabling the named halves. The room graph shuts the door behind the
 * boy, and the reaction on DoorToMonsignor opens the one before him.
 */
namespace Lantern.Rooms;

/// <summary>The same corridor as a boy saw it: endless, sunny, and all of it pointing at one door. Nothing is saved: the memory always plays from its start.</summary>
public sealed class ep2_monsignorCorridorRmb : RoomScene
{
    const float Far = 560;
    const float DoorX = 850;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: Far, far: .44f, near: 1, vanishing: DoorX, tone: .14f);
        Backlight(1500, 260, 1400, .2f);
        Bays("660,560 660,270 ~716,136 ~850,80 ~984,136 1040,270 1040,560", 1500, 6, .8f, .36f);
        Paving(Ground.Slabs, "660,560 1040,560 2100,1080 -400,1080", .7f, .26f);
        var left = WallAlong("660,560 -160,900", 700, .84f, .3f, Cover.Plaster, wainscot: 150);
        var right = WallAlong("1040,560 2000,960", 860, .42f, .12f, Cover.Plaster, wainscot: 150);
        Paste(DoorX, Far, Ep2Cloister.Portal(), .2f, .52f);
        Windows(right);

        // The open and the closed panel share one place. DoorFallsShut hides the first and shows
        // the second, so both names must match the ones used there.
        Hang(left, .8f, 0, PanelDoor(open: true), "MonsignorCorridorMemories-door2opened").NotSaved();
        Hang(left, .8f, 0, PanelDoor(), "MonsignorCorridorMemories-door2closed").Hidden().NotSaved();
        Spawn<ep2_hall>(300, 770);

        Hang(left, .4f, 400, Lettering("SILENCE", 150, dark: true)).Tone(.4f).Hotspot("INT_SCHOOL_MOTTO").UsedFrom(660, 720);
        At(610, 622, Ep2Cloister.Bench());
        Person(500, 668, Regulars.Roro with { IsExtra = true }, Facing.Right, Pose.SittingOnFloor).Talks("ACT_RORO", "ep2_roro_remember").UsedFrom(690, 676);

        // he opens it standing at its right
        Stand(DoorX, Ep2Cloister.CellDoor(open: true)).Size(1.2f);
        // The way into the cell covers 790 to 910 across and 300 to 560 down. It starts hidden, so
        // the boy can't pass until the door's reaction has run.
        Spot($"{DoorX - 60},300 {DoorX + 60},300 {DoorX + 60},{Far} {DoorX - 60},{Far}").LeadsTo<ep2_monsignorRmb>().Hidden().NotSaved();
        // This closed door stands over the open one at the same size, so disabling it is enough to
        // make the door look opened.
        Stand(DoorX, Ep2Cloister.CellDoor(), "DoorToMonsignor")
            .Size(1.2f)
            .NotSaved()
            .Hotspot("INT_DOOR_TO_MONSIGNOR", new ep2_monsignorCorridorRmb_react_door_monsignorcorridor_monsignorrmb_Component())
            .UsedFrom(DoorX + 80, Far + 10);

        Walk = "760,566 1010,566 1620,835 120,835 560,640 760,640";
        Flash();
        Flash("Flash_rmb", white: true);
        Runs(new ep2_room_monsignorCorridorRmb_Component { Spawpoints = Spawns, wp_entrance = Point(800, 806) });
        Remembered();
    }

    void Windows(Flank wall)
    {
        var window = Ep2Cloister.Window();
        // These three places must agree with the three windows hung below, or the light would fall
        // beside the glass.
        foreach (var along in new[] { .2f, .52f, .82f })
            Shine(wall, along, 190, window, reach: .95f, power: .85f);
        Hang(wall, .2f, 190, window);
        Hang(wall, .52f, 190, window);
        Hang(wall, .82f, 190, Ep2Cloister.WindowOnRoad()).Hotspot("INT_SCHOOL_WINDOW").UsedFrom(1300, 780);
    }
}

namespace Lantern.Rooms;

/// <summary>The cellar under the hatch, where the scenery of a play is stored; its far wall is newer than the rest.</summary>
public sealed class ep4_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(300, 200, 1200, .7f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(260, Ladder()).LeadsTo<ep4_backyard>().StandsOpen();
        Stand(680, Canvases()).Hotspot("INT_SCENERY");

        // he can't reach the drawers or the wall without crossing it
        Area("trigger_ring", 900, 100, new ep4_basement_trigger_ring_Component()).TriggeredOnlyBy("Player");
        var drawers = Stand(1220, Dresser());
        Spot("1120,430 1320,430 1320,615 1120,615").Hotspot("INT_DRAWERS", new ep4_basement_drawers_react_Component()).Highlights(drawers);
        Hang(1220, 540, Crate(90), "scn_drawer_open").Hidden();
        Stand(1660, Brickwork()).Hotspot("INT_CELLAR_WALL");

        LitBy(Ep4Cast.varazaLamp);
        Runs(new ep4_room_basement_Component { Spawpoints = Spawns });
    }
}

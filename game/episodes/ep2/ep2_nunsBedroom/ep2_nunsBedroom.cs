namespace Lantern.Rooms;

/// <summary>The nuns' dormitory: three narrow beds, the medicine shelf, and the window at which Sister Judith stands.</summary>
public sealed class ep2_nunsBedroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Midnight;
        Backlight(1550, 330, 1400, .84f);
        Floor();
        Wall(Cover.Plaster);

        Doorway<ep2_firstFloorCorridor>(240);
        At(720, 660, IronBed()).Hotspot("INT_NUNS_BEDS");

        Hang(1150, 400, Shelf(220));
        var morphine = Hang(1150, 396, Ep2Items.Morphine().Sized(.8f), "gfx_morphine");
        morphine.Hotspot("INT_MORPHINE", new QEV_interactive_inspect_Component { SENTENCE = "MORPHINE_ON_SHELF" });
        morphine.Hotspot("INT_MORPHINE2", new ep2_nunsBedroom_react_morphine_Component()).Hidden();

        var window = Hang(1680, 500, SashWindow(210, 380)).UsedFrom(1720, 740);
        window.Hotspot("INT_NUNS_WINDOW");
        window.LeadsTo<ep2_window>().StandsOpen().Hidden();

        Person(1470, 660, Ep2Cast.sisterJudith, Facing.AwayRight, name: "SISTER_JUDITH_NB")
            .UsedFrom(1330, 690)
            .Talks("ACT_SISTERJUDITH_NB", "ep2_sister_judith")
            .AcceptsItems(
                "CMB_SISTERJUDITH",
                ("INV_MUSICBOX", "MUSICBOX_ON_JUDITH"),
                ("INV_LUCKYCOIN", "COIN_ON_JUDITH"),
                ("INV_POSTCARD", "POSTCARD_ON_JUDITH")
            );
        Obstacle("NavObstacle", "1420,631 1520,631 1520,672 1420,672").NotSaved();
        Point(1470, 660, "LOOK_AT_SISTERJUDITH");
        Point(1180, 800, "wp_cs");

        // she goes out behind this piece of wall
        Point(240, 640, "wp_nun");
        Hang(240, 615, PanelDoor(), "fg_wall").OverPeople().Hidden();

        var agnes = Bystander(560, 790, Ep2Cast.sisterAgnes, Facing.Right, Pose.Praying, "gfx_agnes_praying");
        Group("ACT_AGNES_NB", agnes, agnes.Talks("ACT_AGNES_PRAYING", "", new ep2_nunsBedroom_actor_logic_sister_agnes_Component())).Hidden();

        Runs(new ep2_room_nunsBedroom_Component { Spawpoints = Spawns, AGNES_FT = Text(600, 400, autohide: true) });
    }
}

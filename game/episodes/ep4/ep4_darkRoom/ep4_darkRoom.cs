namespace Lantern.Rooms;

/// <summary>A photographer's dark room with a sink, a bulb on a long flex and a painting of rats: by white light, by his lamp, and in red.</summary>
public sealed class ep4_darkRoom : RoomScene
{
    // One screen wide: the camera does not follow when his figure is exchanged.
    protected override void Build()
    {
        Paint(Moods.Tallow, .8f);
        PictureGroup("background-white-light", () => Paint(Moods.Tallow, .95f));
        PictureGroup("background-lamp", () => Paint(Moods.Cellar, .7f)).Hidden();
        PictureGroup("background-red", RedLight).Hidden();
        At(900, 720, new Cut().Deep.Oval(0, 0, 200, 14), "shadows").Flat();

        Doorway<ep4_firstFloorCorridorEast>(220);
        Obstacle("NavObstacle_darkRoom", "60,690 340,690 340,730 60,730").Hidden();
        Painting();
        Bulb();
        Bench();
        Tray();

        At(960, 800, Ep4DarkRoom.Rats(0), "rats").Flat().Loops("Idle", .3f, Ep4DarkRoom.Rats(0), Ep4DarkRoom.Rats(1), Ep4DarkRoom.Rats(2)).Hidden().NotSaved();
        Front(1860, 1090, Canvases(), "foreground-darkRoom");
        Front(1860, 1090, Canvases(), "foreground-darkRoomRed").Hidden();
        LitBy(Ep4Cast.varazaLamp).Called("lamplight-darkRoom").NotSaved();
        Hang(960, 780, Ep4Items.Picture().Sized(6.4f), "picture-detail").Tone(.1f).FixedToCamera().OverAll().Hidden();
        BlackSheet("Blackscreen")
            .Fades("BlackFadeOut", .6f, 0, 1)
            .Fades("BlackFadeIn", 1, 1, 0)
            .Fades("BlackIdle", .1f, 1, 1)
            .Fades("BlackSuperBlink", .4f, 1, 0)
            .Hidden();
        Point(960, 540, "wp_cameraFocus");

        Runs(new ep4_room_darkRoom_Component { Spawpoints = Spawns });
    }

    void Paint(Mood mood, float light)
    {
        Mood = mood;
        Backlight(900, 320, 1200, light);
        Floor(Ground.Tiles);
        Wall(Cover.Planks);
    }

    void RedLight()
    {
        Paint(Moods.Plush, .85f);
        Hang(900, 350, Ep4Items.Bulb(red: true).Sized(.7f));
    }

    void Painting()
    {
        var painting = Hang(560, 400, Ep4DarkRoom.Supper(guests: true));
        painting.Hotspot("INT_PAINTING_1");
        painting.Hotspot("INT_PAINTING_2").Hidden();
        painting.Hotspot("INT_PAINTING_3").Hidden();
        Hang(560, 400, Ep4DarkRoom.Supper(guests: false), "empty-rats-picture").Hidden();
    }

    // By lamplight he reaches only 418 pixels from his feet: the target has to come down to y = 440, to be found from the whole floor.
    void Bulb()
    {
        var under = Point(830, 650, "RP_LIGHTBULB");
        Hang(900, 300, Ep4DarkRoom.BulbHolder());
        Spot("840,240 960,240 960,440 840,440")
            .UsedFrom(830, 650)
            .AcceptsItems("CMB_LIGHTBULB", ("INV_LIGHTBULB", "BULB_STILL_WHITE"), ("INV_LAMP", "LAMP_ON_HOLDER"));
        Hang(900, 350, Ep4Items.Bulb(red: false).Sized(.7f), "INT_LIGHTBULB")
            .UsedFrom(830, 650)
            .Hotspot(new ep4_darkRoom_lightbulb_react_Component { RP_LIGHTBULB = under });
    }

    void Bench()
    {
        Stand(1640, Table(300));
        Hang(1570, 490, Items.Page(), "INT_NOTE_DARKROOM").Hotspot(new ep4_darkRoom_note_inspect_Component());
        var cyanide = Hang(1720, 490, Ep4Items.Cyanide(), "scn_cyanide-original").Hotspot("INT_CYANIDE", new ep4_darkRoom_cyanide_react_Component());
        cyanide.Highlights(Hang(1720, 490, Ep4Items.Cyanide(), "scn_cyanide").Hidden());
    }

    void Tray()
    {
        var sink = Stand(1200, Ep4DarkRoom.Trough()).UsedFrom(1070, 650);
        sink.Hotspot("INT_SINK");
        sink.Hotspot("INT_SINK_PLATE", new ep4_darkRoom_sink_plate_Component()).Hidden();
        sink.Hotspot("INT_SINK_FINISHED").Hidden();
        sink.AcceptsItems("CMB_SINK", ("INV_LIGHTBULB", "BULB_IN_SINK"));
        Hang(1190, 512, new Cut().Deep.Shape("-50,0 50,0 60,22 -40,22"), "scn_sink_plate").Hidden();
        Hang(1200, 510, new Cut().Sky.Box(-4, 0, 8, 80), "tap-water-blue").Hidden().NotSaved();
        Hang(1200, 510, new Cut().Accent.Box(-4, 0, 8, 80), "tap-water-red").Hidden().NotSaved();
        Hang(1200, 450, Ep4DarkRoom.Tap())
            .UsedFrom(1090, 650)
            .Hotspot("INT_WATER_TAP", new ep4_darkRoom_water_tap_react_Component { ep4_lightbulbExplodes = Point(1090, 650) });
    }
}

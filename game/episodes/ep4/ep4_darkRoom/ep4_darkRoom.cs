/*
 * Builds one garret in three lights, with the things he uses in it. Garret paints it for white
 * light and for lamplight, and RedLight calls it again and adds to it; each result is a named
 * group, and the white one alone is visible at first. Painting, Bulb, Bench and Tray lay out the
 * objects, many as hidden variants in the same place, to be exchanged by name. Photograph builds
 * the close-up that DarkRoomGraph.ThinkOverPlate shows.
 */
namespace Lantern.Rooms;

/// <summary>Under the roof, one bulb throws a cone on a sink, and a huge camera looks on: by white light, by his lamp, and in red.</summary>
public sealed class ep4_darkRoom : LampRoom
{
    /// <summary>
    /// The cone of light, the holder and both bulbs follow this x, but the outline of the bulb's
    /// spot is written out as 800 to 920, 60 to each side, and does not.
    /// </summary>
    const float BulbX = 860;
    const string SinkOutline = "965,500 1255,500 1255,640 965,640";

    // One screen wide: the camera does not follow when his figure is exchanged.
    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Sepia;
        Depth(back: 650, far: .8f, near: 1, vanishing: 900, tone: .1f);
        Backlight(BulbX, 280, 1200, .1f);
        PictureGroup("background-white-light", () => Garret(Ep4UpstairsMoods.WhiteBulb, bulb: true)).SharesSavedState();
        PictureGroup("background-lamp", () => Garret(Moods.Cellar, bulb: false)).Hidden();
        PictureGroup("background-red", RedLight).Hidden();
        Hang(1110, 690, new Cut().Shade.Shape("-190,44 190,44 330,0 -150,0"), "shadows");
        Walk = "110,690 1330,690 1560,700 1560,835 80,835";

        Doorway<ep4_firstFloorCorridorEast>(170).UsedFrom(300, 700);
        Obstacle("NavObstacle_darkRoom", "60,720 240,720 240,760 60,760").Hidden();
        Spot("1000,130 1560,130 1560,330 1000,330").UsedFrom(1270, 720).Hotspot("INT_PRINTS");
        Painting();
        Bulb();
        Bench();
        Tray();
        At(1800, 800, Ep4DarkRoom.PlateCamera()).Size(1.12f).Tone(.03f).UsedFrom(1400, 790).Hotspot("INT_PLATE_CAMERA");

        At(960, 820, Ep4DarkRoom.Rats(0), "rats").Flat().Loops("Idle", .3f, Ep4DarkRoom.Rats(0), Ep4DarkRoom.Rats(1), Ep4DarkRoom.Rats(2)).Hidden().NotSaved();
        Front(-40, 10, Ep4DarkRoom.Prints(420, 110, 3).Silhouette(), "foreground-darkRoom").Size(1.5f);
        // The same drawing in the same place under a second name, so that the red light has a
        // foreground of its own.
        Front(-40, 10, Ep4DarkRoom.Prints(420, 110, 3).Silhouette(), "foreground-darkRoomRed").Size(1.5f).Hidden();
        LitBy(Ep4Cast.varazaLamp).Called("lamplight-darkRoom").NotSaved();
        // Colours the figure that DarkRoomGraph uses by red light: full red, half the green and
        // less blue.
        Point(0, 0).With(new CharacterTint { CharacterName = "varazaDarkRoom", Tint = new(1, .5f, .42f) });
        Photograph();
        // The names are meant for the picture and the numbers for the sheet: BlackFadeOut takes
        // the sheet from 0 to 1, and BlackFadeIn takes it back. BlackIdle has equal ends and so
        // holds the black.
        BlackSheet("Blackscreen", clear: true)
            .Fades("BlackFadeOut", .6f, 0, 1)
            .Fades("BlackFadeIn", 1, 1, 0)
            .Fades("BlackIdle", .1f, 1, 1)
            .Fades("BlackSuperBlink", .4f, 1, 0)
            .Hidden();
        MatchInTheDark(seconds: 4.5f);
        Point(960, 540, "wp_cameraFocus");

        Runs(new ep4_room_darkRoom_Component { Spawpoints = Spawns });
    }

    /// <summary>Whatever is pale belongs in here, so that it takes the colour of each light.</summary>
    void Garret(Mood mood, bool bulb)
    {
        Mood = mood;
        Mass(bulb ? .3f : .5f, "-40,-40 1960,-40 1960,650 -40,650", low: bulb ? .46f : .66f, Cover.Planks);
        Paving(Ground.Tiles, "-40,650 1960,650 1960,1120 -40,1120", .46f, .24f);
        if (bulb)
        {
            // The cone leaves the bulb 66 to each side, from 794 to 926, and meets the floor line
            // from 300 to 1500. The next ray starts from that very edge, so the light runs on over
            // the floor without a gap.
            Ray($"{BulbX - 66},246 {BulbX + 66},246 1500,650 300,650", 1, .72f);
            Ray("300,650 1500,650 1800,900 60,900", .7f, 0);
            Gleam(BulbX, 290, 700, 600, .7f);
        }
        Gleam(320, 480, 520, 700, .6f);
        Gleam(1520, 440, 860, 700, .9f);
        Murk(960, 460, 1250, .8f);
        Mass(.05f, "-40,-40 700,-40 -40,110");
        Mass(.05f, "1000,-40 1960,-40 1960,250");
        Paste(900, 70, Ep4DarkRoom.Prints(800, -70, 8), .06f, .9f);
        Paste(940, 230, Ep4DarkRoom.Prints(800, 30, 9), .1f, .62f);
        Hang(530, 400, Ep4DarkRoom.SupperTable());
    }

    void RedLight()
    {
        Garret(Ep4UpstairsMoods.Safelight, bulb: true);
        Shadow(640, 650, Ep4DarkRoom.Guest(), 2.1f, 2.1f, depth: .5f);
        // The glowing bulb is painted into this background and comes and goes with it, unlike the
        // white bulb, which is the object INT_LIGHTBULB.
        Paste(BulbX, 312, new Cut().Tone(1).Oval(0, 24, 24).Box(-10, 30, 20, 36), 0);
    }

    /// <summary>
    /// Three versions of one picture hang in the same place with the same standing point, the first
    /// visible. Whoever shows one has to hide the other, or they lie on top of each other.
    /// </summary>
    void Painting()
    {
        Hang(530, 400, Ep4DarkRoom.Supper(changed: false), "INT_PAINTING_1").UsedFrom(750, 700).Hotspot();
        Hang(530, 400, Ep4DarkRoom.PaintingFrame(), "INT_PAINTING_2").UsedFrom(750, 700).Hidden().Hotspot();
        Hang(530, 400, Ep4DarkRoom.Supper(changed: true), "INT_PAINTING_3").UsedFrom(750, 700).Hidden().Hotspot();
        Spot("590,420 770,450 750,590 690,650 560,650").UsedFrom(810, 704).Hotspot("INT_RAT_SHADOW").Hidden();
        Hang(530, 400, Ep4DarkRoom.PushedChairs(), "empty-rats-picture").Hidden();
    }

    // By lamplight he reaches only 418 pixels from his feet: the target has to come down to y = 440, to be found from the whole floor.
    void Bulb()
    {
        // Made first because it is needed twice: the spot and the bulb take its coordinates, 800
        // and 696, and the bulb's graph receives the point itself.
        var under = Point(BulbX - 60, 696, "RP_LIGHTBULB");
        Hang(BulbX, 242, Ep4DarkRoom.BulbHolder());
        // From the floor's lowest edge the spot is 835 - 440 = 395 straight up, within the 418;
        // ending it at 400 would make that 435, out of his reach.
        Spot("800,200 920,200 920,440 800,440")
            .UsedFrom(under.X, under.Y)
            .AcceptsItems("CMB_LIGHTBULB", ("INV_LIGHTBULB", "BULB_STILL_WHITE"), ("INV_LAMP", "LAMP_ON_HOLDER"));
        Hang(BulbX, 316, Ep4Items.Bulb(red: false).Sized(.9f), "INT_LIGHTBULB")
            .UsedFrom(under.X, under.Y)
            .Hotspot(new ep4_darkRoom_lightbulb_react_Component { RP_LIGHTBULB = under });
    }

    void Bench()
    {
        Hang(1470, 664, Table(330));
        Hang(1400, 534, Items.Page(), "INT_NOTE_DARKROOM").UsedFrom(1300, 700).Hotspot(new ep4_darkRoom_note_inspect_Component());
        var cyanide = Hang(1530, 534, Ep4Items.Cyanide(), "scn_cyanide-original")
            .UsedFrom(1430, 704)
            .Hotspot("INT_CYANIDE", new ep4_darkRoom_cyanide_react_Component());
        // What lights up is a hidden twin in the same place, not the object that is clicked, so
        // the two have to be moved together.
        cyanide.Highlights(Hang(1530, 534, Ep4Items.Cyanide(), "scn_cyanide").Hidden());
    }

    void Tray()
    {
        Hang(1120, 540, Ep4DarkRoom.Plate(), "scn_sink_plate").Hidden();
        // Two streams in one place, one for each colour of light, both hidden until the water
        // runs.
        Hang(1070, 536, new Cut().Sky.Box(-5, 0, 10, 80), "tap-water-blue").Hidden().NotSaved();
        Hang(1070, 536, new Cut().Flame.Box(-5, 0, 10, 80), "tap-water-red").Hidden().NotSaved();
        var tap = Hang(1070, 476, Ep4DarkRoom.Tap().Line(13, "-56,-50 -56,-70"));
        var trough = Hang(1110, 664, Ep4DarkRoom.Trough());
        // Three spots share the sink's outline: this one answers at first, the next is its hidden
        // replacement, and the third takes the white or the red bulb.
        Sink().Hotspot("INT_SINK").Highlights(trough);
        Sink().Hotspot("INT_SINK_PLATE", new ep4_darkRoom_sink_plate_Component()).Highlights(trough).Hidden();
        Sink().AcceptsItems("CMB_SINK", ("INV_LIGHTBULB", "BULB_IN_SINK"), ("INV_LIGHTBULB_RED", "RED_BULB_IN_SINK"));
        // Within gives the splinters the sink's outline, so the click is not limited to what is
        // drawn.
        Hang(1110, 664, Ep4DarkRoom.Splinters(), "INT_SINK_FINISHED").Within(SinkOutline).UsedFrom(900, 696).Hidden().Hotspot().Highlights(trough);
        Spot("985,405 1095,405 1095,495 985,495")
            .UsedFrom(900, 696)
            .Hotspot("INT_WATER_TAP", new ep4_darkRoom_water_tap_react_Component { ep4_lightbulbExplodes = Point(900, 696) })
            .Highlights(tap);

        // Makes a new spot on each call, so that each can be named, hidden and answered
        // separately.
        ObjectBuilder Sink() => Spot(SinkOutline).UsedFrom(900, 696);
    }

    /// <summary>
    /// Lays the scum over the picture, both fixed to the camera, and gives it five states that
    /// differ in opacity over time. ThinkOverPlate passes on such a name as its scum argument, so
    /// renaming a state means changing the callers too.
    /// </summary>
    void Photograph()
    {
        var picture = Hang(960, 420, Ep4Photograph.InTray(), "picture-detail").Tone(.03f).FixedToCamera().OverAll().Hidden();
        var scum = Hang(960, 420, Ep4Photograph.Scum(), "picture-scum").Tone(.03f).FixedToCamera().OverAll().Hidden().NotSaved();
        picture.Prop!.Edge = scum.Prop!.Edge = 0;

        // OverAll lifts both above the room but does not rank them; without this step the scum
        // could end up behind the picture.
        scum.Renderer.SortingOrder = picture.Renderer.SortingOrder + 1;
        Lies("Blank", 1, _ => 1);
        // Swings between 1 and .74, with the low point at 1.75 seconds. A full turn takes exactly
        // 3.5 seconds, so the loop closes without a jump.
        Lies("ComesAndGoes", 3.5f, time => .87f + .13f * MathF.Cos(time / 3.5f * MathF.Tau), again: true);
        // Thins from 1 to 1 - .24 = .76. RunsOff and Sinks both begin at that value, so they can
        // follow without a jump; changing .24 means changing them too.
        Lies("Stays", 1.6f, time => 1 - .24f * Easing.Between(time, 0, 1.5f));
        Lies("RunsOff", 3, time => .76f * (1 - Easing.Between(time, .2f, 2.9f)));
        // The way back from .76 to full cover, while RunsOff goes from there to nothing.
        Lies("Sinks", 2.4f, time => .76f + .24f * Easing.Between(time, .3f, 2.3f));
        scum.Prop.Opacity = 1;

        // Adds one state whose opacity is computed from the time; it plays once unless again is
        // set, as it is for ComesAndGoes.
        void Lies(string state, float seconds, Func<float, float> opacity, bool again = false) =>
            scum.State(state, new Animation(seconds) { Cues = [scum.Cue.Fades(opacity)], Loops = again });
    }
}

/*
 * Builds the room in which the ready-made scripts are tried, most of them on a chair of their own.
 * Build runs from left to right: Chair places one at next and moves next on, and the doors stand
 * beyond the last chair. The names, sentences and flags given here are what TemplateTests taps and
 * expects, so they have to be changed together. A few objects, such as the two lamps and the
 * hanging picture, are shared by several scripts.
 */
namespace Lantern.Rooms;

/// <summary>A room full of chairs, on each of which a ready-made script lies.</summary>
public sealed class house_study : HouseRoom
{
    /// <summary>
    /// Where the next chair goes. It is moved on by each call of Chair and not set back, so Build
    /// is meant to run once for each room made.
    /// </summary>
    float next = 300;

    protected override void Build()
    {
        // Fifteen chairs at steps of 260 bring next from 300 to 4200. The doors then stand at 4300
        // and 4700, which leaves room before the edge.
        Width = 5600;
        Floor();
        Wall(Cover.Paper, 140);
        LeftEdge.Exits<house_hall>();

        Chair("INT_PLAIN", new QEV_interactive_inspect_Component { SENTENCE = "SAY_PLAIN", DoLookAt = true });
        Chair("INT_MEMORY", new QEV_interactive_inspect_flashback_Component { SENTENCE = "SAY_MEMORY" });
        Chair("INT_BARE", new QEV_interactive_inspect_inventory_off_Component { SENTENCE = "SAY_BARE" });
        Chair("INT_ONCE", new QEV_interactive_inspect_once_Component { FIRST_SENTENCE = "SAY_FIRST", DEFAULT_SENTENCE = "SAY_LATER" });
        // Two scripts on one hotspot: the first picks the sentence by the flag KNOWS, the second
        // records the look as a stat.
        Chair(
            "INT_CLUE",
            new QEV_interactive_inspect_once_if_flag_Component
            {
                FLAG = "KNOWS",
                SUFIX = "_STUDY",
                CLUE_SENTENCE = "SAY_CLUE",
                DEFAULT_INSPECT = "SAY_NOTHING",
            },
            new QEV_stat_on_inspect_parapel_Component { StatName = "CLUE_SEEN", Value = true }
        );
        // GFX_HIDDEN is in both lists on purpose, to show which of them wins.
        Chair(
            "INT_TABLE",
            new QEV_interactive_switchtable_inspect_Component
            {
                InspectSentence = "SAY_TABLE",
                DISABLE_THIS_ = true,
                Objects_To_Enable = ["GFX_SHOWN", "GFX_HIDDEN"],
                Objects_To_Disable = ["GFX_HIDDEN"],
            }
        );
        // Starts hidden and its neighbour starts visible, the opposite of how both should end, so
        // that either switch can be seen. The lamps do not move next on: after six chairs they
        // hang at 1860 and 1920, and the following chair is at 1860 too.
        At(next, 690, Lamp(), "GFX_SHOWN").Hidden();
        At(next + 60, 690, Lamp(), "GFX_HIDDEN");

        // pictures: for the whole screen, and before the camera
        var picture = Point(0, 0).With(new SpriteWrapper { Sprite = new Sprite(Portrait(170, 1)) });
        Chair("INT_PICTURE", new QEV_interactive_inspect_with_image_Component { InspectInventorySentence = "SAY_PICTURE", Textura = picture });
        // One picture serves three chairs. Two get the object itself, while INT_FADED names it as
        // GFX_ATTACHED, so this name must stay the same in both places.
        var shown = Hang(900, 300, Portrait(170, 2), "GFX_ATTACHED").Hidden();
        Chair("INT_ATTACHED", new QEV_interactive_inspect_image_attached_camera_Component { Sentence = "SAY_ATTACHED", Sprite = shown });
        Chair(
            "INT_DELAYED",
            new QEV_interactive_inspect_image_attached_camera_with_delay_Component
            {
                Sentence = "SAY_DELAYED",
                Sprite = shown,
                Post_image_delay = .5f,
            }
        );
        Chair(
            "INT_FADED",
            new QEV_interactive_inspect_image_attached_camera_delay_and_fade_Component
            {
                InspectInventorySentence = "SAY_FADED",
                IMAGE = "GFX_ATTACHED",
                Pre_fade_duration = .5f,
            }
        );
        Chair("INT_BETA", new QEV_beta_slot_Component { BetaSlotIndex = 3 });
        Chair("INT_PASSAGE", new QEV_door_with_inspect_icon_Component { Room = nameof(house_hall), First_Visit_Sentence = "SAY_PASSAGE" });

        Chair("INT_EXIT", new QEV_interactive_exit_area_react_Component { RoomToLoad = nameof(house_hall) });
        // The two finds differ in the item and in crouching, and share their sentences and the
        // lamps they switch.
        Chair("INT_LOW", Find("INV_KEY", crouches: true));
        Chair("INT_HIGH", Find("INV_BELL", crouches: false));
        // RUG shares its x with this area, and BOARDS lies 600 further on, where the ordinary
        // floor must be heard again.
        FootstepArea("FS_CARPET", 1000, 740, 600, 300);
        Point(1000, 760, "RUG");
        Point(1600, 760, "BOARDS");

        var latch = new QEV_door_locked_Component { LockedSound = "FX_DOOR_LOCKED", SentenceList = ["SAY_LOCKED", "SAY_STILL_LOCKED"] };
        Stand(next + 100, PanelDoor(), "DOOR_STUDY_CELLAR").LeadsTo<house_pantry>(graphs: latch);
        // THIS_SIDE is the name the test taps, and OTHER_SIDE names the door whose OPEN flag is
        // set along with it.
        var hinge = new QEV_door_open_from_two_sides_Component
        {
            THIS_SIDE = "DOOR_STUDY_PANTRY",
            OTHER_SIDE = "DOOR_PANTRY_STUDY",
            OPEN_SFX = "FX_DOOR_OPEN",
        };
        Stand(next + 500, PanelDoor()).LeadsTo<house_pantry>(graphs: hinge);
        Runs(new house_room_Component { Spawnpoints = Spawns });
    }

    void Chair(string name, params GraphComponent[] graphs)
    {
        // Name and scripts go to the hotspot together. Several scripts may be given, and they then
        // share the one chair.
        At(next, 700, Furniture.Chair()).Hotspot(name, graphs);
        next += 260;
    }

    /// <summary>
    /// The value of crouches also decides whether the sound is played synchronously, so the two
    /// finds cover both ways. DisableAfterCatch takes the chair away once the item is caught.
    /// </summary>
    static QEV_interactive_react_Component Find(string item, bool crouches) =>
        new()
        {
            ItemIDToCatch = item,
            CrouchToCatch = crouches,
            DisableAfterCatch = true,
            SENTENCE_PRECATCH = "SAY_BEFORE",
            SENTENCE_INCATCH = "SAY_DOWN",
            SENTENCE_POSTCATCH = "SAY_AFTER",
            SOUND_CatchingSoundID = "FX_DOOR_OPEN",
            SOUND_SyncronousPlay = crouches,
            Objects_To_Enable = ["GFX_SHOWN", "GFX_HIDDEN"],
            Objects_To_Disable = ["GFX_HIDDEN"],
        };

    static Cut Lamp() => TableLamp();
}

namespace Lantern.Rooms;

/// <summary>The square of the night town, under a stopped clock; later a great tree has broken through its paving.</summary>
public sealed class ep3_startingStreet : TownStreet
{
    protected override void Build()
    {
        Width = 2800;
        Houses(50);
        WalkOffstage("1120,631 1120,590 1280,590 1280,631");
        Hang(1500, 170, GreatDial(110)).Hotspot("INT_SQUARE_CLOCK");
        Stand(1200, PanelDoor());
        Spawn<ep3_zizevaruvRoom>(1200, 650);
        Obstacle("NavObstacle", "1110,580 1290,580 1290,634 1110,634").NotSaved();
        Stand(680, Archway()).LeadsTo<ep3_butcherEntrance>().StandsOpen();

        BeforeTheTree();
        TheTree();
        TheManInBlack();
        Spot("1120,240 1280,240 1280,615 1120,615").LeadsTo<ep3_startingStreet>(graphs: NoWay("SQUARE_DOOR_1"));

        ChapterCard("bsStart", Ep3Cards.Chapter());
        Flash().Fades("FlashInFromBlack", 1, 1, 0);
        Runs(new ep3_room_startingStreet_Component { Spawpoints = Spawns, wp_varazaStart = Point(1400, 760) });
    }

    void BeforeTheTree()
    {
        var guard = Stand(1850, Fence(260), "gfx_background_startingStreet");
        Spot("1720,500 1980,500 1980,620 1720,620").Hotspot("INT_SQUARE_BED").Highlights(guard);
        Front(300, 1110, Barrel(), "gfx_darkness_startingStreet").Size(1.8f);
        Tint("PlayerTintVaraza", "Varaza", new(.92f, .88f, 1));
        Tint("PlayerTintMysteriousMan", "misteriousMan", new(.92f, .88f, 1));
    }

    void TheTree()
    {
        var tree = Stand(1850, Tree(800), "gfx_background-tree_startingStreet").Hidden();
        Spot("1780,330 1920,330 1920,620 1780,620")
            .Hotspot("INT_TREE", new QEV_interactive_inspect_Component { SENTENCE = "SQUARE_TREE_DESC" })
            .Highlights(tree)
            .Hidden()
            .NotSaved();
        Hang(2060, 140, HangingLantern(), "INT_LIGHT_LAMP").Hidden().Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SQUARE_LAMP_DESC" });
        Front(300, 1110, Bush(), "gfx_darkness-tree_startingStreet").Size(1.8f).Hidden();
        Tint("PlayerTintVarazaTree", "Varaza", new(.88f, 1, .9f)).Hidden();
        Tint("PlayerTintMysteriousManTree", "misteriousMan", new(.88f, 1, .9f)).Hidden();

        // at the height of his hand; the man appears within sight of it
        Hang(1680, 540, Ep3Items.SoundMap().Sized(.8f), "gfx_sound-map")
            .Hidden()
            .Hotspot(
                "INT_SOUND_MAP",
                new QEV_interactive_inspect_Component { SENTENCE = "SOUND_MAP_DESC" },
                new ep3_startingStreet_sound_map_react_Component
                {
                    wp_mysteriousManPosition = Point(2350, 700),
                    wp_mysteriousMan = Point(2800 + Offstage - 20, 700),
                }
            );
        Corner("fg_right-tree", left: false);
    }

    /// <summary>The butcher's and the fortune teller's lie on one side of both areas, the fog on the other.</summary>
    void TheManInBlack()
    {
        LeftEdge.LeadsTo<ep3_fortuneTellerStreet>();
        EndOfStreet("NavObstacle_3", left: true);
        Corner("fg_left", left: true);
        WaitingMan(380, 700, Ep3Cast.mysteriousManStairs, Facing.Right, "gfx_MysteriousManStairs");
        Sighting(
            "trigger_mysteriousMan_stairs",
            940,
            new ep3_startingStreet_trigger_mysteriousMan_stairs_Component { wp_mysteriousManStairs = Point(20 - Offstage, 700) }
        );

        Sighting("trigger_mysteriousMan", 1950, new ep3_startingStreet_trigger_mysteriousMan_Component { wp_mysteriousMan = Point(2800 + Offstage - 20, 700) });
        WaitingMan(2420, 700, Ep3Cast.misteriousMan, Facing.Left, "gfx_MysteriousMan");
        Corner("fg_right", left: false);
        EndOfStreet("NavObstacle_2", left: false);
        RightEdge.LeadsTo<ep3_fogEntrance>();
    }

    ObjectBuilder Tint(string name, string character, Color colour) =>
        Point(0, 0, name).With(new CharacterTint { CharacterName = character, Tint = colour }).NotSaved();
}

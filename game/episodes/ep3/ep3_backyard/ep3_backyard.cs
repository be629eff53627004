/*
 * Lays out the yard in a single run of Build, from the sky forward to the dark foreground, and
 * ends by handing the spawn points to the room graph. What is written later is drawn over what
 * came before, so the order of the calls matters. Graphs reach the objects by their string names:
 * ep3_room_backyard exchanges INT_WINDOW for INT_WINDOW_2 and enables CrowsSecret, so a name
 * changed here must be changed there too.
 */
namespace Lantern.Rooms;

/// <summary>The yard: a willow that bleeds resin weeps between the violinist's one lit window and the singer's tomb, black before the moon.</summary>
public sealed class ep3_backyard : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Heather;
        Depth(back: 650, far: .46f, near: .62f, tone: .06f);
        Heavens(1400, 620, .3f, .9f, stars: 160);
        Moon(1490, 330, 230);
        Clouds(470, .7f, 5, 4);
        Paste(1100, 690, Grove(3600, 30, 14, 3, 4), .64f, .42f);
        Fog(500, 680, .7f, 2);
        Mass(.5f, "-9,690 ~600,670 ~1100,664 ~1560,640 1929,660 1929,1090 -9,1090", low: .26f);
        Paste(1220, 676, Fence(2900, 190), .3f, .5f);
        Mass(.84f, "1520,664 1610,664 ~1480,730 ~1100,790 ~700,790 290,740 330,722 ~720,752 ~1080,748 ~1400,704", low: .62f);
        FloorMaterial = "FS_GRASS";

        Mass(.1f, "-9,-9 470,-9 540,70 500,84 500,724 -9,744", low: .24f, Cover.Stone);
        Gleam(220, 620, 480, 460, .45f, warm: true);
        Paste(40, 420, Ivy(420, 2).Leaning(-.1f), .03f);
        Paste(490, 730, Ivy(330, 4), .03f);
        Paste(500, 420, Ivy(300, 5).Leaning(.5f), .03f);
        Paste(150, 738, Ep3House.Door(), .08f, .54f).UsedFrom(270, 764).LeadsTo<ep3_hall>(Ep3House.Door(open: true));
        Window("INT_WINDOW", "BACKYARD_WINDOW_DESC", writing: false).NotSaved();
        // Both windows hang on the same spot and only this one starts hidden. The room graph
        // exchanges them at its start once VIOLINIST_INSPIRED is set.
        Window("INT_WINDOW_2", "BACKYARD_WINDOW_2_DESC", writing: true).Hidden();

        Paste(830, 726, Ep3Yard.Willow(), .03f, .92f).LoopsSound("FX_AMBIENCE_YARD");
        var resin = Paste(830, 630, Ep3Yard.Resin(), .05f, .72f).UsedFrom(935, 746).Within("775,500 885,500 885,675 775,675");
        resin.Hotspot("INT_RESIN_TREE", new ep3_backyard_resin_tree_react_Component());
        resin.AcceptsItems("CMB_RESIN_TREE", ("INV_MASK_BROKEN", "MASK_WITH_RESIN_TREE"), ("INV_GLOVES", "GLOVES_WITH_RESIN"));

        At(1090, 782, Ep3Yard.LastFootprints()).Flat().UsedFrom(980, 764).Hotspot("INT_YARD_FOOTPRINTS");

        // The tomb comes before its door, so that the door is drawn over it. TombOpens repeats the
        // door's x of 1570 and its size of 1.08; change them together.
        Paste(1570, 656, Ep3Yard.Tomb(), .08f, .52f);
        Stand(1570, Ep3Yard.TombDoor().Sized(1.08f))
            .UsedFrom(1490, 690)
            .LeadsTo<ep3_mausoleum>(Ep3Yard.TombDoor(open: true).Sized(1.08f), Locked("MAUSOLEUM_LOCKED"))
            .AcceptsItems("CMB_DOOR_BACKYARD_MAUSOLEUM", ("INV_WARDROBEKEY", "WRONG_KEY_WITH_MAUSOLEUM"), ("INV_DOORKNOB", "KNOB_WITH_MAUSOLEUM"));

        TombOpens();

        // Five crows stand 110 apart from -220 to 220, which centres the row on the point where it
        // hangs.
        var queue = new Cut().Repeat(5, (cut, i) => cut.Put(Crow(), i * 110 - 220, 0, 1.3f));
        Hang(1230, 584, queue, "CrowsSecret").UsedFrom(1070, 740).Hidden().Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "CROWS_SECRET_DESC" });

        Mass(.03f, "-9,850 ~700,880 ~1400,850 ~1700,790 1929,740 1929,1090 -9,1090");
        Paste(1780, 790, Grasses(340, 130, 5), .03f);
        // The UsedFrom points of this room lie inside this outline. At x 1070, for example, its
        // upper edge runs at about 730, and the crows are used from 740. Check them again when
        // either is moved.
        Walk = "110,756 520,744 1000,738 1400,690 1480,672 1620,672 1600,770 1400,835 110,835";
        Runs(new ep3_room_backyard_Component { Spawpoints = Spawns });
    }

    /// <summary>It swings as long as the stone drags, and covers the open door until then.</summary>
    void TombOpens()
    {
        // One length serves the state, both leaves and the swing, so that they end together.
        const float Seconds = 2.4f;
        // The hinge is the right edge of the leaf: half a width of 108, scaled to the size things
        // have at the foot of the wall, added to the centre at 1570.
        var hinge = 1570 + 108 * Picture.SizeAt(Picture.WallFoot);
        // The open door is listed first and the shut leaf over it. The leaf's width goes from 1 to
        // 1 - .94 = .06, so a sliver is left at the hinge when the swing ends.
        Point(0, 0, "GFX_TOMB_DOOR")
            .State(
                "Opens",
                Seconds,
                [
                    Stand(1570, Ep3Yard.TombDoor(open: true).Sized(1.08f)).Cue.Seen(0, Seconds, .01f),
                    Stand(1570, Ep3Yard.TombDoor().Sized(1.08f)).Cue.Seen(0, Seconds, .01f).Swings(hinge, time => 1 - .94f * Easing.Between(time, 0, Seconds)),
                ]
            );
    }

    /// <summary>
    /// Place, size and standing point are shared, so exchanging the two windows changes only the
    /// picture and the sentence.
    /// </summary>
    ObjectBuilder Window(string name, string thought, bool writing) =>
        Hang(320, 370, Ep3Yard.Window(writing).Sized(2.1f), name).UsedFrom(600, 770).Hotspot(new QEV_interactive_inspect_Component { SENTENCE = thought });
}

namespace Lantern.Rooms;

/// <summary>By the old lady's fire the shadows of three boys creep up on a worn place in the wall; in her game it becomes three other rooms.</summary>
public sealed class ep3_oldLadyRoom : RoomScene
{
    protected override void Build()
    {
        Depth(back: 640, far: .76f, near: .9f, tone: .08f);
        Shell(Ep3HouseMoods.Lavender, counted: false);
        PictureGroup("BACKGROUND_OLD_LADY_ROOM", () => Shell(Moods.Moonlight, counted: true)).Hidden();

        Stand(140, Ep3House.Door()).UsedFrom(250, 740).LeadsTo<ep3_firstFloorCorridor>(Ep3House.Door(open: true));
        WardrobeWithDress();
        Fireside();
        const string OnTheWall = "1040,90 1600,90 1600,330 1040,330";
        Spot(OnTheWall).UsedFrom(1420, 740).Hotspot("INT_CREEPING_SHADOWS");
        Spot(OnTheWall).UsedFrom(1420, 740).Hotspot("INT_SHADOWS_AFTER_GAME").Hidden();
        Spot("1480,335 1700,335 1700,640 1480,640").UsedFrom(1590, 720).Hotspot("INT_OLD_LADY_SHADOW").Hidden();

        // she is back by her chair at every visit, so nothing about her is saved
        Hang(1030, 675, People.OldLady.Draw(Ep3HouseMoves.OnHerStick), "OldLady-background").Flip().Hidden().NotSaved();
        var oldLady = Person(1030, 675, Ep3Cast.oldLady, Facing.Left, name: "oldLady").Flat().NotSaved();
        oldLady.Within("940,400 1110,400 1110,675 940,675").Talks("oldLady", "ep3_oldLady"); // she stoops, and turns round
        // wider than deep, or he would stand behind her when she waits by the fire
        var besideHer = Point(1073, 675).Object;
        besideHer.SetParent(oldLady);
        besideHer.LocalScale = new(1.6f, .2f, 1);
        var beforeHer = Point(880, 666);
        beforeHer.Object.SetParent(besideHer);
        Area("trigger_oldLady", 1040, 710, 110, 80, new ep3_oldLadyRoom_trigger_oldLady_Component()).NotSaved();
        Obstacle("NavObstacle_oldLadyRoom", "1130,740 1170,740 1170,752 1130,752").Hidden().NotSaved();

        WallGame();
        BrokenMask();
        Walk = "100,660 1820,660 1820,835 100,835";
        Runs(
            new ep3_room_oldLadyRoom_Component
            {
                Spawpoints = Spawns,
                wp_oldLady1 = Point(1100, 770),
                wp_oldLady2 = Point(1050, 800),
                wp_oldLady3 = Point(620, 810),
                RP_OLD_LADY = beforeHer,
            }
        );
    }

    /// <param name="counted">After the game she has joined the boys.</param>
    void Shell(Mood mood, bool counted)
    {
        Mood = mood;
        Picture.Light = new(800, 560);
        Mass(.16f, "-9,-9 1929,-9 1929,640 -9,640", low: .46f, Cover.Paper);
        Mass(.62f, "800,640 800,380 1130,-9 1929,-9 1929,640", low: .92f, Cover.Stripes);
        Paving(Ground.Boards, "0,640 1920,640 1920,1080 0,1080", .46f, .24f, turn: -25);
        Ray("700,640 860,640 2673,1100 402,1100", .55f, 0, warm: !counted);
        Gleam(1700, 700, 700, 200, .6f);
        Paste(1660, 280, Ep3Parlour.Tallies(4, 5), .4f);
        foreach (var (boy, x, size) in new[] { (0, 1080, 1.9f), (1, 1270, 2.15f), (2, 1470, 1.9f) })
            Shadow(x, 640, Ep3Parlour.Creeper(boy), size, size, lean: .06f, depth: .5f);
        if (counted)
            Shadow(1560, 640, (People.OldLady with { Held = Held.None }).Draw(Pose.Reach), 1, 1, depth: .8f);
        Murk(1250, 480, 1500, .7f);
        Gleam(520, 470, 1000, 760, .55f, warm: !counted);
        Paste(1780, 440, Ep3Parlour.WornPlace(), .1f, .76f);
    }

    /// <summary>It all stands at the wall, where the visions cover it.</summary>
    void Fireside()
    {
        var fireplace = Stand(780, Ep3Parlour.Chimney(), "gfx_Fireplace");
        Hang(800, 618, Blaze().Sized(.7f), "altbg0-hi-res-16-9");
        var glint = Hang(756, 620, Ep3Parlour.KnobInAshes(), "gfx_KnobInAshes").Within("690,490 870,490 870,640 690,640").UsedFrom(650, 680);
        glint.Hotspot("INT_FIREPLACE", new ep3_oldLadyRoom_react_fireplace_Component()).Highlights(fireplace);
        glint.Hotspot("INT_FIREPLACE_RAKED").Highlights(fireplace).Hidden();
        glint.AcceptsItems(
            "CMB_FIREPLACE",
            ("INV_MUSICSHEET", "SHEET_WITH_FIREPLACE"),
            ("INV_OILLAMP_LIGHTED", "LAMP_WITH_FIREPLACE"),
            ("INV_DOORKNOB", "KNOB_WITH_FIREPLACE")
        );

        Hang(1200, 650, Ep3Parlour.WingChair()).UsedFrom(1320, 700).Hotspot("INT_OLD_LADY_CHAIR");
        Hang(1400, 650, Ep3Parlour.DiaryStand(), "gfx_DiaryStand");
        Hang(1400, 512, Ep3Parlour.Diary()).UsedFrom(1510, 690).Hotspot("INT_DIARY", new ep3_oldLadyRoom_inspect_note_Component());
    }

    void WardrobeWithDress()
    {
        // he opens it facing up and left
        var wardrobe = Stand(430, Ep3Parlour.Wardrobe()).UsedFrom(560, 680);
        wardrobe.Hotspot("INT_WARDROBE", new ep3_oldLadyRoom_react_wardrobe_Component());
        wardrobe.Hotspot("INT_WARDROBE_DRESS", new ep3_oldLadyRoom_react_wardrobe_dress_Component()).Hidden();
        wardrobe
            .Hotspot("INT_WARDROBE_EMPTY", new ep3_oldLadyRoom_react_wardrobe_empty_Component())
            .Refuses(("INV_MAUSOLEUMKEY", "IRON_KEY_WITH_WARDROBE"), ("INV_DRESS", "DRESS_WITH_WARDROBE"))
            .Hidden();
        wardrobe.AcceptsItems("CMB_WARDROBE", ("INV_DOORKNOB", "KNOB_WITH_WARDROBE"));
        WardrobeOpens();
        Stand(430, Ep3Parlour.OpenWardrobe(), "gfx_Wardrobe_Empty").Hidden();
        Stand(430, Ep3MusicRoom.Gown().Sized(.86f).Raised(100), "gfx_Wardrobe_Open").Hidden();
    }

    /// <summary>The leaves swing towards the viewer until they lie as in the picture of the open wardrobe, which covers them then.</summary>
    void WardrobeOpens()
    {
        const float Seconds = 3;
        var reach = 104 * Picture.SizeAt(Picture.WallFoot);
        Point(0, 0, "GFX_WARDROBE_LEAVES")
            .State(
                "Open",
                Seconds,
                [
                    Stand(430, Ep3Parlour.InsideWardrobe()).Cue.Seen(0, Seconds, .01f),
                    Stand(430, Ep3MusicRoom.Gown().Sized(.86f).Raised(100)).Cue.Seen(0, Seconds, .01f),
                    Leaf(1),
                    Leaf(-1),
                ]
            );

        Cue Leaf(int side) =>
            Stand(430, new Cut().Put(Ep3Parlour.WardrobeLeaf(), flip: side < 0))
                .Cue.Seen(0, Seconds, .01f)
                .Swings(430 + side * reach, time => 1 - 1.44f * Easing.Between(time, 0, .7f));
    }

    /// <summary>The wall is at the right, since he turns left to the room; the three visions cover all that hangs before them.</summary>
    void WallGame()
    {
        var game = new ep3_oldLadyRoom_react_wall_Component { Text = ScreenText("WallRhyme", 960, 480) };
        Spot("1700,310 1860,310 1860,510 1700,510").UsedFrom(1640, 690).Hotspot("INT_WORN_PLACE").NotSaved();
        Hang(1780, 440, Ep3Parlour.WornPlace(), "INT_WALL").UsedFrom(1715, 668).Hotspot(game).Hidden().NotSaved();
        PictureGroup("altbg1-hi-res-16-9", PianoVision).Hidden().NotSaved();
        PictureGroup("altbg2-hi-res-16-9", AudienceVision).Hidden().NotSaved();
        PictureGroup("altbg3-hi-res-16-9", CotVision).Hidden().NotSaved();
        Tint("PlayerTintVaraza", Color.White);
        Tint("PlayerTintVaraza2", new(.8f, .6f, .6f)).Hidden();
        Tint("PlayerTintVaraza3", new(.88f, .9f, 1)).Hidden();
    }

    /// <summary>Far off, a piano plays by itself; the boys have begun to creep.</summary>
    void PianoVision()
    {
        VisionGround(Moods.Dust, 560);
        Ray("470,-9 650,-9 940,690 180,690", .8f, .5f);
        Paste(560, 690, Ep3Attic.GrandPiano(), .04f, 1.05f).Flip();
        Creepers(1060, 110, 670, .7f);
    }

    /// <summary>Row above row of masks, all turned to him; the boys are half way.</summary>
    void AudienceVision()
    {
        VisionGround(Moods.Velvet, 800);
        foreach (var (row, seats) in new[] { 17, 13, 10, 8, 6 }.Index())
            Paste(row % 2 * 50, 110 + row * (86 + row * 6), Ep3Parlour.Spectators(seats), .38f - row * .08f, .5f + row * .14f);
        Creepers(1200, 150, 730, 1.05f);
    }

    /// <summary>A small bed in a red room; the boys are at his back.</summary>
    void CotVision()
    {
        VisionGround(Moods.Fever, 620);
        Ray("560,-9 680,-9 900,700 340,700", .7f, .5f);
        Shadow(640, 640, Ep3Parlour.Cot(), 3.2f, 2.5f, lean: -.1f, depth: .55f);
        Paste(620, 710, Ep3Parlour.Cot(), .03f);
        Creepers(1020, 200, 830, 2.1f);
    }

    void VisionGround(Mood mood, float light)
    {
        Mood = mood;
        Backlight(light, 400, 1500, .8f);
        Shadow("0,640 1920,640 1920,1080 0,1080", .4f);
        Gleam(1620, 500, 900, 900, .7f);
    }

    void Creepers(float x, float gap, float y, float size)
    {
        for (var boy = 0; boy < 3; boy++)
            Paste(x + boy * gap, y, Ep3Parlour.Creeper(boy).Muted().Darker(.3f), .02f, size);
    }

    ObjectBuilder Tint(string name, Color color) => Point(0, 0, name).With(new CharacterTint { CharacterName = "Varaza", Tint = color }).NotSaved();

    void BrokenMask()
    {
        At(1500, 770, Ep3Items.SingersMask(broken: true).Sized(.8f), "gfx_Mask_Broken_Scene")
            .Flat()
            .Hidden()
            .Hotspot("INT_MASK_BROKEN", new ep3_oldLadyRoom_react_maskBroken_Component());
        CloseUp("mask-hi-res", 430, Ep3Parlour.MaskOnLace());
        var mask = Hang(960, 430, Ep3Parlour.MaskOnLace()).FixedToCamera();
        Point(0, 0, "GFX_MASK_PUT_AWAY").State("Fades", .4f, [mask.Cue.Fades(time => 1 - Easing.Between(time, 0, .4f))]);
        CloseUp("OldPicture-hi-res", 420, Ep3Parlour.CastPhotograph());
    }

    void CloseUp(string name, float y, Cut look) =>
        Hang(960, y, look, name).FixedToCamera().Hidden().NotSaved().Fades("FadeIn", .6f, 0, 1).Fades("FadeOut", .6f, 1, 0);
}

namespace Lantern.Rooms;

/// <summary>The old lady's room, with a wardrobe, a fireplace and a worn place on the wall; in her game it becomes three other rooms.</summary>
public sealed class ep3_oldLadyRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        PictureGroup("altbg0-hi-res-16-9", () => Shell(Moods.Claret));
        PictureGroup("BACKGROUND_OLD_LADY_ROOM", () => Shell(Moods.Midnight)).Hidden();

        Doorway<ep3_firstFloorCorridor>(190);
        WardrobeWithDress();
        Stand(780, Nightstand());
        Hang(780, 500, Items.Book().Sized(.6f)).Hotspot("INT_DIARY", new ep3_oldLadyRoom_inspect_note_Component());
        Stand(1160, Armchair().Sized(.8f)).UsedFrom(1260, 700).Hotspot("INT_OLD_LADY_CHAIR");
        var fireplace = Stand(1430, Fireplace()).UsedFrom(1330, 650);
        fireplace.Hotspot("INT_FIREPLACE", new ep3_oldLadyRoom_react_fireplace_Component());
        fireplace.AcceptsItems("CMB_FIREPLACE", ("INV_MUSICSHEET", "SHEET_WITH_FIREPLACE"), ("INV_OILLAMP_LIGHTED", "LAMP_WITH_FIREPLACE"));

        // she is back by her chair at every visit, so nothing about her is saved
        Hang(1000, 665, People.OldLady.Draw(Pose.Idle), "OldLady-background").Flip().Hidden().NotSaved();
        var oldLady = Person(1000, 665, Ep3Cast.oldLady, Facing.Left, name: "oldLady").Flat().NotSaved().Talks("oldLady", "ep3_oldLady");
        var beforeHer = Point(895, 646);
        beforeHer.Object.SetParent(oldLady);
        Area("trigger_oldLady", 1010, 710, 110, 80, new ep3_oldLadyRoom_trigger_oldLady_Component()).TriggeredOnlyBy("Player").NotSaved();
        Obstacle("NavObstacle_oldLadyRoom", "1130,740 1170,740 1170,752 1130,752").Hidden().NotSaved();

        WallGame();
        BrokenMask();
        Runs(
            new ep3_room_oldLadyRoom_Component
            {
                Spawpoints = Spawns,
                wp_oldLady1 = Point(1100, 770),
                wp_oldLady2 = Point(860, 800),
                wp_oldLady3 = Point(620, 810),
                RP_OLD_LADY = beforeHer,
            }
        );
    }

    void Shell(Mood mood)
    {
        Mood = mood;
        Backlight(1400, 400, 1400, .85f);
        Floor();
        Wall(Cover.Paper, 150);
    }

    void WardrobeWithDress()
    {
        // he opens it facing up and left
        var wardrobe = Stand(500, Wardrobe()).UsedFrom(620, 650);
        wardrobe.Hotspot("INT_WARDROBE", new ep3_oldLadyRoom_react_wardrobe_Component());
        wardrobe.Hotspot("INT_WARDROBE_DRESS", new ep3_oldLadyRoom_react_wardrobe_dress_Component()).Hidden();
        wardrobe.Hotspot("INT_WARDROBE_EMPTY", new ep3_oldLadyRoom_react_wardrobe_empty_Component()).Hidden();
        wardrobe.AcceptsItems("CMB_WARDROBE", ("INV_DOORKNOB", "KNOB_WITH_WARDROBE"));
        Stand(500, Ep3House.OpenWardrobe(), "gfx_Wardrobe_Empty").Hidden();
        Stand(500, Ep3Items.Dress().Sized(2.2f).Raised(120), "gfx_Wardrobe_Open").Hidden();
    }

    /// <summary>The wall is at the right, since he turns left to the room; the three visions cover all that hangs before them.</summary>
    void WallGame()
    {
        var game = new ep3_oldLadyRoom_react_wall_Component { Text = ScreenText("WallRhyme", 960, 480) };
        Hang(1770, 400, new Cut().Tone(.3f).Oval(0, 30, 70, 130)).UsedFrom(1740, 645).Hotspot("INT_WALL", game).Hidden().NotSaved();
        Vision("altbg1-hi-res-16-9", Moods.Dust, Piano());
        Vision("altbg2-hi-res-16-9", Moods.Velvet, Seats());
        Vision("altbg3-hi-res-16-9", Moods.Fever, Bed().Sized(.7f));
        Tint("PlayerTintVaraza", Color.White);
        Tint("PlayerTintVaraza2", new(.8f, .6f, .6f)).Hidden();
        Tint("PlayerTintVaraza3", new(.88f, .9f, 1)).Hidden();
    }

    void Vision(string name, Mood mood, Cut seen) =>
        PictureGroup(name, () =>
            {
                Shell(mood);
                Stand(860, seen);
            })
            .Hidden()
            .NotSaved();

    ObjectBuilder Tint(string name, Color color) => Point(0, 0, name).With(new CharacterTint { CharacterName = "Varaza", Tint = color }).NotSaved();

    void BrokenMask()
    {
        At(1500, 770, Ep3Items.SingersMask(broken: true).Sized(.6f), "gfx_Mask_Broken_Scene")
            .Flat()
            .Hidden()
            .Hotspot("INT_MASK_BROKEN", new ep3_oldLadyRoom_react_maskBroken_Component());
        CloseUp("mask-hi-res", 740, Ep3Items.SingersMask(broken: true).Sized(5.6f));
        CloseUp("OldPicture-hi-res", 420, Ep3House.CastPhotograph());
    }

    void CloseUp(string name, float y, Cut look) =>
        Hang(960, y, look, name).FixedToCamera().Hidden().NotSaved().Fades("FadeIn", .6f, 0, 1).Fades("FadeOut", .6f, 1, 0);
}

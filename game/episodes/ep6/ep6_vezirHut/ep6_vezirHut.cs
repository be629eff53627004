namespace Lantern.Rooms;

/// <summary>A crooked gable in the dark, and the light between the window's boards all pointing at a trapdoor that an empty chair is watching.</summary>
public sealed class ep6_vezirHut : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Moss;
        Depth(back: 670, far: .76f, near: .92f, tone: .1f);
        Backlight(1200, 330, 900, .08f);
        Mass(.1f, "130,790 170,270 1080,-30 1810,330 1830,790", low: .34f);
        Mass(.46f, "250,670 270,310 1080,40 1700,360 1710,670", low: .8f, Cover.Planks);
        Paving(Ground.Boards, "250,670 1710,670 1850,860 100,860", .58f, .2f);
        Gleam(900, 520, 900, 600, .5f);
        Gleam(1560, 600, 520, 460, .7f, warm: true);
        Murk(1000, 520, 1300, .8f);
        Paste(0, 0, new Cut().Line(40, "110,-320 1080,-10 1860,-390").Line(22, "660,-150 1400,-170"), .04f);
        foreach (var (y, x) in new[] { (268, 860), (330, 1000), (388, 1140) })
            Ray($"1170,{y} 1340,{y - 4} {x + 110},790 {x - 30},790", .3f, .5f);
        Paste(400, 670, Ep6Hut.NailedDoor(), .1f, .74f).UsedFrom(530, 740).Hotspot("INT_HUT_DOOR");
        Ray("330,670 470,670 620,850 280,850", .5f, 0);
        Hang(1260, 400, Ep6Hut.BoardedWindow()).UsedFrom(1200, 700).Hotspot("INT_HUT_WINDOW");
        At(1620, 690, Ep6Hut.Potbelly()).UsedFrom(1490, 790).Hotspot("INT_HUT_STOVE");
        Walk = "290,700 1660,700 1720,835 230,835";

        var friend = Person(680, 704, Regulars.Rizadavu with { IsExtra = true }).Speaks();
        friend.Hotspot("INT_HUT_RIZADAVU");
        // he stands a little behind each, and so turns his face to the viewer
        Clue(At(880, 730, Ep6Hut.KeptSeat(), "GFX_HUT_CHAIR").UsedFrom(1000, 726), 1, "ep6_hut_chair", friend);
        Clue(Trapdoor(), 2, "ep6_hut_trapdoor", friend, crouch: true);
        Clue(Post().UsedFrom(1290, 712), 3, "ep6_hut_letter", friend);
        // before the lines there is only a door, with a light behind it
        var door = new Cut()
            .Pale.Taper(3, 6, "-104,200 -104,-190")
            .Taper(5, 2, "104,200 104,-190")
            .Taper(2, 5, "-104,206 104,206")
            .Taper(9, 5, "-104,-200 104,-200");
        var chinks = OverTheDark("", door);
        AtFirst(3, chinks.Cue.Fades(time => .8f * (Easing.Between(time, .1f, .8f) - Easing.Between(time, 1.2f, 1.9f))));
        Runs(
            new ep6_room_vezirHideout_Component
            {
                zizuvuraz_sp = Spawn<ep6_opening>(530, 780),
                BlackMate = BlackSheet("BlackMate").Fades("FadeIn_VezirHut", 2, 1, 0),
                FT1 = Line(340),
                FT2 = Line(450),
                FT3 = Line(560),
                FT4 = Line(670),
                IntervalBetweenSentence = 1.2f,
            }
        );
    }

    /// <summary>He holds it up while he crouches at its ring.</summary>
    ObjectBuilder Trapdoor()
    {
        const float Seconds = .7f;
        Cut[] flap = [.. Enumerable.Range(0, 8).Select(step => Ep6Hut.Trap(step * 4))];
        var trap = At(1070, 800, flap[0], "GFX_HUT_TRAPDOOR").Flat().UsedFrom(1250, 796);
        return trap.State("Lifted", Seconds, [trap.Cue.Looks(time => flap[(int)(7 * Easing.Between(time, 0, Seconds))])])
            .State("Lowered", Seconds, [trap.Cue.Looks(time => flap[(int)(7 - 7 * Easing.Between(time, 0, Seconds))])]);
    }

    /// <summary>It lies open from the moment in which he begins to read it out.</summary>
    ObjectBuilder Post()
    {
        var table = At(1430, 716, Table(190));
        var page = table.On(-40, Items.Page().Tipped(12));
        var letter = table.On(0, Items.Letter().Sized(.8f), "GFX_HUT_LETTER");
        Always(1, page.Cue.Fades(_ => IsRead() ? 1 : 0), letter.Cue.Fades(_ => IsRead() ? 0 : 1));
        return letter;

        static bool IsRead() => GameManager.Instance.Flags.GetFlagBool("HIDEOUT_CLUE_3_WATCHED");
    }

    ObjectBuilder Line(float y)
    {
        var line = ViewText(960, y, 48);
        return line.State("FadeIn", 1, [line.Cue.Seen(0, fade: 1)]).Fades("FadeOut", 1, 1, 0);
    }

    /// <summary>Each has a group of its own, which is switched off when it has been seen.</summary>
    void Clue(ObjectBuilder thing, int number, string talk, ObjectBuilder friend, bool crouch = false) =>
        Group(
            $"CLUE_{number}",
            thing.Hotspot(
                $"INT_CLUE_{number}",
                new ep6_vezirHideout_clues_react_Component
                {
                    Dialog = talk,
                    Crouch = crouch,
                    LookAt_Zorozazo = friend,
                }
            )
        );
}

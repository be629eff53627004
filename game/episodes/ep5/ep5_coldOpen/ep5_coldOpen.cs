namespace Lantern.Rooms;

/// <summary>Vezir's garret: one chair faces a blazing window between red curtains, and each plank takes a stripe of day off the floor.</summary>
public sealed class ep5_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 620, far: .8f, near: .98f, tone: .1f);
        Backlight(860, 340, 1000, .1f);
        Mass(.4f, "60,620 60,340 500,-20 1300,-20 1860,200 1860,620", low: .66f, Cover.Planks);
        Paving(Ground.Boards, "60,620 1860,620 2200,1080 -300,1080", .52f, .3f);
        Gleam(860, 340, 1400, 1000, .7f);
        Murk(860, 440, 1150, .9f);
        Paste(860, 520, BrokenWindow(), .04f);
        Ray("610,520 1110,520 1400,830 320,830", .3f, .3f);
        Paste(520, 50, Drape(170, 570), .08f);
        Paste(1200, 50, Drape(170, 570), .08f).Flip();
        Paste(860, 30, Valance(860, 90, 5), .08f);
        Paste(0, 0, new Cut().Line(54, "-20,-400 520,40").Line(54, "1940,-190 1240,40").Line(30, "130,-290 130,-640"), .03f);
        Ray("1540,620 1700,620 1800,720 1560,720", .4f, 0);
        Stand(1620, PlankDoor().Slit.Box(-84, 0, 168, 7), "DOOR_COLDOPEN").AudibleWithin().With(new ep5_coldOpening_knock_door_events_Component());
        At(1420, 790, Chair()).Flip().UsedFrom(1330, 800).Hotspot("INT_COLDOPEN_CHAIR");
        Spot("1530,240 1710,240 1710,610 1530,610").UsedFrom(1600, 680).Hotspot("INT_COLDOPEN_DOOR");
        Spot("610,110 1110,110 1110,400 610,400").UsedFrom(860, 650).Hotspot("INT_COLDOPEN_WINDOW");
        Walk = "200,640 1740,640 1800,835 140,835";
        Lender("EMPTY_HANDED", Ep5Cast.Vezir);
        Lender("WITH_PLANK", Ep5Cast.Vezir with { Figure = People.Vezir with { Held = new(() => Board(150, 28)) { Carriage = new(38, -92) } } });
        for (var plank = 0; plank < 4; plank++)
            Plank(plank);
        BlackSheet("COLDOPENING_LIGHTCONTROL", clear: true)
            .Fades("Opacity_1", .1f, 0, .15f)
            .Fades("Opacity_2", .1f, .15f, .3f)
            .Fades("Opacity_3", .1f, .3f, .45f)
            .Fades("Opacity_4", .1f, .45f, .8f)
            .With(new ObjectStates { States = ["IdleOut", "Opacity_1", "Opacity_2", "Opacity_3", "Opacity_4"] });
        LastLight();
        Spawn<ep5_startoptions>(400, 720);
        Runs(new ep5_room_coldOpening_Component { Spawn_Points = Spawns });
    }

    /// <summary>After the last plank, in the dark: the cracks between the boards, which go out one after another like the lights of a house before a play.</summary>
    void LastLight()
    {
        ObjectBuilder[] cracks =
        [
            .. Enumerable.Range(0, 4).Select(crack => OverTheDark(crack == 0 ? "GFX_LAST_LIGHT" : "", new Cut().Flame.Shape("-250,0 ~0,3 250,1 ~0,-3"))),
        ];
        cracks[0].State("GoesOut", 4, cracks.Select((light, crack) => light.Cue.Seen(0, 1.2f + crack * .8f, .5f).Goes(_ => new(860, 522 - crack * 103))));
    }

    static Cut BrokenWindow() =>
        new Cut()
            .Box(-270, -14, 540, 444)
            .Tone(1)
            .Box(-250, 0, 500, 412)
            .Tone(.78f)
            .Shape("-250,0 -90,0 -170,70 -140,150 -250,210")
            .Shape("250,412 60,412 150,340 130,270 250,230")
            .Shape("-250,412 -250,290 -190,350 -110,412")
            .Shape("250,0 250,120 190,60 120,0")
            .Body.Box(-5, 250, 10, 170)
            .Line(10, "0,0 0,90 -26,140")
            .Box(-250, 200, 130, 9)
            .Line(9, "250,205 110,205 70,180")
            .Box(-300, -30, 600, 22);

    static Cut Board(float w, float h) =>
        new Cut()
            .Shape($"{-w},0 {w - 8},3 {w},{h * .5f} {w - 12},{h} {6 - w},{h - 3}")
            .Lift.Line(2, $"{40 - w},{h * .6f} ~0,{h * .7f} {w - 60},{h * .5f}")
            .Flame.Oval(22 - w, h / 2, 4)
            .Oval(w - 26, h / 2, 4);

    /// <summary>The day that comes through one quarter of the window, as it lies on the floor.</summary>
    static Cut Stripe(int number)
    {
        var (far, near) = (270 + number * 62, 324 + number * 62);
        var half = new Cut().Tone(.84f - number * .045f).Shape($"9,0 {near},0 {far},42 8,42");
        return new Cut().Put(half).Put(half, flip: true);
    }

    void Plank(int number)
    {
        var (height, stripe) = (520 - number * 103, 678 + number * 50);
        var isRight = number % 2 == 0;
        var gap = Hang(860, stripe, Stripe(number), $"gap_{number}").Size(1.25f).Tone(0).NotSaved();
        var shade = Hang(860, height, new Cut().Box(-252, 0, 504, 104), $"shade_{number}").Size(1.25f).Tone(.4f).Hidden().NotSaved();
        var nailed = Hang(860, height - 4, new Cut().Put(Board(300, 92), turn: number % 2 * 5 - 2), $"nailed_{number}").Size(1.25f).Tone(.14f);
        nailed.Hidden().NotSaved();
        var plank = At(isRight ? 1030 : 670, stripe - 8, new Cut().Put(Board(150, 28), turn: number % 2 * 6 - 3), $"INT_PLANK_{number + 1}").Flat().NotSaved();
        plank.Hotspot(
            new ep5_coldOpening_int_plank_Component
            {
                SHADE_WITH_HOLES_TO_QUIT = gap,
                SHADE_WITHOUT_HOLES_TO_PUT = shade,
                PLANK_BOARDUP_IN_WALL = nailed,
                PLANK_TO_QUIT_FROM_FLOOR = plank,
                BesideWindow = Point(isRight ? 1236 : 484, 650),
                Facing = isRight ? Left : Right,
                Nailing = $"NailsPlank{number}",
            }
        );
    }
}

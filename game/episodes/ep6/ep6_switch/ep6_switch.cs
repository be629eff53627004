namespace Lantern.Rooms;

/// <summary>A close-up: one of the four levers, a ship's telegraph among rods and wheels, and on its plate the lady whom it moves.</summary>
public sealed class ep6_switch : CloseUp, IDependsOnGame
{
    static readonly Mood[] moods = [Ep6HouseMoods.Tar, Moods.Ember, Ep6HouseMoods.Salt, Ep6CabinMoods.Study];

    protected override void Build()
    {
        (Mood, Glare) = (MoodOfItsRoom(), .3f);
        Backlight(860, 460, 1300, .95f);
        Paste(0, 1080, Ep6Fittings.Seams(1920, 24), .5f);
        Paste(480, 900, Wheel(70, 6).Muted(), .4f);
        Paste(1640, 240, Wheel(60, 4).Muted(), .3f);
        Paste(900, 470, new Cut().Box(-50, -620, 100, 620).Box(-90, -520, 180, 30, 8).Box(0, -14, 500, 28).Box(-10, 0, 20, 480), .1f);
        Murk(1000, 460, 1100, .7f);
        Frame(.04f, 1080, "170,1000 170,200 ~210,100 310,60 1680,60 ~1780,100 1820,200 1820,1000", gilt: true);
        var dial = Hang(900, 470, Ep6Fittings.TelegraphDial(), "GFX_SWITCH_DIAL").Tone(.08f);
        ObjectBuilder[] plates = [Plate(1), Plate(2), Plate(3), Plate(4)];
        ObjectBuilder[] levers =
        [
            Lever(1, dial, startsDown: true),
            Lever(2, dial, startsDown: false),
            Lever(3, dial, startsDown: true),
            Lever(4, dial, startsDown: false),
        ];
        Hang(84, 740, Carvings.Arrow(), "DOOR_SWITCH_BACK").LeadsTo<ep6_closedRoom>(null, new ep6_switch_door_Component()).StandsOpen().LeadsBack();
        GardenSeen();
        Runs(
            new ep6_room_switch_Component
            {
                bg1 = plates[0],
                bg2 = plates[1],
                bg3 = plates[2],
                bg4 = plates[3],
                bt1 = levers[0],
                bt2 = levers[1],
                bt3 = levers[2],
                bt4 = levers[3],
            }
        );
    }

    static Mood MoodOfItsRoom()
    {
        const string Usual = "ep6_closedRoom";
        var room = GameManager.Instance is { Ready: true } game ? Levers.RoomOf(game.PreviousRoom, game.Flags.GetFlagString("SWITCH_ROOM_LAST"), Usual) : Usual;
        return moods[Levers.In(room) - 1];
    }

    /// <summary>What the last lever does in the garden: the fifth lady looks down, and lets go.</summary>
    void GardenSeen()
    {
        const float Seconds = 4.4f;
        const float LetsGo = 1.6f;
        const float Breaks = LetsGo + .6f;
        var night = PictureGroup("GFX_GARDEN", Garden).NotSaved();
        Cut[] poses = [Ep6Statuary.Fifth(holds: true), Ep6Statuary.Fifth(holds: false)];
        var lady = Paste(760, 1000, poses[0], .1f, 1.7f);
        var jar = Paste(1015, 541, Ep6Statuary.Jar(), .1f, 1.7f);
        var shards = Paste(1030, 1000, Ep6Statuary.Shards(), .1f, 1.1f);
        Point(0, 0, "GFX_JAR_FALLS")
            .State(
                "Falls",
                Seconds,
                [
                    night.Cue.Seen(0, Seconds, .5f),
                    lady.Cue.Seen(0, Seconds, .5f).Looks(time => poses[time < LetsGo ? 0 : 1]),
                    jar.Cue.Seen(LetsGo, Breaks, .01f).Goes(time => new(1015, 541 + 459 * MathF.Pow(Math.Clamp((time - LetsGo) / .6f, 0, 1), 2))),
                    shards.Cue.Fades(time => time < Breaks ? 0 : 1 - Easing.Between(time, Seconds - .5f, Seconds)),
                ]
            )
            .Sounds("Falls", Breaks, "SFX_JAR_FALLS");
    }

    void Garden()
    {
        Mood = Ep6HouseMoods.Thrift;
        Heavens(1130, 430, .36f, .86f);
        Gleam(1130, 460, 1300, 1000, .6f);
        Paste(1130, 430, new Cut().Tone(1).Oval(0, 0, 330), 1);
        Sea(790, 960);
        Paste(1000, 950, Balustrade(3600), .46f, .9f);
        Mass(.72f, "-9,946 1929,946 1929,1090 -9,1090", low: .34f);
        Murk(960, 480, 1500, .7f);
    }

    ObjectBuilder Plate(int number)
    {
        var look = new ep6_switch_inspect_Component
        {
            SWITCH = $"SWITCH_{number}_STATE",
            SENTENCE_POSE_A = "LEVER_UP",
            SENTENCE_POSE_B = "LEVER_DOWN",
            HideInventory = true,
        };
        return Hang(1400, 750, Ep6Fittings.LeverPlate(number), $"INT_SWITCH_PLATE_{number}").Tone(.08f).TakesTurns().Hotspot(look);
    }

    /// <summary>The lady on the plate moves with the handle.</summary>
    static Cut Thrown(float turn) => Ep6Fittings.TelegraphHandle(turn).Put(Ep6Fittings.EngravedLady(looksDown: turn > 90), 500, 10);

    /// <summary>On its second side it points down, as its statue then looks.</summary>
    ObjectBuilder Lever(int number, ObjectBuilder dial, bool startsDown)
    {
        var (up, level, down) = (Thrown(50), Thrown(90), Thrown(130));
        var lever = Hang(900, 470, startsDown ? down : up, $"GFX_SWITCH_{number}")
            .Tone(.08f)
            .States(("SideA", up), ("SideB", down), ("TurningToA", up), ("TurningToB", down))
            .State("TurningToA", .6f, down, level, up)
            .State("TurningToB", .6f, up, level, down)
            .Sounds("TurningToA", .05f, "SWITCH_TO_ACTIVE")
            .Sounds("TurningToB", .05f, "SWITCH_TO_ACTIVE");
        lever.Object.Get<ObjectStates>()!.DefaultState = startsDown ? 1 : 0;
        return Spot("540,170 1110,170 1110,770 540,770").Hotspot($"INT_SWITCH_{number}", new ep6_switch_button_Component()).Highlights(dial).TakesTurns();
    }
}

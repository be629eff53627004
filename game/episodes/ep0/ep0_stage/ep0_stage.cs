namespace Lantern.Rooms;

/// <summary>The stage from a thin house: four dishes round a chalk eye, under a huge moon on which the crows sit in rows.</summary>
public sealed class ep0_stage : RiteRoom
{
    const float PhraseSeconds = 3.5f;

    /// <summary>The fog is baked small: that is quicker, and softens it.</summary>
    const float FogBlownUp = 4;

    /// <summary>How far to the right of the master the torch is received.</summary>
    const float ArmsLength = 140;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Depth(back: 500, far: .5f, near: .72f, tone: .06f);
        Scenery();
        Proscenium();
        Walk = "400,520 1520,520 1720,835 200,835";

        // Over the dark stalls: the top of the picture belongs to the captions, and every dish has one.
        var words = Text(960, 905, 54, autohide: true);
        words.Object.Get<FloatingText>()!.Width = 1700;
        Master(560, 560, words);
        Singers(1370, 516);

        // The area holds no place from which a dish is lit, so that the last step is the player's own.
        var sign = Hang(960, 665, Ep0Rite.Sign(), "symbol").Size(1.7f);
        sign.Prop!.Opacity = .6f;
        var afterglow = OverTheDark("GFX_SIGN_AFTERWARDS", Ep0Rite.Sign().Sized(1.7f * Picture.SizeAt(665)));
        afterglow.State("Pales", 4, [afterglow.Cue.Fades(time => .8f * MathF.Pow(1 - time / 4, 2)).Goes(_ => new(960, 665))]);
        var middle = Point(960, 665);
        var ending = new ep0_stage_trigger_final_Component
        {
            Way_Point_Center = middle,
            WayPointCenter = middle,
            Chorus_Floating_Text = words,
            Symbol = sign,
        };
        Area("TRG_FINAL_CTS", 960, 665, 320, 84, ending).Hidden();

        Dish("UP", 960, 540, -105, words);
        Dish("LEFT", 420, 700, -112, words);
        Dish("RIGHT", 1520, 700, -125, words);
        Dish("DOWN", 900, 828, 140, words);

        // The fog leaves the sign free: it flashes once more at the very end.
        var fog = Paste(960, 665, Ep0Rite.FullFog(), .06f, 1 / FogBlownUp).Called("SCN_FOGCOMPLETE").OverPeople();
        fog.Object.LocalScale = new(FogBlownUp, FogBlownUp, 1);
        WithStates(fog.Fades("FogOff", 1, 0, 0).Fades("FullFogOn", 12, 0, .85f));

        Lender("MovesWithTorch", Ep0Cast.torchBearer);
        Lender("MovesWithoutTorch", Ep0Cast.unknown);
        Spawn<ep0_startoptions>(1240, 815, Left);
        Runs(
            new ep0_room_ending_Component
            {
                Spawn_Points = Spawns,
                Chorus_Floating_Text = words,
                CHORUS_PHRASE_DURATION = PhraseSeconds,
            }
        );
    }

    /// <summary>At the back it is always night. The way in is a real door, the way out a painted one.</summary>
    void Scenery()
    {
        Heavens(900, 500, .26f, .72f, stars: 260);
        Gleam(900, 380, 1300, 900, .6f);
        Paste(920, 310, new Cut().Oval(0, 0, 270), .98f);
        Paste(920, 310, Ep0Rite.Fanlight(270), .1f);
        Mass(.46f, "150,500 150,400 ~330,440 ~520,420 ~700,470 ~960,484 ~1200,450 ~1420,400 ~1600,430 1780,380 1780,500", low: .7f);
        Mass(.26f, "600,500 ~760,450 ~880,386 ~1010,380 ~1120,440 1240,500", low: .42f);
        Paving(Ground.Boards, "0,500 1920,500 1920,850 0,850", .72f, .5f, turn: 90);
        Ray("700,500 1100,500 1640,850 300,850", .4f, .25f);
        Paste(960, 665, new Cut().Oval(0, 0, 290, 76), .3f);

        var left = WallAlong("420,500 60,760", 900, .3f, .12f);
        var right = WallAlong("1560,500 1880,760", 900, .4f, .16f);
        Murk(960, 460, 1100, .72f);
        Hang(left, .42f, 0, DoorAjar(330, 450));
        Hang(right, .45f, 0, Ep0Rite.PaintedDoor()).Tone(.72f);
    }

    /// <summary>Three seats of the first row have been taken out.</summary>
    void Proscenium()
    {
        Outside(Moods.Plush, () =>
        {
            Paste(0, 850, Ep0Rite.Tab(), .42f);
            Paste(1920, 850, Ep0Rite.Tab(), .42f).Flip();
            Paste(960, 0, Valance(2000, 130, 9).Muted(), .3f);
        });
        DarkBelow(846, .04f);
        Front(960, 1085, Ep0Rite.BedHead()).Tone(.26f);
        foreach (var x in new[] { 390, 1530 })
            Front(x, 1090, Seats(6, 130)).Tone(.13f);
    }

    /// <summary>While he hands the torch over, his figure shows the player too, at the place from which he is used.</summary>
    void Master(float x, float y, SceneObject words)
    {
        var (master, unknown) = (Ep0People.Master, Ep0People.Unknown);
        var (holding, offering) = (Pose.Idle with { Holds = Ep0Rite.Torch }, Pose.Reach with { Holds = Ep0Rite.Torch });
        var (standing, lifting) = (master.Draw(Pose.Idle), master.Draw(Pose.Idle with { NearHand = new(60, -40) }));
        var figure = At(x, y, master.Draw(holding), "SCN_MASTER")
            .Tone(.02f)
            .AudibleWithin()
            .State("idle-torch", 1, master.Draw(holding))
            .State(
                "master_give_torch",
                3,
                Both(holding, Pose.Idle),
                Both(offering, bowed),
                Both(offering, Pose.Reach),
                Both(Pose.Reach, offering),
                Both(Pose.Idle, holding)
            )
            .State("idle", 1, standing)
            .State("tock", 1.2f, standing, lifting, lifting, lifting, lifting, standing)
            .OutOfReach("master_give_torch", "idle", "tock");
        WithStates(figure).UsedFrom(x + ArmsLength, y).Hotspot("INT_MASTER", new ep0_stage_master_react_Component { Chorus_Floating_Text = words });
        Particles(x + 40, y - 190, Weather.Sparks(120), "SCN_TORCHPARTICLES_MASTER");
        TorchInTheDark(x + 40, y - 190);
        Particles(x + ArmsLength - 40, y - 220, Weather.Sparks(120), "SCN_TORCHPARTICLES");

        Cut Both(Pose gives, Pose takes) => master.Draw(gives).Put(unknown.Draw(takes), ArmsLength / Picture.SizeAt(y), flip: true);
    }

    /// <summary>Before there is light, somebody comes in with a torch.</summary>
    void TorchInTheDark(float x, float y)
    {
        var flame = FlameInTheDark();
        AtFirst(
            6,
            flame
                .Cue.Seen(.3f, 6, 1.6f)
                .Goes(time => new(x - 440 * (1 - Easing.Between(time, .3f, 3.6f)), y - 10 * MathF.Abs(MathF.Sin(MathF.Min(time, 3.6f) * MathF.PI / .6f))))
                .Grows(time => 1 + .08f * MathF.Sin(time * 17))
        );
    }

    void Singers(float x, float y) =>
        Chorus(
            x,
            y,
            "SCN_CHORUS",
            ("Chorus 1", Pose.Talk),
            ("Chorus 2", pointing),
            ("Chorus 4", bowed),
            ("Chorus 6", raised),
            ("Chorus UP", pointing with { Nod = -16, NearHand = new(90, 70) }),
            ("Chorus DOWN", pointing with { Nod = 14, NearHand = new(90, -96) }),
            ("Chorus LEFT", pointing with { Lean = 12, FarHand = new(110, -30) }),
            ("Chorus RIGHT", hushing with { Back = 1 })
        );

    /// <param name="aside">From where he lights it.</param>
    void Dish(string side, float x, float y, float aside, SceneObject words)
    {
        var dish = At(x, y, Ep0Rite.Dish(), "SCN_DISH_" + side)
            .AudibleWithin()
            .State("dish_dark", 1, Ep0Rite.Dish())
            .State("dish_being_lit", 1, Ep0Rite.Dish(.2f, 1), Ep0Rite.Dish(.45f, 2), Ep0Rite.Dish(.7f, 3), Ep0Rite.Dish(1.15f, 4))
            .Loops("dish_lit_D", .6f, [.. Enumerable.Range(0, 5).Select(flicker => Ep0Rite.Dish(1, flicker))])
            .OutOfReach("dish_being_lit", "dish_lit_D");
        var lighting = new ep0_stage_dish_react_Component
        {
            FLAG_NAME = "DISH_" + side,
            Scene_Dish_Object = dish,
            Fog_1 = Fog($"SCN_FOG_{side}_1", x - 100, y + 14),
            Fog_2 = Fog($"SCN_FOG_{side}_2", x + 100, y + 4),
            Chorus_Animation = "Chorus " + side,
            Floating_Text = "CHORUS_DISH_" + side,
            Floating_Text_Chorus = words,
        };
        WithStates(dish).UsedFrom(x + aside, y).Hotspot("INT_DISH_" + side, lighting).Hidden();
    }

    /// <summary>On the floor beside a dish: blown up much more, it has no edge at all.</summary>
    ObjectBuilder Fog(string name, float x, float y)
    {
        const float blownUp = 16;
        var fog = At(x, y, Ep0Rite.Fog(460, 80), name).Flat().Size(1 / blownUp);
        fog.Object.LocalScale = new(blownUp, blownUp, 1);
        return WithStates(fog.Fades("FogOff", 1, 0, 0).Fades("FogOn", 3, 0, .26f));
    }
}

namespace Lantern.Rooms;

/// <summary>The stage of Lantern House, seen from the empty seats: four dishes round a chalk sign, the master and the chorus behind.</summary>
public sealed class ep0_stage : RiteRoom
{
    const float PhraseSeconds = 3.5f;

    /// <summary>How far to the right of the master the torch is received.</summary>
    const float ArmsLength = 140;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Depth(back: 480, far: .5f, near: .76f);
        Backlight(960, 380, 1100, .9f);
        Paving(Ground.Boards, "0,480 1920,480 1920,1080 0,1080", .7f, .45f);
        Paste(0, 0, StageCurtain(220, 900), .1f);
        Paste(1920, 0, StageCurtain(220, 900), .1f).Flip();
        Walk = "260,500 1660,500 1780,835 140,835";

        var words = Text(960, 130, autohide: true);
        Master(520, 530, words);
        Singers(1400, 510);

        // The area holds no place from which a dish is lit, so that the last step is the player's own.
        var sign = Hang(960, 665, Ep0Rite.Sign(), "symbol");
        sign.Prop!.Opacity = .5f;
        var middle = Point(960, 665);
        var ending = new ep0_stage_trigger_final_Component
        {
            Way_Point_Center = middle,
            WayPointCenter = middle,
            Chorus_Floating_Text = words,
            Symbol = sign,
        };
        Area("TRG_FINAL_CTS", 960, 665, 320, 84, ending).Hidden();

        Dish("UP", 960, 520, -105, words);
        Dish("LEFT", 330, 680, 125, words);
        Dish("RIGHT", 1590, 680, -125, words);
        Dish("DOWN", 900, 820, 140, words);

        // The fog leaves the sign free: it flashes once more at the very end.
        var fog = Hang(960, 665, Ep0Rite.FullFog(), "SCN_FOGCOMPLETE").Size(1 / Picture.SizeAt(Picture.WallFoot)).OverPeople();
        WithStates(fog.Fades("FogOff", 1, 0, 0).Fades("FullFogOn", 12, 0, .85f));

        Lender("MovesWithTorch", Ep0Cast.torchBearer);
        Lender("MovesWithoutTorch", Ep0Cast.unknown);
        Spawn<ep0_startoptions>(1300, 770, Left);
        Runs(
            new ep0_room_ending_Component
            {
                Spawn_Points = Spawns,
                Chorus_Floating_Text = words,
                CHORUS_PHRASE_DURATION = PhraseSeconds,
            }
        );
    }

    /// <summary>While he hands the torch over, his figure shows the player too, at the place from which he is used.</summary>
    void Master(float x, float y, SceneObject words)
    {
        var (master, unknown) = (Ep0People.Master, Ep0People.Unknown);
        var (holding, offering) = (Pose.Idle with { Holds = Ep0Rite.Torch }, Pose.Reach with { Holds = Ep0Rite.Torch });
        var (standing, lifting) = (master.Draw(Pose.Idle), master.Draw(Pose.Idle with { NearHand = new(60, -40) }));
        var figure = At(x, y, master.Draw(holding), "SCN_MASTER")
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
            .State("tock", 1.2f, standing, lifting, lifting, lifting, lifting, standing);
        WithStates(figure).UsedFrom(x + ArmsLength, y).Hotspot("INT_MASTER", new ep0_stage_master_react_Component { Chorus_Floating_Text = words });
        Particles(x + 40, y - 190, Weather.Sparks(120), "SCN_TORCHPARTICLES_MASTER");
        Particles(x + ArmsLength - 40, y - 220, Weather.Sparks(120), "SCN_TORCHPARTICLES");

        Cut Both(Pose gives, Pose takes) => master.Draw(gives).Put(unknown.Draw(takes), ArmsLength / Picture.SizeAt(y), flip: true);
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
            .Loops("dish_lit_D", .6f, [.. Enumerable.Range(0, 5).Select(flicker => Ep0Rite.Dish(1, flicker))]);
        var lighting = new ep0_stage_dish_react_Component
        {
            FLAG_NAME = "DISH_" + side,
            Scene_Dish_Object = dish,
            Fog_1 = Fog($"SCN_FOG_{side}_1", x - 130, y + 14),
            Fog_2 = Fog($"SCN_FOG_{side}_2", x + 130, y + 4),
            Chorus_Animation = "Chorus " + side,
            Floating_Text = "CHORUS_DISH_" + side,
            Floating_Text_Chorus = words,
        };
        WithStates(dish).UsedFrom(x + aside, y).Hotspot("INT_DISH_" + side, lighting).Hidden();
    }

    ObjectBuilder Fog(string name, float x, float y) =>
        WithStates(At(x, y, Ep0Rite.Fog(460, 70), name).Flat().Fades("FogOff", 1, 0, 0).Fades("FogOn", 3, 0, .25f));

    /// <summary>Shows nothing itself; graphs lend its movements to the player.</summary>
    void Lender(string name, CharacterTemplate of) => Point(0, 0, name).With(new Animator { Controller = of.Repertoire });
}

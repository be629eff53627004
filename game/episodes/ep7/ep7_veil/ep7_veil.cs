namespace Lantern.Rooms;

/// <summary>A long walk behind the gauze: out of a cave, through fog, past eyes and waiting shapes, to a painted beach where Varaza reads.</summary>
public sealed class ep7_veil : RoomScene
{
    protected override bool HasInventory => false;

    // Every area spans the whole floor, and they are met in the order written. The camera never goes back.
    protected override void Build()
    {
        Width = 5400;
        Mood = Moods.Mist;
        Backlight(2700, 400, 3200, .6f);
        Floor(Ground.Slabs);
        Wall(Cover.Plain);
        CameraObject.With(
            new FollowForwardCamera
            {
                InventoryWorldHeight = 0,
                FollowY = false,
                orientationDeterminedX = true,
                orientation = new(1, 0),
            }
        );
        Spawn<ep7_holeBottom>(300, 740);
        Step("TRG_VEIL_CAVE", 300, new ep7_veil_fade_to_cave_Component()).Hidden();
        AddFog();
        AddEye(1, 1700, "");
        AddEye(2, 2150, "AMB_VEIL_FINAL");
        AddShapes();
        AddEye(3, 3400, "SFX_BIG_EYE", size: 3);
        AddBeach();
        Runs(new ep7_room_veil_Component { SpawnPoints = Spawns });
    }

    ObjectBuilder Step(string name, float x, GraphComponent graph) => Area(name, x, 120, graph).NotSaved().TriggeredOnlyBy("Player");

    void AddFog()
    {
        var fog = Hang(2200, 640, new Cut().Pale.Box(-1400, 0, 2800, 620)).Fades("FadeIn", 4, 0, .5f).Fades("FogAlphaOff", 5, .5f, 0);
        var closeIn = new ep7_veil_trigger_fade_in_fog_Component
        {
            Fog = fog,
            CaveBackgrounds = Stand(600, Rock(1100, 700, 6)).Fades("FadeOut", 4, 1, 0),
            FadeOutAnimation = "FadeOut",
            FloatingText = Text(1400, 220, name: "FT_VEIL").NotSaved().Fades("FadeIn", 2, 0, 1).Fades("FadeOut", 2, 1, 0),
            FT_Sentence = "VEIL_VOICE",
        };
        Step("TRG_VEIL_FOG", 850, closeIn);
        Step("TRG_VEIL_TEXT_OUT", 1900, new ep7_veil_ft_fade_out_Component());
        ObjectBuilder Cloud(float x) => Hang(x, 560, new Cut().Pale.Oval(0, 0, 260, 50)).Fades("FadeOut", 4, .5f, 0);
        var clear = new ep7_veil_trigger_fog_alpha_off_Component
        {
            FOG_BACKGROUND = fog,
            FogCloud1 = Cloud(3000),
            FogCloud2 = Cloud(3400),
            FogCloud3 = Cloud(3800),
            FogCloud4 = Cloud(4200),
        };
        Step("TRG_VEIL_CLEAR", 3650, clear);
    }

    void AddEye(int number, float x, string sound, float size = 1)
    {
        var eye = Hang(x, 280, Ep7Hills.Eye(0).Sized(size), $"VEIL_EYE{number}")
            .NotSaved()
            .Fades("FadeIn", 1.5f, 0, 1)
            .With(new ep7_veil_calculate_angle_with_eyes_Component());
        string[] gazes = ["Left", "CenterLeft", "Center", "CenterRight", "Right"];
        for (var gaze = 0; gaze < gazes.Length; gaze++)
            eye.State(gazes[gaze], 1, Ep7Hills.Eye(gaze - 2).Sized(size));
        Step(
            $"TRG_VEIL_EYE{number}",
            x - 450,
            new ep7_veil_eye_fadein_Component
            {
                Eye = eye,
                DelayAfterTrigger = .3f,
                PlaySFX = sound,
            }
        );
    }

    void AddShapes()
    {
        Figure[] audience = [People.OldLady, People.Clerk, People.Patient];
        for (var seat = 0; seat < audience.Length; seat++)
        {
            var x = 2350 + 190 * seat;
            var shape = Stand(x, audience[seat].Draw(Pose.Idle).Silhouette(), $"VEIL_SHAPE{seat + 1}").Flip().NotSaved();
            Step($"TRG_VEIL_SHAPE{seat + 1}", x + 130, new ep7_veil_trigger_silhouettes_turn_Component { Character = shape });
        }
        var near = Hang(960, 1500, People.OldLady.Draw(Pose.Idle).Silhouette().Sized(4), "VEIL_SHAPE_NEAR").FixedToCamera().Hidden().NotSaved();
        Step(
            "TRG_VEIL_NEAR",
            3100,
            new ep7_veil_silhouette_close_look_Component
            {
                Silhouette_close_look = near,
                Duration = .2f,
                Close_look_sfx = "SFX_COFFIN_SCARE2",
            }
        );
    }

    // Varaza sits with his back to the way in: the doctor has to walk past him, and turn.
    void AddBeach()
    {
        var beach = Hang(4700, 620, Waves(1300, 160)).Fades("FadeIn", 5, 0, 1);
        Step("TRG_VEIL_BEACH", 3950, new ep7_trigger_to_beach_Component { BackgroundBeach = beach });
        At(4690, 696, Chair()).Flat();
        Bystander(4700, 700, Regulars.Varaza, Facing.Right, Pose.Seated with { Nod = 13, Holds = Held.Book }).Speaks();
        Step("TRG_VEIL_VARAZA", 4350, new ep7_veil_trigger_varaza_cts_Component { RP_to_varaza = Point(4960, 730) });
    }
}

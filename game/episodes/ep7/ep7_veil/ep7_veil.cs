/*
 * Lays out a walk 4600 wide as scenery crossed by trigger areas, each holding a graph that fades,
 * tints or sounds the pieces made here. The graphs get their pieces through fields and play them
 * by state names such as FadeIn, so both sides must agree on the names. What he meets when is
 * settled by x: the dark lifts at 300, fog comes at 760, eyes open from 950, shapes turn from
 * 2180, the fog clears at 3060, the beach appears at 3240 and Varaza's scene begins at 3560.
 */
namespace Lantern.Rooms;

/// <summary>
/// A long walk through gauze after gauze. What seemed stains on it are crows as tall as houses, and they open their eyes;
/// behind the last drop hangs a painted beach, the only colour, and Varaza reads before it.
/// </summary>
public sealed class ep7_veil : RoomScene
{
    protected override bool HasInventory => false;

    // Every area spans the whole floor, and they are met in the order written. The camera never goes back.
    protected override void Build()
    {
        (Mood, Width, Haze) = (Ep7FrameMoods.Gauze, 4600, 0);
        Depth(back: 700, far: .7f, near: .78f, tone: .1f);
        Glare = .1f;
        Backstage();
        Walk = "260,730 4500,730 4500,826 260,826";
        CameraObject.With(FollowForwardCamera.Rightwards());
        Spawn<ep7_holeBottom>(320, 770);
        // Hidden until the room graph's Start enables it, because the spawn point at 320 already
        // lies in this area.
        Step("TRG_VEIL_CAVE", 300, new ep7_veil_fade_to_cave_Component()).Hidden();
        AddEye(1, 1400, 330, "", .62f);
        AddEye(2, 1980, 220, "AMB_VEIL_FINAL", .9f);
        AddEye(3, 2960, 250, "SFX_BIG_EYE", 2);
        AddBeach();
        AddShapes();
        AddFog();
        Runs(new ep7_room_veil_Component { SpawnPoints = Spawns });
    }

    void Backstage()
    {
        Heavens(2300, 700, .44f, .86f);
        // The last three crows have the same x, y and size as the three AddEye calls in Build.
        // Move one without the other and the eye opens beside its crow. The first three have no
        // eyes.
        foreach (
            var (x, y, size, tone) in new[]
            {
                (1020, 470, .4f, .68f),
                (1700, 440, .44f, .68f),
                (2380, 400, .5f, .66f),
                (1400, 330, .62f, .46f),
                (1980, 220, .9f, .4f),
                (2960, 250, 2, .24f),
            }
        )
            Paste(x, y, Ep7Gauze.Watcher(), tone, size);
        // The remainder makes the gaps uneven, between 110 and 239, yet the same on each build:
        // 600, 790, 910, 1020 and so on.
        for (var x = 600; x < 3300; x += 110 + x % 130)
            Ray($"{x},0 {x + 6},0 {x - 30},700 {x - 110},700", .04f, 3);
        Mass(.2f, "3230,-9 4609,-9 4609,700 3330,700");
        Paving(Ground.Boards, "0,700 4600,700 4600,1080 0,1080", .74f, .44f);
        Gleam(3250, 640, 700, 700, .5f);
        Fog(560, 780, .6f);
        // Placed at the top edge; a cut counts y upward, so the negative values hang down into the
        // picture.
        for (var x = 200; x < 4600; x += 620)
            Paste(x, 0, new Cut().Shape("-330,10 330,10 310,-20 ~150,-70 ~0,-84 ~-150,-70 -310,-20").Line(3, "310,0 310,-150").Oval(310, -166, 13, 22), .14f);
    }

    /// <summary>
    /// Gives the triggers of the walk one width, 120, so that x alone tells them apart in place.
    /// </summary>
    ObjectBuilder Step(string name, float x, GraphComponent graph) => Area(name, x, 120, graph).NotSaved();

    void AddFog()
    {
        // FogAlphaOff has to start from the .24 at which FadeIn ends, or the fog would jump when
        // it begins to clear.
        var fog = Paste(1900, 0, Ep7Gauze.Drop(2500, 716), .88f).Fades("FadeIn", 4, 0, .24f).Fades("FogAlphaOff", 5, .24f, 0);
        var closeIn = new ep7_veil_trigger_fade_in_fog_Component
        {
            Fog = fog,
            CaveBackgrounds = Paste(0, 1080, Ep7Gauze.Cave(), .04f).Fades("FadeOut", 4, 1, 0),
            FadeOutAnimation = "FadeOut",
            FloatingText = Text(1400, 940, name: "FT_VEIL").NotSaved().Fades("FadeIn", 2, 0, 1).Fades("FadeOut", 2, 1, 0),
            FT_Sentence = "VEIL_VOICE",
        };
        Step("TRG_VEIL_FOG", 760, closeIn);
        Step("TRG_VEIL_TEXT_OUT", 1750, new ep7_veil_ft_fade_out_Component());
        // The four clouds are told to fade at the same moment, but the farther ones take longer:
        // 2.6 seconds at 3490, then one second more for each 300, up to 5.6 at 4390. The remainder
        // only varies their drops, from 800 down to 770.
        ObjectBuilder Cloud(float x) => Paste(x, 0, Ep7Gauze.Drop(440, 760 + x % 7 * 10), .84f).OverPeople().Fades("FadeOut", 2 + (x - 3300) / 300, .66f, 0);
        // The clearing graph hands this name to ChangeAnimatorController, so the two must match.
        Lender("OUT_OF_THE_FOG", SecondSeasonCast.zizuvuraz);
        var clear = new ep7_veil_trigger_fog_alpha_off_Component
        {
            FOG_BACKGROUND = fog,
            FogCloud1 = Cloud(3490),
            FogCloud2 = Cloud(3790),
            FogCloud3 = Cloud(4090),
            FogCloud4 = Cloud(4390),
        };
        Step("TRG_VEIL_CLEAR", 3060, clear);
    }

    void AddEye(int number, float x, float y, string sound, float size)
    {
        // The name also makes the flag that sets the gaze free, such as VEIL_EYE1-eyeseek, so no
        // two eyes may share a number.
        var eye = Paste(x, y, Ep7Gauze.Eye(0), .1f, size)
            .Called($"VEIL_EYE{number}")
            .NotSaved()
            .Fades("FadeIn", 1.5f, 0, 1)
            .With(new ep7_veil_calculate_angle_with_eyes_Component());
        string[] gazes = ["Left", "CenterLeft", "Center", "CenterRight", "Right"];
        // Subtracting 2 centres the row: Left draws Eye(-2), Center Eye(0) and Right Eye(2). The
        // gaze graph plays these names, so they must match its switch.
        for (var gaze = 0; gaze < gazes.Length; gaze++)
            eye.State(gazes[gaze], 1, Ep7Gauze.Eye(gaze - 2));
        // The eye opens while he is still 450 short of it: the one at 1980 is set off at 1530.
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
            // Shapes stand at 2050, 2220 and 2390, each with its trigger 130 farther on, so a
            // shape turns only when he has gone by.
            var x = 2050 + 170 * seat;
            var shape = Stand(x, audience[seat].Draw(Pose.Idle).Silhouette(), $"VEIL_SHAPE{seat + 1}").Flip().NotSaved();
            Step($"TRG_VEIL_SHAPE{seat + 1}", x + 130, new ep7_veil_trigger_silhouettes_turn_Component { Character = shape });
        }
        // Fixed to the camera, so 960 is a place on the screen and not on the walk. It stays
        // hidden except while the trigger at 2720 shows it.
        var near = Hang(960, 1500, People.OldLady.Draw(Pose.Idle).Silhouette().Sized(4), "VEIL_SHAPE_NEAR").FixedToCamera().Hidden().NotSaved();
        Step(
            "TRG_VEIL_NEAR",
            2720,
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
        var beach = PictureGroup("GFX_VEIL_BEACH", PaintedBeach, new(3380, 90, 4540, 860)).NotSaved().Fades("FadeIn", 5, 0, 1);
        // Lies 140 before the picture's left edge at 3380, so the five-second fade begins before
        // he stands in front of it.
        Step("TRG_VEIL_BEACH", 3240, new ep7_trigger_to_beach_Component { BackgroundBeach = beach });
        At(3890, 746, Chair().Put(Ep7Gauze.Pages(44), -150).Put(Ep7Gauze.Pages(27), -230).Put(Ep7Gauze.Pages(12), -310).Put(Ep7Gauze.Pages(2), 130)).Flat();
        Bystander(3900, 750, Regulars.Varaza, Facing.Right, Pose.Seated with { Nod = 13, Holds = Held.Book }).Speaks();
        Step("TRG_VEIL_VARAZA", 3560, new ep7_veil_trigger_varaza_cts_Component { RP_to_varaza = Point(4150, 770) });
    }

    void PaintedBeach()
    {
        Mood = Ep7FrameMoods.Distemper;
        Mass(.66f, "3380,90 4540,90 4540,610 3380,610", low: .92f);
        // Places 8, 9 and 10 of the 18 get an empty cut, which leaves a gap in the ring.
        Paste(4010, 470, Carvings.Wreath(18, i => i is > 7 and < 11 ? new Cut() : new Cut().Shape("-20,200 20,200 0,300")).Oval(0, 0, 186), 1);
        foreach (var (x, y) in new[] { (3560, 250), (4360, 210) })
            Billows(.94f, $"{x - 90},{y} {x},{y - 24} {x + 90},{y}", low: .86f, puff: 30);
        // Each row moves 37 to the left while its window moves 37 to the right, so the water keeps
        // to the edge of the painted drop. Row 2 is pasted at 3266 and cut from 114, which is 3380
        // again, and the width of 1160 ends it at 4540.
        for (var row = 0; row < 3; row++)
            Paste(3340 - row * 37, 580 + row * 30, Ep7Gauze.Breakers(1400).Within(40 + row * 37, -60, 1160, 120), .56f - row * .08f);
        Mass(.88f, "3380,660 ~3900,650 4540,664 4540,704 3380,704", low: .8f);
        for (var x = 3570; x < 4540; x += 194)
            Shadow($"{x},90 {x + 3},90 {x + 3},704 {x},704", .12f);
        Gleam(3980, 750, 1100, 210, .9f, warm: true);
        Paste(3380, 104, new Cut().Box(0, 0, 1160, 14), .03f);
    }
}

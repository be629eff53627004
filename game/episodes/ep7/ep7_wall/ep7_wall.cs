/*
 * Builds the wall in two layers: the wall itself with INT_FACE and the bell push, and over it an
 * enlarged face that starts unseen with its hotspots hidden. FaceGraph's Open, reached from either
 * of the first two, brings the second layer up, and ep7_face_back takes it down. The Opens and
 * Wakes states are only prepared here and move nothing until they are played.
 */
namespace Lantern.Rooms;

/// <summary>In a round of limelight on black columns: a box-office window carved in the rock, with a sleeping face in it.</summary>
public sealed class ep7_wall : CloseUp
{
    protected override void Build()
    {
        (Mood, Glare) = (Ep7Ruins.Basalt, .15f);
        Backlight(1200, 400, 1400, .3f);
        // Eight columns of 250 run from -60 to 1940, past both sides of the picture. The second
        // mass lightens the last 70 of each as its lit edge.
        for (var x = -60; x < 1920; x += 250)
        {
            Mass(.1f, $"{x},-9 {x + 250},-9 {x + 250},1090 {x},1090", low: .16f);
            Mass(.2f, $"{x + 180},-9 {x + 250},-9 {x + 250},1090 {x + 180},1090", low: .26f);
        }
        Ray("1929,60 1929,560 1100,900 1000,-30", .24f, .2f, warm: true);
        // The eight points lie 460 from the centre 960,430; on the diagonals that is 325 each way.
        Ray("~960,-30 ~1285,105 ~1420,430 ~1285,755 ~960,890 ~635,755 ~500,430 ~635,105", .9f, .8f, warm: true);
        Paste(960, 440, Ep7Ruins.BoxOffice(), .72f);
        Spot("810,250 1110,250 1110,650 810,650").Hotspot("INT_FACE", new ep7_face_Component()).NotSaved();
        AddSwitch();
        AddFace();
        RockRolls();
        WayBack<ep7_tombEntrance>();
        Runs(new ep7_room_wall_Component());
    }

    /// <summary>While the screen is dark, the rock is seen to run aside before the daylight.</summary>
    void RockRolls()
    {
        var daylight = OverTheDark("GFX_DAYLIGHT_BEHIND_ROCK", new Cut().Put(Lancet(270, 600), 0, -390, 1.3f));
        var rock = OverTheDark("", Ep7Ruins.Slab().Sized(1.3f));
        // The rock waits at 960 until .4, slides 384 to the left by 2.6 and creeps the last 6 by
        // 3. The daylight is given no path, so it stays in place and is uncovered.
        daylight.State(
            "Opens",
            3,
            [daylight.Cue.Seen(.1f, 2.9f, .1f), rock.Cue.Seen(.1f, 2.9f, .1f).Goes((0, 960, 532), (.4f, 960, 532), (2.6f, 576, 532), (3, 570, 532))]
        );
    }

    // It lies clear of the enlarged face.
    void AddSwitch()
    {
        // The enlarged face reaches to 960 + 470 = 1430, so the push can still be used beside it;
        // ep7_secret_switch then only rings.
        const string Push = "1540,380 1660,380 1660,500 1540,500";
        var push = Hang(1600, 440, Ep7Ruins.BellPush()).Tone(.08f);
        Spot(Push).Hotspot("INT_SECRET_SWITCH", new ep7_secret_switch_Component()).Highlights(push).NotSaved();
        Spot(Push).AcceptsItems("CMB_SECRET_SWITCH", ("INV_COIN", "WRONG_COIN_SWITCH")).NotSaved();
    }

    void AddFace()
    {
        const string Mouth = "820,540 1100,540 1100,690 820,690";
        var asleep = Close(awake: false);
        var face = Hang(960, 420, asleep, "FACE").Tone(.72f).OverPeople().NotSaved();
        // Unseen at first; FaceGraph's Open fades the colour of FACE in, and ep7_face_back fades
        // it out.
        face.Prop!.Opacity = 0;
        var coin = Hang(960, 613, new Cut().Flame.Oval(0, 0, 42, 11).Shade.Line(2.5f, "-34,0 34,0"), "GFX_COIN_IN_MOUTH").OverPeople().Hidden().NotSaved();
        var awake = Close(awake: true);
        // The eyes open at .5 and the shaking starts at 1.1. Face and coin both use Grinding, so
        // the coin keeps its place in the mouth.
        face.State(
            "Wakes",
            2.2f,
            [
                face.Cue.Looks(time => time < .5f ? asleep : awake).Goes(time => new(960 + Grinding(time), 420)),
                coin.Cue.Goes(time => new(960 + Grinding(time), 613)),
            ]
        );
        // Kept out of the parts below: as a child of FACE it would be enabled at every opening,
        // whether the mouth has been paid or not.
        Spot(Mouth).Hotspot("INT_MOUTH_PAID").Hidden().NotSaved().TakesTurns();
        ObjectBuilder[] parts =
        [
            Spot(Mouth).Hotspot("INT_MOUTH").TakesTurns(),
            Spot(Mouth).AcceptsItems("CMB_MOUTH", ("INV_CLAPBOARD4", "WRONG_BOARD_MOUTH")),
            // beside the face; the one arrow of the picture leads back from the wall
            Spot("250,130 470,130 470,690 250,690").Hotspot("INT_FACE_BACK", new ep7_face_back_Component()),
        ];
        // As children of FACE these are enabled and disabled together with it by the two face
        // graphs.
        foreach (var part in parts)
            part.Hidden().NotSaved().Object.SetParent(face);

        static Cut Close(bool awake) => new Cut().Tone(-.62f).Oval(0, -10, 470).Put(Ep7Ruins.Face(awake), 0, 0, 1.2f);

        // Still until 1.1, then up to 4 to either side, about seven times a second.
        static float Grinding(float time) => time < 1.1f ? 0 : 4 * MathF.Sin(time * 44);
    }
}

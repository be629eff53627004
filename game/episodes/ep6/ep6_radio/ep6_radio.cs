/*
 * Builds the close-up of the wireless and connects its parts to the puzzle. Each Dial call makes a
 * scale, the knob below it and an Ep6RadioDial that holds the pictures for every mark. The two
 * dials go to the puzzle, and their scene objects go to the switch and to the room graph. The
 * shadows of the hands wait behind the cloth until the room graph plays them for the solution.
 */
using static Lantern.Art.Radios;

namespace Lantern.Rooms;

/// <summary>A close-up: the wireless in the attic. One dial finds the piano, the other clears the noise from it.</summary>
public sealed class ep6_radio : CloseUp
{
    protected override void Build()
    {
        (Mood, Glare) = (Ep6HouseMoods.Tar, .4f);
        Backlight(960, 480, 1300, .95f);
        Paste(0, 930, Ep6Fittings.Seams(1920, 21), .5f);
        Paste(960, 930, Ribs(), .06f);
        Paste(1640, 330, Ep6Fittings.Port(130), .08f);
        Murk(960, 480, 1200, .6f);
        Hang(960, 1090, new Cut().Box(-980, 0, 1960, 160).Lift.Box(-980, 150, 1960, 26));
        Hang(340, 916, Books(4, 7).Muted()).Size(2.2f).Tone(.06f);
        Paste(1360, 700, new Cut().Line(10, "0,0 ~110,20 ~170,-80 ~200,-200 ~330,-206 ~380,-260 390,-400"), .04f);

        // The graphs ask this object whether the set is on. The state is saved, so the set can
        // still be on at the next visit.
        Hang(960, 916, RadioCabinet(), "GFX_RADIO_BG").Tone(.09f).States(("Off", RadioCabinet()), ("On", RadioCabinet(on: true))).SharesSavedState();
        // Its strength is the puzzle's Noise times .2 times two sines, so it never passes a fifth
        // of the noise and is gone when there is none.
        var dimness = Hang(960, 916, RadioDimness()).Tone(.04f);
        HandsBehindTheCloth();
        // The left dial has 8 marks and starts at 6, the right one has 3 and starts at 0.
        var (left, right) = (Dial(740, "LEFT", marks: 8, first: 6), Dial(1180, "RIGHT", marks: 3, first: 0));
        // The bare spindle and its hotspot are what is seen without the knob; the room graph
        // exchanges them for the hidden switch once KNOB_INSERTED is set.
        var spindle = Hang(960, 770, BareSpindle(), "GFX_RADIO_SWITCH");
        Spot("890,690 1030,690 1030,840 890,840").Hotspot("INT_RADIO_SPINDLE").Refuses(("INV_KNOB", "KNOB_FROM_HERE")).Highlights(spindle).TakesTurns();
        // The switch needs both dials, because turning the set on or off must update their
        // pictures as well.
        Hang(960, 770, SwitchKnob(), "INT_RADIO_SWITCH").Hidden().Hotspot(new ep6_radio_switch_Component { LeftDial = left.Object, RightDial = right.Object });

        WayBack<ep6_attic>();
        // Both lists run from the clean clip to "dirty_1", five in each; keep them in the same
        // order.
        var puzzle = new Ep6RadioPuzzle
        {
            LeftDial = left,
            RightDial = right,
            PianoTracks = Clips("piano_clean_5", "piano_dirty_4", "piano_dirty_3", "piano_dirty_2", "piano_dirty_1"),
            SilenceTracks = Clips("silence_clean_5", "silence_dirty_4", "silence_dirty_3", "silence_dirty_2", "silence_dirty_1"),
        };
        // the valves gutter as much as it crackles
        Always(10, dimness.Cue.Fades(time => puzzle.Noise * .2f * MathF.Abs(MathF.Sin(time * 8) * MathF.Sin(time * 3))));
        Runs(new ep6_room_radio_Component { LeftDial = left.Object, RightDial = right.Object }, puzzle);
    }

    /// <summary>The ribs of the roof stand round the set like the waves that it sends out.</summary>
    static Cut Ribs() =>
        new Cut().Repeat(4, (ribs, i) =>
            ribs.Put(new Cut().Tone(.42f - i * .14f).Line(26 + i * 8, "-520,0 ~-500,420 ~-330,760 0,940 ~330,760 ~500,420 520,0"), size: 1 + i * .26f)
        );

    /// <summary>While the piano is heard clearly, the shadows of the hands that play it lie on the cloth.</summary>
    void HandsBehindTheCloth()
    {
        // The right hand is the left one mirrored.
        var (left, right) = (Hand(), Hand().Flip());
        // One state on the left hand moves both, so the graph has a single name to play. The right
        // hand comes .55 seconds later, half of its 1.1, and the same 1.1 puts its swaying out of
        // step.
        left.Called("GFX_RADIO_HANDS").State("Play", 6, [Plays(left, 850, 0), Plays(right, 1070, 1.1f)]);

        ObjectBuilder Hand() => Hang(960, 520, Ep6Prompter.LongHand(new Cut()).Sized(2.3f)).Tone(.02f);
        static Cue Plays(ObjectBuilder hand, float x, float after) =>
            hand
                .Cue.Seen(after * .5f, 6, .7f)
                .Goes(time => new(x + 34 * MathF.Sin(time * 1.3f + after), 486 + 16 * MathF.Sin(time * 7 + after * 3)))
                .Turns(time => 6 * MathF.Sin(time * 3.5f + after));
    }

    /// <summary>With the knob below it that moves it on.</summary>
    Ep6RadioDial Dial(float x, string side, int marks, int first)
    {
        var scale = Hang(x, 632, RadioDial(marks, first), $"GFX_RADIO_DIAL_{side}");
        // The knob's graph is given the scale above it, so each knob turns only its own dial.
        Hang(x, 795, RadioKnob(), $"INT_RADIO_{side}").Hotspot(new ep6_radio_button_Component { ButtonToAdvance = scale });
        // Every mark is drawn twice, unlit and lit. DefaultFrame is the same mark as in the first
        // picture, so the dial and what is seen agree from the start.
        return scale.Object.Add(
            new Ep6RadioDial
            {
                DefaultFrame = first,
                FramesOff = scale.Pictures(marks, mark => RadioDial(marks, mark)),
                FramesOn = scale.Pictures(marks, mark => RadioDial(marks, mark, on: true)),
            }
        );
    }
}

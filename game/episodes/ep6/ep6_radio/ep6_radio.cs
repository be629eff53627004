using static Lantern.Art.Radios;

namespace Lantern.Rooms;

/// <summary>A close-up: the wireless in the attic. One dial finds the piano, the other clears the noise from it.</summary>
public sealed class ep6_radio : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(1300, 330, 1700, .95f);
        Wall(Cover.Planks);
        Hang(1620, 300, RoundWindow(190));
        Hang(300, 130, new Cut().Put(Beam(1500, 90), turn: 36));
        Hang(960, 1090, new Cut().Box(-980, 0, 1960, 160).Lift.Box(-980, 150, 1960, 26));
        Hang(330, 916, Books(4, 7)).Size(2.4f);
        Hang(1600, 916, Items.Bottle()).Size(2.8f);

        Hang(960, 916, RadioCabinet(), "GFX_RADIO_BG").Tone(.09f).States(("Off", RadioCabinet()), ("On", RadioCabinet(on: true)));
        var (left, right) = (Dial(740, "LEFT", marks: 8, first: 6), Dial(1180, "RIGHT", marks: 3, first: 0));
        Hang(960, 770, BareSpindle(), "GFX_RADIO_SWITCH");
        Hang(960, 770, SwitchKnob(), "INT_RADIO_SWITCH").Hidden().Hotspot(new ep6_radio_switch_Component { LeftDial = left.Object, RightDial = right.Object });

        WayBack<ep6_attic>();
        Runs(
            new ep6_room_radio_Component { LeftDial = left.Object, RightDial = right.Object },
            new Ep6RadioPuzzle
            {
                LeftDial = left,
                RightDial = right,
                PianoTracks = Clips("piano_clean_5", "piano_dirty_4", "piano_dirty_3", "piano_dirty_2", "piano_dirty_1"),
                SilenceTracks = Clips("silence_clean_5", "silence_dirty_4", "silence_dirty_3", "silence_dirty_2", "silence_dirty_1"),
            }
        );
    }

    /// <summary>With the knob below it that moves it on.</summary>
    Ep6RadioDial Dial(float x, string side, int marks, int first)
    {
        var scale = Hang(x, 632, RadioDial(marks, first), $"GFX_RADIO_DIAL_{side}");
        Hang(x, 795, RadioKnob(), $"INT_RADIO_{side}").Hotspot(new ep6_radio_button_Component { ButtonToAdvance = scale });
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

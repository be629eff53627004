using static Lantern.Art.Safes;

namespace Lantern.Rooms;

/// <summary>A close-up: the safe in the bricked-up house. It can be opened by ear.</summary>
public sealed class ep5_safebox : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(1700, 520, 2100, .9f);
        Wall(Cover.Trellis);
        Shadow(150, 1100, Ep5PropStore.ChairHeap(), 1.8f, 1.8f, lean: -.06f);
        Hang(960, 500, new Cut().Box(-560, -420, 1120, 840, 24)).Tone(0);
        var door = Hang(960, 500, SafeDoor()).Tone(.14f);
        Hang(1730, 1090, new Cut().Box(-150, 0, 300, 270).Lift.Box(-170, 262, 340, 22).Put(Candle(), 0, 284, 2.1f)).Tone(.06f);
        Hang(0, 0, Cobweb(360)).Tone(.55f);

        var (ring, knob) = (Hang(960, 480, NumberRing(1)), Hang(960, 480, DialKnob(1)));
        var numbers = new PuzzleSafeboxNumbers { Sprites = ring.Pictures(Numbers, NumberRing) };
        var dial = new PuzzleSafeboxDial { Sprites = knob.Pictures(Numbers, DialKnob) };
        ring.With(numbers);
        knob.With(dial);

        var (left, right) = (Button(590, 600, TurningPlate(), "INT_ANTICLOCKWISE").Flip(), Button(1330, 600, TurningPlate(), "INT_CLOCKWISE"));
        door.State("Opens", 2, [Swings(door), Swings(ring), Swings(knob), Swings(left), Swings(right)]);
        WayBack<ep5_brickeduphouse>();
        var room = new ep5_room_safebox_Component();
        Runs(
            room,
            new PuzzleSafebox
            {
                NumberSprite = numbers,
                DialSprite = dial,
                AnticlockWiseButton = Turns(left),
                ClocwiseButton = Turns(right),
                Door = door,
                SolutionNumbers = [5, 2, 7, 3],
                SolvedFlag = room.SolvedFlag,
                SolvedFlagR = "PUZZLE_SAFEBOX_SOLVED_REVERSED",
                RotationDuration = .7f,
                WAIT_TIME = .4f,
            }
        );
    }

    /// <summary>With all that is on the door, on its hinges at the left.</summary>
    static Cue Swings(ObjectBuilder part)
    {
        return part.Cue.Swings(hinge: 380, time => 1 - .34f * Easing.Between(time, .5f, 1.7f));
    }

    static PuzzleSafeboxButton Turns(ObjectBuilder button) =>
        button.Object.Add(new PuzzleSafeboxButton { CursorNormal = CursorPicture.Hand, CursorClicked = CursorPicture.HandClicked });
}

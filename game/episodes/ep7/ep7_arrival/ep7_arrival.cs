namespace Lantern.Rooms;

/// <summary>The lake from afar: a boat at one end, the village at the other.</summary>
public sealed class ep7_arrival : NarratedRoom
{
    const float Journey = 9;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Mist, 3400);
        Backlight(2200, 380, 2800);
        Sea(620, 1080);
        Paste(2700, 630, Hamlet(), .3f);
        var boat = Hang(700, 760, Boat().Put(People.Zizuvuraz.Draw(Pose.Seated), 0, 20, .6f).Sized(.6f));
        Always(4, boat.Cue.Turns(time => 1.5f * MathF.Sin(time * MathF.Tau / 4)));
        CameraObject.Moves("Travelling", Journey, 1480, 0).Raises("Travelling", Journey - 1, "fadeout");
        Runs(new ep7_room_arrival_Component { Camera = CameraObject });
    }
}

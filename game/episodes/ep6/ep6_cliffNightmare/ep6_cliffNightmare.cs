namespace Lantern.Rooms;

/// <summary>Dreamt in the inn's armchair: he stands on the cliff, and comes apart into crows.</summary>
public sealed class ep6_cliffNightmare : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Fever;
        Backlight(960, 400, 1200);
        Sea(460, 620);
        Meadow();
        var doctor = At(960, 720, People.Zizuvuraz.Draw(Pose.Idle), "NIGHTMARE-CTS-ZIZUVURAZ-GFX");
        doctor.State("Zizuvuraz-dissolves", 4, [doctor.Cue.Seen(-1, 2.5f, 2), .. Enumerable.Range(0, 9).Select(Fly)]);
        Runs(new ep6_room_cliffNightmare_Component());
    }

    Cue Fly(int crow)
    {
        var (from, y) = (crow * .2f, 380 + crow * 36);
        return At(960, 721, FlyingCrow()).Flat().Cue.Seen(from, 4).Goes((from, 960, y), (4, 200 + crow * 190, 60));
    }
}

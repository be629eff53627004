namespace Lantern.Rooms;

/// <summary>A bare stage, for one thought. No door leads here.</summary>
public sealed class ep5_theaterNightmare : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Fever;
        Backlight(960, 380, 900, .8f);
        Floor();
        Hang(0, 0, StageCurtain(1900, 620));
        Spawn<ep5_opiumDenNightmare>(960, 720);
        Runs(new ep5_room_theaterNightmare_Component { Spawn_Points = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>Inside the temple, which is a theatre's foyer: the portrait of its oldest subscriber.</summary>
public sealed class ep8_temple : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(960, 300, 1000, .7f);
        Floor(Ground.Slabs);
        Stand(480, Shrines.Column(620));
        Stand(1440, Shrines.Column(620));
        LeftEdge.LeadsTo<ep8_clearing>();
        Hang(960, 300, Ep8Stagecraft.GreatBird().Sized(.6f)).Hotspot("INT_TEMPLE_BIRD");
        Stand(1700, OpenArch()).LeadsTo<ep8_templeStairs>().StandsOpen();
        Runs(new ep8_room_temple_Component { SpawnPoints = Spawns });
    }
}

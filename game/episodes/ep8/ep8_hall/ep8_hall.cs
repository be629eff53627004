namespace Lantern.Rooms;

/// <summary>The hall of the house as a set: the portrait of the host, his clock, and a staircase that is only painted.</summary>
public sealed class ep8_hall : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Backlight(960, 300, 1000, .8f);
        Floor(Ground.Tiles);
        Wall(Cover.Paper, 150);

        Stand(240, FrontDoor()).LeadsTo<ep8_frontyard>(FrontDoor(open: true));
        Stand(1720, Archway()).LeadsTo<ep8_corridor>().StandsOpen();
        Stand(520, Stairs(7, 36)).Hotspot("INT_HALL_STAIRS");
        var secret = new ep8_hall_picture_secret_Component { Image = FullImage(Portrait(480)), SecretSFX = "SFX_SECRET_HALL" };
        Hang(1040, 400, Portrait(220)).Hotspot("INT_HALL_PORTRAIT", secret);

        // its caption comes from the right
        Stand(1400, Clock(), "clock-anim").Loops("clock-anim", 2, Clock()).Hotspot("INT_HALL_CLOCK");

        Point(1720, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Runs(new Ambience_Component { Sound = "CLOCK_TICK" }, new ep8_room_hall_Component { SpawnPoints = Spawns });
    }
}

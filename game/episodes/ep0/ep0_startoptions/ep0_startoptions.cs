namespace Lantern.Rooms;

/// <summary>The vault under the theatre, where the chorus tells the hooded man the custom of the house.</summary>
public sealed class ep0_startoptions : RiteRoom
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1200, 430, 1000, .9f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(520, CellarSteps());
        NestedFrames("150,615 150,220 ~960,20 1770,220 1770,615", 3, 1.6f, .36f);

        // seen for three seconds only: the rite to come, far away through the arch
        Stand(900, Archway());
        Hang(900, 560, new Cut().Flame.Oval(0, 110, 80, 130), "FOCO_RITUALFAR");
        Hang(900, 600, Ep0People.Chorus(raised).Sized(.32f), "SCN_RITUALFAR");

        Chorus(1400, 680, "SCN_CHORUS_RITUAL", ("Chorus 1", Pose.Talk), ("Chorus 2", pointing), ("Chorus 4", bowed), ("Chorus 5", hushing));
        At(1060, 650, Chair());
        At(1800, 760, Candelabra());

        Spawn<general_extras>(480, 760);
        Runs(new ep0_room_ceremony_Component { Spawn_Points = Spawns, CHORUS_FLOATING_TEXT = Text(1250, 200, autohide: true) });
    }
}

namespace Lantern.Rooms;

/// <summary>The empty auditorium, with steps up to the stage. It only leads on.</summary>
public sealed class ep3_theatre : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(1600, 330, 1300, .85f);
        Floor();

        Spawn<ep3_theatreCorridor>(200, 740);
        Stand(760, new Cut().Repeat(6, (row, i) => row.Put(Armchair(), i * 170 - 425, 0, .8f))).Hotspot("INT_THEATRE_SEATS");
        Stand(1640, Curtained(320, 560)).LeadsTo<ep3_theatreStage>().StandsOpen();

        Runs(new ep3_room_theatre_Component { Spawpoints = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The bookstore's cellar stairs, which a root has come down on its way to the sewer.</summary>
public sealed class ep3_stairwell : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(600, 300, 1100, .8f);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster);

        Stand(520, CellarSteps()).LeadsTo<ep3_bookstoreTreeRoom>().StandsOpen();
        Stand(1000, Bole(90, 800)).Hotspot("INT_STAIRWELL_ROOT");
        Stand(1520, PlankDoor(open: true)).LeadsTo<ep3_sewerCorridor>().StandsOpen();

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_stairwell_Component { Spawpoints = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The study that evening, shrunk to one lamp: Rizadavu has found the diary, and his shadow reads it too.</summary>
public sealed class ep6_closedRoomDiary : Ep6StudySet
{
    protected override void Build()
    {
        Hold(evening: true);
        Stand(180, Ep6Cabins.Door());
        foreach (var officer in Officers())
            officer.Tone(.3f);
        Hang(ShutterX, 530, Ep6Study.Shutter(), "GFX_SHUTTER_EVENING")
            .States(("Closed", Ep6Study.Shutter()), ("Open", Ep6Study.Shutter(1)), ("Thrown", Ep6Study.Shutter(1, thrown: true)));
        WritingDesk();
        Spawn<ep6_kitchen>(700, 740);
        Bystander(1370, 740, Ep6Cast.rizadavuReading, name: "GFX_RIZADAVU_CLOSEDROOM_DIARY").Speaks();
        Runs(new ep6_room_closedRoomDiary_Component { SpawnPoints = Spawns, RizadavuRP = Point(1190, 750) });
    }
}

namespace Lantern.Graphs;

/// <summary>The sounds that the last page starts stay in the classroom.</summary>
public sealed class ep2_room_classroomNgt : NightmareRoomGraph
{
    protected override Chain Leave() => ExitStopping(0, "FX_ROOM_CLASSROOM_NGT_BURDEN", "FX_ROOM_CLASSROOM_NGT_BELLS");
}

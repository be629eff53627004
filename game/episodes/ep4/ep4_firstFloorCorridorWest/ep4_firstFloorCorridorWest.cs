namespace Lantern.Rooms;

/// <summary>The long corridor to summer room and laboratory, with wheel tracks in its dust and a nursery door that has no handle.</summary>
public sealed class ep4_firstFloorCorridorWest : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(500, 300, 1300);
        Floor();
        Wall(Cover.Stripes, 150);
        RightEdge.LeadsTo<ep4_firstFloorCorridorEast>();
        Doorway<ep4_laboratory>(260);
        Doorway<ep4_summerRoom>(760);
        At(1000, 780, new Cut().Lift.Box(-220, 0, 440, 4).Box(-220, 22, 440, 4)).Flat().Hotspot("INT_WHEEL_TRACKS");
        Stand(1400, PanelDoor(160, 380)).Hotspot("INT_NURSERY_DOOR");
        Runs(new ep4_room_firstFloorCorridorWest_Component { Spawpoints = Spawns });
    }
}

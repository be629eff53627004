namespace Lantern.Rooms;

/// <summary>A memory that the play does not use: the corridor before the study.</summary>
public sealed class ep8_m1Corridor : RoomScene
{
    protected override void Build()
    {
        Backlight(960, 380, 1000, .9f);
        Floor();
        Wall(Cover.Paper);

        Spawn<ep8_m1Office>(400, 730);
        var turnAway = new ep8_m1Study_door_Component
        {
            DOOR_CORRIDOR_SENTENCE = "MEMORY_CORRIDOR_DOOR",
            WAIT_DELAY = .3f,
            WAIT_DELAY2 = .3f,
        };
        Stand(1500, DoorAjar()).LeadsTo<ep8_m1Study>(null, turnAway).StandsOpen();

        Runs(new ep8_room_m1Corridor_Component { SpawnPoints = Spawns });
        Remembered();
    }
}

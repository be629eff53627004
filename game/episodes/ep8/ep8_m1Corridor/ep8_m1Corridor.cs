/*
 * Builds a corridor entered from the office, with one door at its far end that names the study as
 * its target. The door carries a graph that answers its opening with TurnAway.
 */
namespace Lantern.Rooms;

/// <summary>A memory that the play does not use: the corridor before the study.</summary>
public sealed class ep8_m1Corridor : RoomScene
{
    protected override void Build()
    {
        Depth(back: 540, far: .42f, near: .9f, vanishing: 1100);
        Backlight(1100, 380, 1200, .3f);
        Bays("900,540 900,300 ~960,200 ~1100,160 ~1240,200 1300,300 1300,540", 1100, 6, .8f, .45f);
        Paving(Ground.Boards, "900,540 1300,540 1900,1100 300,1100", .76f, .4f, turn: 90);
        // Keeps a margin from the walls as the floor widens. At 835 the boards reach from about
        // 584 to 1616, and he may walk from 640 to 1560.
        Walk = "920,548 1280,548 1560,835 640,835";
        Spawn<ep8_m1Office>(800, 780);
        var turnAway = new ep8_m1Study_door_Component
        {
            DOOR_CORRIDOR_SENTENCE = "MEMORY_CORRIDOR_DOOR",
            WAIT_DELAY = .3f,
            WAIT_DELAY2 = .3f,
        };
        Stand(1100, DoorAjar()).LeadsTo<ep8_m1Study>(null, turnAway).StandsOpen();

        Runs(new ep8_room_m1Corridor_Component { SpawnPoints = Spawns });
        Remembered();
    }
}

namespace Lantern.Rooms;

/// <summary>A memory: Zavavir's office as it was, with the books that Anna read, a letter and the wall of cuttings.</summary>
public sealed class ep8_m1Office : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(1000, 380, 1000, .9f);
        Floor();
        Wall(Cover.Panels, 150);

        Spawn<ep8_anna>(860, 740);
        Stand(300, Bookcase()).Hotspot("INT_MEMORY_BOOKS", new ep8_m1Office_books_inspect_Component { DELAY = .5f });
        Hang(680, 420, Clippings()).Hotspot("INT_MEMORY_CUTTINGS", new ep8_m1Office_wall_cuttings_inspect_Component());
        Stand(1080, Desk());
        Hang(1080, 500, Items.Letter()).Hotspot("INT_MEMORY_LETTER", new ep8_m1Office_written_letter_inspect_Component());

        // door and crow are on the right: he turns left from the one, and right to the other
        Hang(1420, 460, OpenSash().Put(Crow(), 0, 10));
        Doorway<ep8_m1Corridor>(
            1720,
            new ep8_m1Office_door_Component
            {
                DOOR_CORRIDOR_SENTENCE = "MEMORY_OFFICE_DOOR",
                WAIT_DELAY = .4f,
                WAIT_DELAY2 = .3f,
            }
        );

        Runs(new ep8_room_m1Office_Component { SpawnPoints = Spawns, Fade_in_duration = 3 }, new ep8_m1Office_fadeout_event_Component());
        Remembered();
    }
}

namespace Lantern.Rooms;

/// <summary>A brewing cellar that the fire spared, with casks, a brace and a diary.</summary>
public sealed class ep7_brewery : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(900, 400, 1300);
        Floor();
        Spawn<ep7_map>(1380, 760, Left);

        // the double climbs from the place where the player is put down
        Stand(320, Ladder(640)).UsedFrom(320, 680).LeadsTo<ep7_burntHouseInt>(null, new ep7_brewery_door_open_Component { FadeTime = 2.4f }).StandsOpen();
        Point(320, 680, "anchor_point_ladder").NotSaved();
        Double(
            320,
            680,
            Regulars.Zizuvuraz,
            "Fake-zizuvuraz-ladder",
            Facing.AwayRight,
            StandardMoves.ClimbDown with
            {
                Name = "Ladder-down",
            },
            StandardMoves.ClimbUp with
            {
                Name = "Ladder-up",
            },
            new("Off", .1f)
        );
        Stand(760, Cask().Put(Cask(), 230)).Hotspot("INT_BREWERY_CASKS");
        Hang(1200, 480, Ep7HillItems.Brace()).PickUp("INV_BRACE", "BRACE_TAKEN");
        At(1580, 710, Table()).On(0, Items.Book().Sized(.7f)).UsedFrom(1380, 760).Hotspot("INT_DIARY", new ep7_brewery_diary_inspect_Component());
        Runs(new ep7_room_brewery_Component { SpawnPoints = Spawns });
    }
}

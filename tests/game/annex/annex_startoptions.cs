namespace Lantern.Rooms;

/// <summary>All there is of the second episode: other things to carry, other words, and the way back to the first.</summary>
public sealed class annex_startoptions : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(960, 300, 1000, .86f);
        Floor();
        Wall(Cover.Planks);
        Spawn<house_bedroom>(500, 720);
        Hang(500, 420, GothicWindow(220, 430)).Hotspot("INT_WINDOW", new annex_react_window_Component());
        At(1200, 680, Table(260, 130)).On(0, Items.Letter(), "GFX_BILL").PickUp("INV_BILL", "BILL_TAKEN");
        Runs(new house_room_Component { Spawnpoints = Spawns, Song = Downstairs });
    }
}

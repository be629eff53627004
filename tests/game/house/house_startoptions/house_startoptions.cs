namespace Lantern.Rooms;

/// <summary>Where a stay begins: the street before the house, at night. Nothing can be done here but read.</summary>
public sealed class house_startoptions : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1300, 330, 1000, .8f);
        Floor(Ground.Cobbles);
        Wall(Cover.Planks);
        Hang(700, 390, GothicWindow(200, 380));
        Stand(1300, PanelDoor());
        Spawn<house_hall>(300, 740);
        Runs(new house_arrival_Component { Spawnpoints = Spawns, Doorstep = Point(1300, 640) });
    }
}

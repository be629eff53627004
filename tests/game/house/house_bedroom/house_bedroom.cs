namespace Lantern.Rooms;

/// <summary>His room: a diary in his own hand, and a window that looks into another story.</summary>
public sealed class house_bedroom : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(1000, 300, 1000, .9f);
        Floor();
        Wall(Cover.Paper, 140);
        Doorway<house_cellar>(380);
        var table = At(900, 680, Table(260, 130));
        table.On(-70, TableLamp());
        table.On(60, Items.Letter()).Hotspot("INT_DIARY", new house_inspect_diary_Component());
        Hang(1400, 420, GothicWindow(220, 430)).Hotspot("INT_WINDOW", new house_react_window_Component());
        Runs(new house_room_Component { Spawnpoints = Spawns, Song = Upstairs });
    }
}

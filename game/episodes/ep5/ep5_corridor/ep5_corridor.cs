namespace Lantern.Rooms;

/// <summary>The passage under the wall, from the chapel to the house without doors.</summary>
public sealed class ep5_corridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(960, 420, 1000, .6f);
        Floor();
        Wall(Cover.Stone);
        LeftEdge.Exits<ep5_chapel>();
        RightEdge.Exits<ep5_brickeduphouse>();
        Stand(960, Canvases()).Hotspot("INT_CORRIDOR_FLATS");
        LitBy(Ep5Cast.zizuvurazLamp);
        Runs(new ep5_corridor_Component { Spawn_Points = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The only way up to his room leads through the cellar, and past a place where his legs stop obeying him.</summary>
public sealed class house_cellar : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 300, 900, .7f);
        Floor(Ground.Slabs);
        Wall(Cover.Planks);
        Stand(330, PanelDoor(open: true)).LeadsTo<house_pantry>().StandsOpen();
        At(640, 640, Barrel());
        Area("TRG_DRAUGHT", 1000, 120, new house_trg_draught_Component { Retreat = Point(760, 760) });
        At(1280, 640, Crate());
        Stand(1580, PanelDoor(open: true)).LeadsTo<house_bedroom>().StandsOpen();
        Runs(new house_room_Component { Spawnpoints = Spawns, Song = Downstairs });
    }
}

namespace Lantern.Rooms;

/// <summary>The dark passage of the lower wards: three cells, a fourth that is bricked up, and a voice.</summary>
public sealed class ep5_gallery : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(300, 300, 1800, .7f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        LeftEdge.LeadsTo<ep5_backyard>();
        ServiceDoor<ep5_restrainRoom>(440);
        ServiceDoor<ep5_genericRoom>(780);
        ServiceDoor<ep5_holeRoom>(1120);

        // next to the cell with the bed
        var bricks = Stand(1430, Brickwork());
        bricks.Hotspot("INT_GALLERY_BRICKS");
        bricks.AcceptsItems("CMB_GALLERY_DOOR_BRICKS");
        Stand(1760, PlankDoor()).Hotspot("INT_VEZIRS_CELL");
        Text(1500, 220, 36, autohide: true).AudibleWithin().With(new ep5_gallery_inside_screams_Component());
        LitBy(Ep5Cast.zizuvurazLamp);
        Runs(new ep5_room_gallery_Component { Spawn_Points = Spawns });
    }
}

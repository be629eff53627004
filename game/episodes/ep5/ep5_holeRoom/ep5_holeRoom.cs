namespace Lantern.Rooms;

/// <summary>A bare cell whose bed stands before a hole in the wall.</summary>
public sealed class ep5_holeRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1200, 300, 1000);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster);
        ServiceDoor<ep5_gallery>(300);
        Hang(760, 380, Scratches()).Hotspot("INT_CELL_TALLY");
        Stand(1400, Hole().Sized(1.4f), "DOOR_HOLEROOM_SEALEDROOM").Hidden().UsedFrom(1400, 690).LeadsTo<ep5_sealedRoom>().StandsOpen();

        // one picture for both places of the bed; it shows the doctor too while he pushes
        Cut Pushed(float by) => new Cut().Put(IronBed(), -by).Put(People.Zizuvuraz.Draw(Pose.Pick), 330 - by, flip: true);
        var bed = At(1400, 650, IronBed(), "SCN_PUSHABLE_BED").Flat();
        bed.States(("bed_initial", IronBed()), ("bed_pushed", Pushed(0)), ("bed_final", new Cut().Put(IronBed(), -480)));
        bed.State("bed_pushed", 2, [.. Enumerable.Range(0, 7).Select(step => Pushed(step * 80))]);
        var spot = Spot("1230,480 1570,480 1570,650 1230,650")
            .UsedFrom(1630, 690)
            .Hotspot("INT_PUSHABLE_BED", new ep5_holeroom_bed_Component { TeleportZone = Point(1290, 690) })
            .Highlights(bed);
        spot.Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
        Obstacle("SCN_NAVOBSTACLE_INITIAL", "1230,620 1570,620 1570,660 1230,660");
        Obstacle("SCN_NAVOBSTACLE_FINAL", "900,620 1230,620 1230,660 900,660").Hidden();
        Runs(new ep5_room_holeRoom_Component { Spawn_Points = Spawns });
    }
}

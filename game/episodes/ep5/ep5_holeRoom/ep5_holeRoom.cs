namespace Lantern.Rooms;

/// <summary>A corner of a cell, counted over with days up to the ceiling; a barred window lays its cold light across a bed that nobody slept in.</summary>
public sealed class ep5_holeRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: 640, far: .72f, near: .92f, vanishing: 1000, tone: .1f);
        Backlight(1300, 300, 1000, .05f);
        Paving(Ground.Slabs, "560,640 1920,640 1920,1080 -60,1080 -60,860", .5f, .24f);
        var side = WallAlong("560,640 -60,860", 1000, .26f, .14f, Cover.Stone);
        Mass(.3f, "560,-9 1930,-9 1930,640 560,640", low: .52f, Cover.Plaster);
        for (var pane = 0; pane < 4; pane++)
            Mass(
                .72f,
                $"{960 + pane * 130},{130 + pane * 44} {1066 + pane * 130},{166 + pane * 44} {1216 + pane * 130},640 {1080 + pane * 136},640",
                low: .9f,
                Cover.Plaster
            );
        Paste(1250, 470, Ep5Cells.Tally(20, 8), .2f, .9f);
        Ray("330,90 330,230 1080,640 960,130", .26f, .1f);
        Gleam(1380, 690, 900, 150, .6f);
        Murk(1200, 440, 1150, .85f);
        Gleam(480, 600, 420, 620, .3f);
        Hang(side, .5f, 590, Ep5Cells.BarredWindow().Unlit());
        Hang(side, .55f, 0, Ep5Cells.IronDoor()).UsedFrom(430, 760).LeadsTo<ep5_gallery>(Slanted(side, .55f, 0, Ep5Cells.IronDoor(open: true)));
        Spot("640,160 960,160 960,440 640,440").UsedFrom(680, 720).Hotspot("INT_CELL_TALLY");
        Stand(1400, Ep5Cells.Breach(lit: false), "DOOR_HOLEROOM_SEALEDROOM").Hidden().UsedFrom(1400, 690).LeadsTo<ep5_sealedRoom>().StandsOpen();
        for (var i = 0; i < 7; i++)
            Paste(1190 - i * 74, 690 + i * i * 1.4f, Ep5Cells.Beetle(), .03f, .5f).Flip();
        Walk = "570,652 1800,652 1800,835 160,835";

        // one picture for both places of the bed; it shows the doctor too while he pushes
        Cut Pushed(float by) => new Cut().Put(IronBed(), -by).Put(People.Zizuvuraz.Draw(Pose.Pick), 330 - by, flip: true);
        var bed = At(1400, 664, IronBed(), "SCN_PUSHABLE_BED").Flat();
        bed.States(("bed_initial", IronBed()), ("bed_pushed", Pushed(0)), ("bed_final", new Cut().Put(IronBed(), -480)));
        bed.State("bed_pushed", 2, [.. Enumerable.Range(0, 7).Select(step => Pushed(step * 80))]);
        var spot = Spot("1230,480 1570,480 1570,664 1230,664")
            .UsedFrom(1630, 690)
            .Hotspot("INT_PUSHABLE_BED", new ep5_holeroom_bed_Component { TeleportZone = Point(1290, 690) })
            .Highlights(bed);
        spot.Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
        Obstacle("SCN_NAVOBSTACLE_INITIAL", "1230,620 1570,620 1570,676 1230,676");
        Obstacle("SCN_NAVOBSTACLE_FINAL", "880,620 1230,620 1230,676 880,676").Hidden();
        Runs(new ep5_room_holeRoom_Component { Spawn_Points = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>Coffin lids line a passage like a guard of honour, with one gap, and footprints lead between them to the daylight.</summary>
public sealed class ep3_awakeningCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 540, far: .4f, near: .92f, vanishing: 1400, tone: .2f);
        Backlight(1380, 400, 1200, .06f);
        Mass(.3f, "1200,540 1200,130 1540,130 1540,540", low: .6f, Cover.Stone);
        Paving(Ground.Slabs, "1200,540 1540,540 2000,1000 2000,1080 -300,1080 -300,860", .72f, .36f);
        var left = WallAlong("1200,540 -300,860", 960, .86f, .66f, Cover.Planks);
        WallAlong("1540,540 2000,1000", 960, .36f, .08f, Cover.Planks);
        foreach (var along in new[] { .1f, .3f, .5f, .7f })
            Rafter(left, along);
        Gleam(1370, 420, 800, 700, .7f);
        Ray("1310,540 1430,540 1420,900 560,900", .7f, .2f);
        Murk(1000, 480, 1300, .85f);

        // the gap is as high as he is, and paler than the rest of the wall
        Paste(left.Foot(.46f).X, left.Foot(.46f).Y, Ep3Undertaker.Lid(470).Silhouette(), .86f, Picture.SizeAt(left.Foot(.46f).Y));
        var lids = new Cut();
        for (var i = 0; i < 9; i++)
        {
            var foot = left.Foot(.03f + i * .086f);
            if (i != 5)
                lids.Put(Ep3Undertaker.Lid(200 + i * 54), foot.X - 700, 690 - foot.Y, Picture.SizeAt(foot.Y));
        }
        Paste(700, 700, lids, .12f).UsedFrom(850, 660).Hotspot("INT_CORRIDOR_LIDS");
        Paste(1640, 520, Ep3Undertaker.FireBucket(), .06f, .9f).UsedFrom(1480, 680).Hotspot("INT_CORRIDOR_BUCKET");
        Paste(1000, 800, Footprints(), .2f).UsedFrom(900, 750).Hotspot("INT_CORRIDOR_FOOTPRINTS");

        LeftEdge.UsedFrom(260, 800).LeadsTo<ep3_awakeningCoffin>();
        LitWay<ep3_backstreet>(1370, 540, DoorAjar(300, 620).Unlit());
        Walk = "1260,546 1500,546 1700,835 100,835 100,800";
        Point(1370, 540).LoopsSound("FX_AMBIENCE_COFFIN_STORE");
        Runs(new ep3_room_awakeningCorridor_Component { Spawpoints = Spawns });
    }

    void Rafter(Flank wall, float along)
    {
        var foot = wall.Foot(along);
        var size = Picture.SizeAt(foot.Y);
        var (top, thick) = (foot.Y - 1000 * size, 50 * size);
        Mass(
            .2f - along * .2f,
            $"{foot.X},{top} 1929,{top} 1929,{top + thick} {foot.X + 5 * thick},{top + thick} ~{foot.X + 1.6f * thick},{top + 2 * thick} {foot.X},{top + 5 * thick}"
        );
    }

    Cut Footprints()
    {
        var prints = new Cut();
        foreach (var (i, place) in Rank("980,800 1340,570", 11).Index())
        {
            var size = Picture.SizeAt(place.Y);
            prints.Put(Ep3Undertaker.Footprint(), place.X - 1000 + i % 2 * 60 * size, 800 - place.Y, size * 1.1f);
        }
        return prints;
    }
}

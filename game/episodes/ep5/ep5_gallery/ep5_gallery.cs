namespace Lantern.Rooms;

/// <summary>The lower wards: one wet green wall runs away into the dark, door after iron door, to a barred one at the very end.</summary>
public sealed class ep5_gallery : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Depth(back: 600, far: .52f, near: .88f, vanishing: 1900, tone: .14f);
        Backlight(300, 300, 1800, .05f);
        Paving(Ground.Slabs, "1500,600 1920,600 1920,1080 -60,1080 -60,800", .6f, .36f);
        Mass(.2f, "1500,100 1920,100 1920,600 1500,600", low: .8f, Cover.Stone);
        var wall = WallAlong("1500,600 -60,800", 860, .56f, .8f, Cover.Tiles, wainscot: 130);
        for (var bay = 0; bay < 5; bay++)
            Hang(wall, .1f + bay * .2f, 0, Arcade(wall.Length / 5, 800)).Tone(.08f);
        Hang(wall, .5f, 600, new Cut().Box(-wall.Length / 2, 0, wall.Length, 12).Box(-wall.Length / 2, 24, wall.Length, 6)).Tone(.08f);
        Mass(.03f, "1800,-9 1930,-9 1930,700 1800,640");
        Ray("70,780 220,762 700,850 200,900", .6f, 0);
        Hang(wall, .92f, 0, Lancet(180, 560)).UsedFrom(170, 800).LeadsTo<ep5_backyard>().StandsOpen();
        Cell<ep5_restrainRoom>(wall, .7f, Ep5Cells.IronDoor("Ilse"));
        Cell<ep5_genericRoom>(wall, .5f, Ep5Cells.IronDoor());
        Cell<ep5_holeRoom>(wall, .3f, Ep5Cells.IronDoor());
        Walk = "1500,612 1770,612 1800,835 60,835 60,800";

        // next to the cell with the bed
        var bricks = Hang(wall, .1f, 0, Ep5Cells.BrickedDoor()).UsedFrom(1500, 650);
        bricks.Hotspot("INT_GALLERY_BRICKS");
        bricks.AcceptsItems("CMB_GALLERY_DOOR_BRICKS");
        Stand(1670, Ep5Cells.BarredDoor()).UsedFrom(1570, 630).Hotspot("INT_VEZIRS_CELL");
        var prisoner = Hang(1670, 600, Ep5Cells.Prisoner(), "GFX_PRISONER").NotSaved();
        prisoner.State("Calls", 3.2f, [prisoner.Cue.Seen(0, 3.2f, .2f).Goes(time => new(1670 + 2 * MathF.Sin(time * 21) * MathF.Sin(time * 4), 600))]);
        var calls = Text(1560, 270, 44, autohide: true).AudibleWithin().With(new ep5_gallery_inside_screams_Component());
        // or it might be the doctor who thinks it
        calls.Object.Get<FloatingText>()!.TextColor = Regulars.Vezir.Voice;
        LitBy(Ep5Cast.zizuvurazLamp);
        Runs(new ep5_room_gallery_Component { Spawn_Points = Spawns });
    }

    void Cell<TRoom>(Flank wall, float along, Cut door)
        where TRoom : RoomScene
    {
        var foot = wall.Foot(along);

        // a bead of gas over each cell tells where the doors are, beyond the reach of his lamp
        Hang(wall, along, 560, Ep5Cells.GasJet()).OverAll().Prop!.Movable = true;
        Hang(wall, along, 0, door).UsedFrom(foot.X + 110, foot.Y + 20).LeadsTo<TRoom>(Slanted(wall, along, 0, Ep5Cells.IronDoor(open: true)));
    }
}

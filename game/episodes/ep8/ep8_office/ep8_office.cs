namespace Lantern.Rooms;

/// <summary>Zavavir's office as a set: a desk with painted papers, the lynx, and a ladder to the attic hatch.</summary>
public sealed class ep8_office : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(900, 360, 1000, .8f);
        Floor();
        Wall(Cover.Panels, 150);

        Doorway<ep8_corridor>(220);
        Stand(640, Desk()).Hotspot("INT_OFFICE_DESK");

        Stand(1100, Pedestal(200, 120));
        Hang(1100, 527, Lynx(), "INT_LYNX").Hotspot(new ep8_office_touch_lynx_Component { BreakLynxSfx = Clips("SFX_LYNX_BREAK")[0] });
        Hang(1100, 527, Lynx(open: true), "INT_BROKEN_LYNX").Hidden().Hotspot("INT_BROKEN_LYNX");

        WayUp(1600);

        Point(220, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Runs(new ep8_room_office_Component { SpawnPoints = Spawns });
    }

    /// <summary>The double, the marker and the place to stand are all at the ladder's foot.</summary>
    void WayUp(float x)
    {
        var hatch = Stand(x, Ladder(620).Put(Trapdoor(), 0, 620).Put(Padlock(), 0, 590, .3f)).UsedFrom(x, 640);
        hatch
            .LeadsTo<ep8_attic>(null, new ep8_office_attic_door_locked_Component(), new ep8_office_attic_door_open_Component())
            .AcceptsItems("CMB_DOOR_OFFICE_ATTIC", ("INV_JAW", "HATCH_WITH_JAW"));
        Point(x, 640, "GFX_FAKE_LADDER_POS");

        var (up, down) = (StandardMoves.ClimbUp, StandardMoves.ClimbDown);
        Move[] climbs =
        [
            up with
            {
                Name = "Ladder-up",
            },
            up with
            {
                Name = "Ladder-up-closed",
            },
            down with
            {
                Name = "Ladder-down",
            },
            down with
            {
                Name = "Ladder-down-closed",
            },
            new("Off", .1f),
        ];
        Double(x, 640, SecondSeasonCast.zizuvuraz, "GFX_FAKE_LADDER_ZIZUVURAZ", Facing.AwayRight, climbs);

        Group("WAY_BLOCKED_ATTIC", Hang(x, 480, Planks(), "INT_ATTIC_STRUCK").Hotspot("INT_ATTIC_STRUCK")).TakesTurns().Hidden();
    }
}

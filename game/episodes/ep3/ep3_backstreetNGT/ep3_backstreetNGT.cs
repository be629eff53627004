namespace Lantern.Rooms;

/// <summary>The back street by night: forty crows sit on the washing lines before the moon, and the way to the coffin is walled up.</summary>
public sealed class ep3_backstreetNGT : BackStreet
{
    protected override void Build()
    {
        Street(night: true);
        RightEdge.UsedFrom(1810, 790).LeadsTo<ep3_marketStreetNGT>();
        At(900, 700, Ep3Backstreets.Pump());
        Hang(1640, 732, PlankDoor().Muted());
        Paste(400, 70, Ep3Backstreets.CrowsInRows(), .03f).UsedFrom(1060, 730).Hotspot("INT_BACKSTREET_CROWS");
        Ray("1310,716 1490,730 1500,880 1120,860", .45f, 0, warm: true);
        Paste(1400, 610, Ep3Backstreets.LaidWindow(night: true), .06f, .66f).UsedFrom(1230, 730).Hotspot("INT_BACKSTREET_NIGHT_WINDOW");
        Paste(260, 642, Ep3Backstreets.BackDoor(bricked: true), .12f, .62f)
            .UsedFrom(340, 664)
            .LeadsTo<ep3_backstreetNGT>(graphs: BlindWay("BACKSTREET_NIGHT_DOOR_1"));
        Runs(new ep3_room_backstreetNGT_Component { Spawpoints = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The archive: shelves of cases, a table of files and a locker.</summary>
public sealed class ep5_archive : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(1000, 300, 1100);
        Floor();
        Wall(Cover.Plaster, 130);
        Doorway<ep5_hall>(260);
        Stand(1500, Stacks()).Hotspot("INT_ARCHIVE_SHELVES");
        Spawn<ep5_map>(900, 740);

        var table = At(1060, 700, Table());
        table.On(0, Ep5Asylum.Papers(), "INT_DOCUMENTS").Hotspot(new ep5_archive_documents_Component(), new ep5_archive_documents1_react_Component());
        table.On(30, Ep5Asylum.Papers(), "INT_DOCUMENTS2").Hidden().TakesTurns().Hotspot();

        // he opens it facing up and to the left
        var locker = Stand(620, Ep5Asylum.Locker(), "SCN_LOCKER").States(("locker_closed", Ep5Asylum.Locker()), ("locker_open", Ep5Asylum.Locker(open: true)));
        var door = Spot("560,300 680,300 680,610 560,610").UsedFrom(720, 650);
        door.Hotspot("INT_LOCKER", new ep5_archive_locker_Component()).Highlights(locker);
        door.AcceptsItems("CMB_LOCKER", ("INV_WEDGEWOOD", "LOCKER_WITH_WEDGE"));
        Hang(620, 440, Ep5AsylumItems.Drawings(), "SCN_INSIDE_LOCKER").Hidden().UsedFrom(720, 650).Hotspot(new ep5_archive_inside_locker_Component());
        Spot("560,300 680,300 680,610 560,610")
            .UsedFrom(720, 650)
            .Hotspot("SCN_LOCKER_EMPTY", new QEV_interactive_inspect_Component { SENTENCE = "LOCKER_EMPTY" })
            .Hidden()
            .TakesTurns()
            .Highlights(locker);

        Runs(new ep5_room_archive_Component { Spawn_Points = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>A gorge of case files, rack behind rack, that ends in one round window; the table stands black against it.</summary>
public sealed class ep5_archive : RoomScene
{
    protected override void Build()
    {
        Mood = new(0x0B090C, 0x2C2438, 0xC29A52, 0xFFF0BC, 0xB8342A, 0xFFC872);
        Depth(back: 560, far: .44f, near: .86f, vanishing: 1120, tone: .16f);
        Backlight(1120, 300, 900);
        Gorge();
        LitWay<ep5_hall>(230, 760, DoorAjar());
        Spot("600,200 850,200 850,560 600,560").UsedFrom(800, 700).Hotspot("INT_ARCHIVE_SHELVES");
        Spawn<ep5_map>(900, 770);
        Walk = "150,768 520,768 760,690 1420,690 1500,756 1800,756 1800,835 150,835";

        var table = At(1130, 730, Table(380));
        table.On(140, TableLamp().Sized(.8f));
        table
            .On(-90, Ep5Records.File(), "INT_DOCUMENTS")
            .UsedFrom(930, 750)
            .Hotspot(new ep5_archive_documents_Component(), new ep5_archive_documents1_react_Component());
        table.On(-50, Ep5Records.OpenFile(), "INT_DOCUMENTS2").UsedFrom(930, 750).Hidden().TakesTurns().Hotspot();

        // he opens it facing up and to the left
        var locker = Hang(1590, 744, Ep5Records.Locker(), "SCN_LOCKER")
            .Size(1.7f)
            .Tone(.08f)
            .States(("locker_closed", Ep5Records.Locker()), ("locker_open", Ep5Records.Locker(open: true)));
        var door = Spot("1530,410 1700,410 1700,740 1530,740").UsedFrom(1710, 770);
        door.Hotspot("INT_LOCKER", new ep5_archive_locker_Component()).Highlights(locker);
        door.AcceptsItems("CMB_LOCKER", ("INV_WEDGEWOOD", "LOCKER_WITH_WEDGE"));
        Hang(1590, 574, Ep5AsylumItems.Drawings(), "SCN_INSIDE_LOCKER")
            .Size(1.9f)
            .Hidden()
            .UsedFrom(1710, 770)
            .Hotspot(new ep5_archive_inside_locker_Component());
        Spot("1530,410 1650,410 1650,740 1530,740")
            .UsedFrom(1710, 770)
            .Hotspot("SCN_LOCKER_EMPTY", new QEV_interactive_inspect_Component { SENTENCE = "LOCKER_EMPTY" })
            .Hidden()
            .TakesTurns()
            .Highlights(locker);

        Runs(new ep5_room_archive_Component { Spawn_Points = Spawns });
    }

    void Gorge()
    {
        Paste(
            1120,
            250,
            new Cut()
                .Tone(.5f)
                .Oval(0, 0, 150)
                .Body.Ring(0, 0, 150, 12)
                .Ring(0, 0, 60, 6)
                .Repeat(12, (cut, i) => cut.Put(new Cut().Box(-3, 60, 6, 90), turn: i * 30)),
            .52f
        );
        Paving(Ground.Boards, "0,560 1920,560 1920,1080 0,1080", .95f, .4f);
        foreach (var (i, (foot, size, gap, tone)) in new[] { (566, .44f, 190, .68f), (610, .52f, 240, .46f), (670, .62f, 330, .14f) }.Index())
        {
            foreach (var side in new[] { -1, 1 })
                Paste(1120 + side * (gap + 220 * size), foot, Ep5Records.Rack(4, 12 - i, i * 2 + side + 1), tone, size);
        }
        Paste(900, 640, Ladder(1150).Leaning(-.13f), .16f, .56f);
        Paste(1340, 650, Ep5Records.Pile(34, 36), .1f, .56f);
        Ray("1010,350 1230,350 1420,800 720,800", .22f, .05f);
        Mass(.04f, "-9,-9 520,-9 520,760 -9,760", low: .16f, Cover.Panels);
        Paste(520, 760, Ep5Records.Rack(2, 9, 9), .05f, .76f);
        Mass(.1f, "1500,-9 1930,-9 1930,744 1500,744", low: .72f, Cover.Panels);
        Murk(1150, 440, 1400, .55f);
        Ray("1690,250 1730,250 1880,790 1560,790", .55f, .5f, warm: true);
        Paste(1710, 0, BareLamp(300).Unlit(), .04f, .76f);
        Paste(700, 456, new Cut().Tone(.7f).Box(-66, 0, 132, 66).Body.Put(Kettle(), size: .55f), .04f);
        Front(1970, 960, Ep5Records.Pile(30, -40)).Size(1.7f);
    }
}

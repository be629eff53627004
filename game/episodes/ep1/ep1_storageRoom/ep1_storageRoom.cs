namespace Lantern.Rooms;

/// <summary>The storage room: furniture heaped into the dusty distance, and before it the master's face, far larger than life.</summary>
public sealed class ep1_storageRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 690, far: .7f, near: .92f, vanishing: 1100, tone: .1f);
        Backlight(1230, 440, 1150, .92f);

        // three ranks of lumber, each darker than the one behind it
        foreach (var (kind, x) in new[] { 1120, 400, 1500 }.Index())
            Paste(x, 620, Ep1Lumber.Heap(kind), .66f, .52f);
        Paving(Ground.Boards, "0,616 1920,616 1920,1080 0,1080", .72f, .24f, turn: 90);
        Paste(1380, 656, Ep1Lumber.Heap(1), .48f, .74f).Flip();
        Paste(520, 656, Ep1Lumber.Heap(2), .42f, .8f);
        Paste(1830, 686, Ep1Lumber.Heap(0), .2f, .9f);
        Mass(.22f, "-20,-20 300,-20 300,690 -20,690", low: .34f, Cover.Planks);
        Murk(1050, 460, 1200, .8f);
        Mass(.03f, "-20,-20 1940,-20 1940,150 1440,110 1400,60 560,60 300,250 -20,250");
        foreach (var (x, drop) in new[] { (1170, 210), (1290, 150) })
            Paste(x, drop, Cage().Muted().Line(3, "0,150 0,400"), .06f, .7f);
        Spot("1130,130 1330,60 1330,160 1210,220 1130,220").UsedFrom(1070, 740).Hotspot("INT_CAGES");
        Ray("1530,124 1690,134 1760,760 1440,760", .4f, .2f);
        Gleam(1600, 750, 460, 110, .6f);
        Particles(1300, 440, Weather.Motes(600, 520));
        Gleam(340, 560, 380, 560, .4f);
        Stand(190, PlankDoor()).UsedFrom(330, 722).LeadsTo<ep1_guestRoom>(PlankDoor(open: true));

        // the master of the house, with his mouth painted out
        var portrait = Hang(820, 700, ManorPortraits.GreatPortrait(cleaned: false)).Size(1.05f).UsedFrom(980, 730);
        portrait.Hotspot("INT_ZAVAVIR_PICTURE", new ep1_storageRoom_inspect_zavavir_portrait_Component());
        portrait.AcceptsItems(
            "CMB_ZAVAVIR_PICTURE",
            ("INV_RAG", "PORTRAIT_WITH_RAG"),
            ("INV_THINNER", "PORTRAIT_WITH_THINNER"),
            ("INV_KNIFE", "PORTRAIT_WITH_KNIFE"),
            ("INV_HAIRPIN", "PORTRAIT_WITH_HAIRPIN")
        );
        Hang(820, 700, ManorPortraits.GreatPortrait(cleaned: true), "gfx_zavavir_mouth_open").Size(1.05f).Tone(.06f).Fades("Idle", .8f, 0, 1).Hidden();

        At(1165, 712, DressForm()).Size(1.15f).UsedFrom(1070, 740).Hotspot("INT_DRESSFORM");
        At(1350, 730, Ep1Lumber.SheetedBoxes()).Size(.85f).UsedFrom(1510, 750).Hotspot("INT_COVERED").Refuses(("INV_THINNER", "THINNER_WITH_COVERED"));
        Paste(1610, 130, new Cut().Shape("-96,4 96,-10 80,44 -80,52").Sky.Shape("-82,8 82,-3 70,38 -70,44").AtNight(), .2f);
        At(1610, 730, Ladder(800))
            .UsedFrom(1600, 744)
            .LeadsTo<ep1_attic>(null, new ClimbAway_Component { To = "ep1_attic", Movement = "StairsUp" })
            .StandsOpen();

        Front(60, 1000, Trunk(400, 160).Silhouette());
        Front(1880, 1040, Boxes(4).Silhouette()).Size(1.7f);
        Walk = "220,716 1720,716 1700,835 300,835";
        Runs(new ep1_room_storageRoom_Component { Spawnpoints = Spawns });
    }
}

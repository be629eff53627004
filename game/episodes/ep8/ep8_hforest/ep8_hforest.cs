namespace Lantern.Rooms;

/// <summary>The playwright's den, lamplit in the foot of a huge black tree: his pages on a line, his horse and its great shadow, his pen.</summary>
public sealed class ep8_hforest : ForestRoom
{
    protected override void Build()
    {
        SetStage(1920, Ep8Forest.Lamplit);
        Backlight(100, 480, 900, .8f);
        foreach (var (x, girth) in new[] { (70, 30), (200, 48), (330, 24) })
            Paste(x, 664, Ep8Forest.Birch(girth, x / 10), .56f + girth / 160f);
        LayBoards(.5f);
        PaintHollow();

        LeftEdge.LeadsTo<ep8_clearing>();
        At(790, 700, RockingHorse().Accent.Box(-30, 118, 50, 22, 8)).Size(1.2f).UsedFrom(640, 716).Hotspot("INT_DEN_HORSE");
        At(1440, 696, Ep8Forest.Copybooks()).Hotspot("INT_DEN_COPYBOOKS").Refuses(("INV_FEATHER", "FEATHER_WITH_COPYBOOKS"));
        At(1180, 700, Table(260, 110)).On(-50, Ep8Items.Quill().Sized(2.2f), "INT_FEATHER").UsedFrom(1045, 712).PickUp("INV_FEATHER", "FEATHER_TAKEN");
        Runs(new ep8_room_hforest_Component { SpawnPoints = Spawns });
    }

    void PaintHollow()
    {
        Mass(.04f, "300,690 ~470,590 ~540,330 ~480,120 330,-9 1929,-9 1929,700", low: .08f);
        foreach (var x in new[] { 600, 690, 1600, 1700, 1810 })
            Paste(x, 0, new Cut().Taper(3, 12, $"0,0 ~{(1150 - x) / 12},-220 ~0,-480 {(x - 1150) / 7},-670"), .15f);
        Mass(.24f, "560,680 ~620,400 ~830,150 1130,20 ~1440,160 ~1640,400 1700,680", low: .3f);
        Mass(.56f, "610,680 ~670,410 ~860,190 1130,70 ~1410,200 ~1590,410 1650,680", low: .86f);
        Gleam(1180, 440, 800, 620, .7f, warm: true);
        Shadow(930, 676, RockingHorse(), 2, 2.1f, lean: .04f, depth: .4f);
        Ray("610,680 1650,680 1860,900 380,900", .75f, 0, warm: true);
        Paste(850, 200, Ep8Rigging.Rope(620, -60, 60), .05f);
        foreach (var (x, y) in new[] { (910, 222), (990, 246), (1070, 262), (1300, 276), (1390, 270) })
            Paste(x, y, new Cut().Put(Ep8Forest.Page(), turn: x % 13 - 6), .05f, .9f);
        Paste(1180, 272, Ep8Child.Lantern().Unlit(), .04f, .8f);
        Border(70, 640, .02f);
    }
}

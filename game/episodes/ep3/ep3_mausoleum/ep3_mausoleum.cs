namespace Lantern.Rooms;

/// <summary>The singer's tomb: vault and round window make one huge pause sign over an empty bier, and roots have pulled down the wall.</summary>
public sealed class ep3_mausoleum : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Marble;
        Depth(back: 660, far: .54f, near: .66f, vanishing: 860, tone: .08f);
        Backlight(860, 330, 1200, .16f);
        Mass(.16f, "-9,-9 1929,-9 1929,660 -9,660", low: .5f, Cover.Stone);
        Mass(.3f, "400,660 400,440 ~530,170 ~860,50 ~1190,170 1320,440 1320,660", low: .7f, Cover.Stone);
        Paving(Ground.Slabs, "0,660 1920,660 1920,1080 0,1080", .56f, .28f);
        Paste(860, 440, Ep3Yard.Fermata(), .96f, 5.2f);
        Ray("796,380 924,380 1130,740 590,740", .6f, .4f);
        Gleam(860, 730, 900, 190, .9f);
        Gleam(1500, 420, 900, 800, .5f);
        Murk(1050, 460, 1300, .8f);
        foreach (var x in new[] { 400, 1320 })
            Paste(x, 668, Shrines.Column(400), .14f, .58f);

        // the coffin has scored the floor on its way out
        Ray("1480,660 1680,660 1620,980 1040,980", .5f, 0, warm: true);
        Paste(1020, 730, new Cut().Taper(3, 7, "0,0 ~240,-14 ~420,20 520,66").Taper(3, 8, "-10,-22 ~260,-42 ~480,0 590,66"), .14f);

        Ray("130,660 240,660 540,980 110,980", .5f, 0);
        LitWay<ep3_backyard>(184, 660, Ep3Yard.TombDoor(open: true).Sized(1.15f));
        Spot("700,30 1020,30 1100,200 930,430 790,430 620,200").UsedFrom(1120, 700).Hotspot("INT_VAULT_WINDOW");
        Hang(540, 540, Ep3Yard.Plaque()).UsedFrom(640, 690).Hotspot("INT_MAUSOLEUM_PLAQUE");
        var bier = At(860, 730, Ep3Yard.Bier()).UsedFrom(630, 744).LoopsSound("FX_AMBIENCE_VAULT");
        bier.Hotspot("INT_COFFIN_PLACE", new ep3_mausoleum_coffin_inspect_Component());
        bier.AcceptsItems("CMB_COFFIN_PLACE", ("INV_VIOLIN", "VIOLIN_WITH_BIER"));

        Paste(1620, 664, Ep3Yard.Roots(), .03f);
        var hole = Paste(1610, 662, Ep3Yard.Breach(), .06f, .8f).UsedFrom(1440, 716);
        hole.Hotspot("INT_HOLE", new ep3_mausoleum_hole_inspect_Component());
        hole.LeadsTo<ep3_bookstoreEntrance>().StandsOpen().Hidden();
        Paste(1700, 716, Ep3Yard.FallenStones(), .2f);
        Particles(860, 560, Weather.Motes(340, 300));

        Walk = "110,668 300,668 340,684 1380,684 1420,712 1650,712 1780,760 1780,835 110,835";
        Runs(new ep3_room_mausoleum_Component { Spawpoints = Spawns });
    }
}

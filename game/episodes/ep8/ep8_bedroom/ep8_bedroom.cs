namespace Lantern.Rooms;

/// <summary>Two walls of a bedroom, alone in the dark: Anna sits with her back to the door, and her face is only in the great mirror.</summary>
public sealed class ep8_bedroom : Ep8HouseSet
{
    const string InTheGlass = "1423,390 ~1435,252 ~1560,173 ~1685,252 ~1697,390 ~1685,528 ~1560,607 ~1435,528";

    protected override void Build()
    {
        BlackStage(Ep8HouseMoods.Soot, 640, .7f, .92f, light: 700);
        Boards(.36f);
        Paving(Ground.Boards, "1080,640 1760,760 1300,900 560,880 250,740", .74f, .5f, turn: -35);
        var lit = WallAlong("1080,640 250,740", 720, .9f, .6f, Cover.Paper, wainscot: 110);
        WallAlong("1080,640 1760,760", 720, .44f, .3f, Cover.Paper, wainscot: 110);
        Hang(lit, .36f, 250, SashWindow(230, 370).AtNight().Unlit().Put(Crescent(34), 46, 290));
        Murk(950, 460, 1250, .7f);
        Rigging();

        Doorway<ep8_corridor>(lit, .85f).UsedFrom(510, 750);
        Spawn<ep8_m1Office>(820, 760);
        Paste(1190, 716, IronBed(), .04f, .85f);
        Paste(1560, 760, Ep8HouseProps.ChevalGlass(), .04f, .95f)
            .UsedFrom(1370, 800)
            .Hotspot("INT_ANNAS_MIRROR")
            .Refuses(("INV_SLATEDISC", "DISC_WITH_MIRROR"));
        Inset(1560, 390, 0, InTheGlass, () => Paste(1500, 640, new Cut().Put(IronBed(), flip: true), .3f, .8f));
        At(680, 720, Suitcase()).UsedFrom(800, 740).Hotspot("INT_ANNAS_SUITCASE");

        var face = Piece(1560, 390, Ep8Anna.Face(), "GFX_ANNA_FACE", .95f).NotSaved().Hidden();
        var look = Area("TRG_ANNA_LOOK", 1130, 700, new ep8_bedroom_trg_face_Component { ANNA_FACE = face });
        var anna = Bystander(1210, 730, Regulars.Anna, Facing.AwayRight, Pose.Seated with { Nod = 24 }, "INT_ANNA")
            .UsedFrom(940, 760)
            .Hotspot(new ep8_bedroom_anna_inspect_Component { ANNA_HEAD = face, TRG_ANNA_LOOK = look })
            .Refuses(("INV_ROOT", "ROOT_WITH_ANNA"), ("INV_POSTER", "POSTER_WITH_ANNA"))
            .RefusesOthers("ITEM_WITH_ANNA");
        Group("ANNA", anna);

        // afterwards: her outline on the wall, a dent where she sat, and the disc on the bed in the glass
        Piece(1210, 560, People.Anna.Draw(Pose.Seated with { Nod = 24 }, away: true).Silhouette(.55f), "GFX_BEDROOMBG_POST_SHADOW", 1.15f).Hidden();
        var bed = Spot("990,540 1370,540 1370,670 990,670").UsedFrom(1090, 750).Hotspot("INT_ANNAS_BED");
        var disc = Piece(1500, 556, Items.Disc(), "INT_SLATEDISC", .8f).UsedFrom(1370, 800);
        Group("SLATE_DISC", bed, disc.PickUp("INV_SLATEDISC", "SLATEDISC_TAKEN")).Hidden();

        Point(240, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Walk = "400,746 900,700 960,734 1380,744 1420,835 400,835";
        Runs(new ep8_room_bedroom_Component { SpawnPoints = Spawns });
    }

    void Rigging()
    {
        Dim(250, 740, new Cut().Put(Ep8Rigging.Brace(480, 150), flip: true));
        Dim(1760, 760, Ep8Rigging.Brace(480, 130));
        Dim(700, 170, Ep8Rigging.Flown(new Cut()));
        Dim(1380, 160, Ep8Rigging.Flown(new Cut()));
        Dim(700, 0, Ep8Rigging.Rope(680, 0, 70));
        Dim(110, 0, Ep8Rigging.Sandbag(220));
        Footlights();
    }
}

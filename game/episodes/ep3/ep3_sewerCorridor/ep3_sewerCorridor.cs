namespace Lantern.Rooms;

/// <summary>The sewer under the bookstore, blocked by the roots of a singing tree with a hollow in them.</summary>
public sealed class ep3_sewerCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(800, 380, 1200, .8f);
        Floor(Ground.Slabs);
        Stand(1300, Vault(700));

        RightEdge.LeadsTo<ep3_sewerPipes>();
        At(1360, 760, Note().Sized(1.3f)).Flat().Hotspot("INT_FLOOR_NOTE", new ep3_sewerCorridor_sewer_note_inspect_Component());

        // in the dark he reaches only what is near his feet, so the hollow lies low
        Stand(800, Bole(260, 900));
        Hang(800, 450, Ep3Bookstore.Hollow(), "gfx_HoleClosing")
            .State("HoleClosing", 1.6f, [.. Enumerable.Range(0, 8).Select(step => Ep3Bookstore.Hollow(1 - step / 8f))]);
        var hollow = Spot("720,320 880,320 880,560 720,560").UsedFrom(690, 650);
        hollow.Hotspot("INT_TREE_HOLE");
        hollow.Hotspot("INT_TREE_HOLE_2").Hidden();
        hollow.AcceptsItems(
            "CMB_TREE_HOLE",
            ("INV_OILLAMP_LIGHTED", "LAMP_WITH_TREE_HOLE"),
            ("INV_MUSICSHEET", "SHEET_WITH_TREE_HOLE"),
            ("INV_DRESS", "COSTUME_WITH_TREE_HOLE"),
            ("INV_WIG", "COSTUME_WITH_TREE_HOLE"),
            ("INV_MASK_FIXED", "COSTUME_WITH_TREE_HOLE")
        );

        // bolted until he has come down through it
        Stand(260, PlankDoor(), "door-closed").Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "STAIRWELL_DOOR_DESC" });
        var open = Stand(260, PlankDoor(open: true), "door-opened").Hidden();
        Spot("180,210 340,210 340,615 180,615").LeadsTo<ep3_stairwell>().Highlights(open).Hidden();

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_sewerCorridor_Component { SpawnPoints = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The violinist's room: he plays to a bare mannequin, with the singer's portrait behind his back.</summary>
public sealed class ep3_violinistRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(900, 330, 1200, .85f);
        Floor();
        Wall(Cover.Paper, 150);

        Doorway<ep3_firstFloorCorridor>(1700);
        Hang(380, 330, Portrait(190)).Hotspot("INT_VIOLINIST_PORTRAIT");
        At(500, 780, Items.MusicSheet().Sized(.55f)).Flat().PickUp("INV_MUSICSHEET", "MUSICSHEET_TAKEN");

        // he faces right; from the mannequin he is seen up and to the left
        var violinist = Person(720, 670, Ep3Cast.violinist, name: "gfx_Violinist").UsedFrom(910, 680);
        violinist.Talks("ACT_VIOLINIST", "ep3_violinist");
        violinist.AcceptsItems(
            "CMB_VIOLINIST",
            ("INV_MASK_BROKEN", "BROKEN_MASK_WITH_VIOLINIST"),
            ("INV_MUSICSHEET", "SHEET_WITH_VIOLINIST"),
            ("INV_VIOLIN", "VIOLIN_WITH_VIOLINIST")
        );

        var mannequin = At(1180, 680, DressForm()).UsedFrom(1300, 720);
        mannequin.Hotspot("INT_MANNEQUIN");
        mannequin.AcceptsItems("CMB_MANNEQUIN", ("INV_MASK_BROKEN", "BROKEN_MASK_WITH_MANNEQUIN"), ("INV_GLOVES", "GLOVES_WITH_MANNEQUIN"));
        At(1180, 681, Ep3Items.Dress().Sized(3).Raised(24), "gfx_Dress_On_Manequin").Flat().Hidden();
        At(1180, 682, Ep3Items.SingersMask().Sized(.85f).Raised(335), "gfx_Mask_On_Manequin").Flat().Hidden();
        At(1180, 683, Ep3Items.Wig().Sized(1.3f).Raised(295), "gfx_Wig_On_Manequin").Flat().Hidden();

        Runs(
            new ep3_room_violinistRoom_Component
            {
                Spawpoints = Spawns,
                RP_VIOLINIST = Point(860, 680),
                FT_VIOLINIST = Text(720, 210, autohide: true),
            }
        );
    }
}

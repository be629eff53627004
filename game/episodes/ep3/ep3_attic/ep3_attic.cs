namespace Lantern.Rooms;

/// <summary>The attic: a piano, the company's trunks, and a feather in a cobweb far above his head.</summary>
public sealed class ep3_attic : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Rafters;
        Backlight(1400, 220, 1100, .85f);
        Floor();
        Wall(Cover.Plaster);

        ServiceDoor<ep3_firstFloorCorridor>(220);
        Stand(660, Piano()).Hotspot("INT_PIANO", new ep3_attic_piano_react_Component());
        At(1720, 680, Trunk()).LoopsSound("FX_AMBIENCE_ATTIC").Hotspot("INT_ATTIC_TRUNKS");

        // he blows from its left, and it comes down beside the way-point
        Hang(1300, 60, Cobweb(220));
        var feather = Hang(1380, 190, Ep3Items.Feather().Sized(.7f), "gfx_feather").UsedFrom(1180, 740);
        feather.State("FeatherAnimation", 2.6f, [feather.Cue.Goes((0, 1380, 190), (.8f, 1480, 330), (1.7f, 1340, 560), (2.6f, 1440, 760))]);
        feather.Hotspot("INT_FEATHER", new ep3_attic_feather_react_Component());
        feather.AcceptsItems(
            "CMB_FEATHER",
            ("INV_OILLAMP_LIGHTED", "LAMP_WITH_FEATHER"),
            ("INV_GLOVES", "GLOVES_WITH_FEATHER"),
            ("INV_WARDROBEKEY", "KEY_WITH_FEATHER")
        );
        At(1440, 760, Ep3Items.Feather().Sized(.7f), "gfx_feather_floor").Flat().Hidden();
        Point(1360, 765, "wp_varaza_feather");

        Runs(new ep3_room_attic_Component { Spawpoints = Spawns });
    }
}

namespace Lantern.Rooms;

/// <summary>The kitchen of the manor, with the door to the cellar. The bathroom lies next door, just near enough for a pot to stay hot.</summary>
public sealed class ep6_kitchen : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Moss, Cover.Tiles, Ground.Slabs);
        ServiceDoor<ep6_backyard>(170);
        Doorway<ep6_downCorridor>(400);
        ServiceDoor<ep6_basement>(640, Locked("BASEMENT_LOCKED"))
            .AcceptsItems("CMB_DOOR_KITCHEN_BASEMENT", ("INV_ATTICKEY", "ATTICKEY_WRONG"), ("INV_BIRDSKEY", "BIRDSKEY_WRONG"), ("INV_REDKEY", "REDKEY_WRONG"));
        Stand(1230, Hearth(520, 840));
        // no more than four seconds from the cooker
        Doorway<ep6_bathroom>(1620);
        Range();
        TeaThings();
        var figure = Bystander(880, 660, Ep6Cast.housekeeper, Facing.Left, name: "GFX_HOUSEKEEPER_KITCHEN").Speaks();
        Group("HOUSEKEEPER_KITCHEN", figure, figure.Talks("ACT_HOUSEKEEPER_KITCHEN", "ep6_housekeeper_kitchen")).Hidden();
        Runs(new ep6_room_Kitchen_Component { SpawnPoints = Spawns });
    }

    /// <summary>He works at it from the left.</summary>
    void Range()
    {
        var cooker = At(1230, 650, Cooker(), "GFX_COOKER").UsedFrom(1040, 672);
        cooker.Hotspot("INT_COOKER");
        cooker.AcceptsItems("CMB_COOKER", ("INV_ENVELOP", "ENVELOP_COOKER"));
        At(1230, 651, new Cut(), "FireCooker").Flat().States(("Off", new Cut()), ("FireCookerAnimation", Cooker(lit: true)));
        At(1230, 670, new Cut(), "fireLight").Flat().States(("Off", new Cut()), ("KitchenFireAnimation", new Cut().Flame.Oval(0, 0, 70, 5)));
        At(1150, 652, Ep6Items.Teapot().Raised(194), "GFX_HOTTEAPOT").Flat().Hidden();
        At(1150, 653, new Cut().Pale.Taper(4, 20, "50,254 ~66,290 ~48,326 70,376"), "GFX_HOTTEAPOT_SMOKE").Flat().Hidden();
    }

    /// <summary>The housekeeper brings them in with her.</summary>
    void TeaThings()
    {
        var table = At(520, 820, Table(400, 140));
        var teapot = table.On(-90, Ep6Items.Teapot(), "GFX_COLDTEAPOT").Hidden();
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_TEAPOT",
            SOUND_CatchingSoundID = "FX_TAKE",
            CrouchToCatch = false,
            DisableAfterCatch = true,
            LookAt = teapot,
            Objects_To_Disable = ["GFX_COLDTEAPOT"],
        };
        Group("COLDTEAPOT", teapot.Hotspot("INT_COLDTEAPOT", take), teapot);
        table.On(100, Items.Matches().Sized(.5f), "GFX_MATCHES").Hidden().PickUp("INV_MATCHES");
        Over(620, 720, 100, 90).Hotspot("INT_MATCHES2");
    }
}

/*
 * Builds the ship's kitchen with its four doors, the cooker and the table, along with things that
 * wait hidden for the story. Range sets up the cooker and lays fire, firelight and hot teapot over
 * it; TeaThings furnishes the table. The housekeeper, the cold teapot and the matches are switched
 * on by the graph ep6_room_Kitchen through the names given here. Layers over the cooker stand a
 * unit or more nearer than what they cover, so their order must be kept.
 */
namespace Lantern.Rooms;

/// <summary>A galley: one huge copper hood over a cold cooker, and daylight falling through a hatch on the table. The bathroom lies just near enough for a pot to stay hot.</summary>
public sealed class ep6_kitchen : ManorCabin
{
    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.Galley, 800, 100);
        Galley();
        LitWay<ep6_backyard>(130, Deck, Ep6Galley.YardDoor());
        CabinDoor<ep6_downCorridor>(350);
        // The three wrong keys have answers of their own, apart from the lock's BASEMENT_LOCKED.
        Stand(570, Ep6Galley.CellarDoor())
            .LeadsTo<ep6_basement>(Ep6Galley.CellarDoor(open: true), Locked("BASEMENT_LOCKED"))
            .AcceptsItems("CMB_DOOR_KITCHEN_BASEMENT", ("INV_ATTICKEY", "ATTICKEY_WRONG"), ("INV_BIRDSKEY", "BIRDSKEY_WRONG"), ("INV_REDKEY", "REDKEY_WRONG"));

        // no more than four seconds from the cooker
        CabinDoor<ep6_bathroom>(1790);
        WalkBetween(90, 1840);
        Range();
        Over(1430, 290, 380, 220).UsedFrom(1240, 740).Hotspot("INT_GALLEY_HOOD");
        TeaThings();
        var figure = Bystander(1100, 716, Ep6Cast.housekeeper, Facing.Right, name: "GFX_HOUSEKEEPER_KITCHEN")
            .Does(Ep6Cast.WringsHands)
            .Speaks()
            .UsedFrom(1250, 770);
        Group(
                "HOUSEKEEPER_KITCHEN",
                figure,
                figure.Talks("ACT_HOUSEKEEPER_KITCHEN", "ep6_housekeeper_kitchen").Refuses(("INV_MATCHES", "MATCHES_WITH_HOUSEKEEPER"))
            )
            .Hidden();
        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        Runs(new ep6_room_Kitchen_Component { SpawnPoints = Spawns });
    }

    void Galley()
    {
        Planking(.5f, .66f);
        Mass(.6f, "1170,700 1170,280 1690,280 1690,700", low: .92f, Cover.Tiles);
        Decking(.64f, Ground.Tiles);
        Murk(1100, 430, 1500, .8f);
        // The beam starts 260 wide under the grating, whose middle is x 760, and comes down
        // slanting to the table at 880.
        Ray("630,96 890,96 1180,800 ~920,836 660,800", .85f, .55f, warm: true);
        Mass(.03f, "-9,-9 1929,-9 1929,60 ~960,118 -9,60");
        Paste(760, 96, Ep6Galley.Grating(), .03f);
        Paste(1430, 300, Ep6Galley.Pans(), .05f);
        Paste(1538, 440, new Cut().Box(-16, 0, 32, 150), .08f);
        Paste(1430, 290, Ep6Galley.Hood(), .06f);
        Paste(330, 96, Ep6Galley.Catch(), .04f);
        Particles(880, 450, Weather.Motes(300, 500));
    }

    /// <summary>He works at it from the left.</summary>
    void Range()
    {
        var cooker = At(1450, 720, Cooker(), "GFX_COOKER").UsedFrom(1270, 740);
        cooker.Hotspot("INT_COOKER", new ep6_kitchen_cooker_inspect_Component());
        cooker.AcceptsItems("CMB_COOKER", ("INV_ENVELOP", "ENVELOP_COOKER"));
        At(1450, 721, new Cut(), "FireCooker").Flat().States(("Off", new Cut()), ("FireCookerAnimation", Cooker(lit: true)));
        // Five bars of light spread over the floor towards the viewer: they are 14 wide and 21
        // apart at the grate, 22 wide and 34 apart at the near edge.
        At(1400, 744, new Cut(), "fireLight")
            .Flat()
            .States(
                ("Off", new Cut()),
                (
                    "KitchenFireAnimation",
                    new Cut().Flame.Repeat(5, (bars, i) => bars.Shape($"{i * 21 - 52},18 {i * 21 - 38},18 {i * 34 - 76},-22 {i * 34 - 98},-22"))
                )
            );
        // Raised by 194 to stand on top of the cooker, while its depth stays just before the fire,
        // at 722 against 721.
        At(1385, 722, Ep6Items.Teapot().Raised(194), "GFX_HOTTEAPOT").Flat().Hidden();
        At(1385, 723, new Cut().Pale.Taper(4, 20, "50,254 ~66,290 ~48,326 70,376"), "GFX_HOTTEAPOT_SMOKE").Flat().Hidden();
    }

    /// <summary>The housekeeper brings them in with her.</summary>
    void TeaThings()
    {
        var table = At(880, 790, Ep6Galley.MessTable());
        var teapot = table.On(-50, Ep6Items.Teapot(), "GFX_COLDTEAPOT").UsedFrom(670, 790).Hidden();
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_TEAPOT",
            SOUND_CatchingSoundID = "FX_TAKE",
            CrouchToCatch = false,
            DisableAfterCatch = true,
            LookAt = teapot,
            Objects_To_Disable = ["GFX_COLDTEAPOT"],
        };
        // The group holds the picture and its target so that one name turns on both; once taken,
        // the component puts the picture away.
        Group("COLDTEAPOT", teapot.Hotspot("INT_COLDTEAPOT", take), teapot);
        table.On(-124, Items.Matches().Sized(.6f), "GFX_MATCHES").UsedFrom(640, 796).Hidden().PickUp("INV_MATCHES", "MATCHES_TAKEN");
        // This marks the empty place at the same -124 on the table, and gives way to the matches
        // when the graph disables INT_MATCHES2.
        table.On(-124, Ep6Galley.Flour(), "GFX_MATCHES_PLACE").UsedFrom(640, 796).Within("700,600 800,600 800,690 700,690").Hotspot("INT_MATCHES2");
    }
}

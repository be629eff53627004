namespace Lantern.Rooms;

/// <summary>The library of the manor. It is heard from where he stands: the fire on the one side, the birds behind the door on the other.</summary>
public sealed class ep6_library : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Ember, Cover.Paper);
        Hang(1400, 440, GothicWindow(220, 470), "background_library").States(("Day", GothicWindow(220, 470)), ("AfterTown", Drapes(260, 480)));
        Stand(210, PanelDoor(), "DOOR_LIBRARY_HALL").LeadsTo<ep6_hall>(PanelDoor(open: true));
        var birds = Stand(1680, ArchDoor(190, 480)).LoopsSound("AMB_BIRDS_ROOM", 900);
        birds
            .LeadsTo<ep6_birdsRoom>(OpenArch(190, 480), Locked("BIRDSROOM_LOCKED"))
            .AcceptsItems("CMB_DOOR_LIBRARY_BIRDSROOM", ("INV_ATTICKEY", "ATTICKEY_WRONG"));
        var shelves = Stand(900, Bookcase(280, 600, 2));
        Stand(1120, Bookcase(280, 600, 5));
        Over(900, 615, 200, 435).Hotspot("INT_LIBRARY1").Highlights(shelves);
        Over(900, 615, 200, 435).Hotspot("INT_LIBRARY2", new ep6_library_library2_inspect_Component { DoLookAt = true }).Highlights(shelves).Hidden();
        var soldier = Hang(1120, 420, Ep6ManorItems.TinSoldier(), "GFX_SOLDIER");
        soldier.Hotspot(
            "INT_TINSOLDIER",
            new ep6_library_tinsoldier_react_Component { LookAt = soldier, Soldier_Img = FullImage(Ep6ManorItems.TinSoldier().Sized(5)) }
        );
        Globe();
        LitBy(SecondSeasonCast.zizuvurazLantern);

        // between the birds' door and the hall's, over the whole depth
        Area("TRG_AFTER_BIRDS_CTS", 1080, 120, new ep6_library_trg_frontyard_door_open_Component { Door_Open = Clips("SFX_FRONT_DOOR_FAR")[0] })
            .TriggeredOnlyBy("Player")
            .Hidden();
        Runs(
            new ep6_room_Library_Component
            {
                SpawnPoints = Spawns,
                Birds = birds,
                Fireplace = Fireside(),
            },
            new Ep6LibraryAudioFix()
        );
    }

    /// <summary>With the fire go the shadows that it throws.</summary>
    ObjectBuilder Fireside()
    {
        var hearth = Stand(560, Fireplace(lit: false)).Size(1.15f).LoopsSound("AMB_FIREPLACE", 1100);
        Stand(560, Blaze(), "fireplace-animation").Loops("Idle", .6f, Blaze(), Blaze(1), Blaze(2));
        Over(560, 615, 240, 240).Hotspot("INT_DECO_LI_FIREPLACE").Highlights(hearth);
        Over(560, 615, 240, 240).Hotspot("INT_DECO2_LI_FIREPLACE").Highlights(hearth).Hidden();
        At(760, 830, Sofa(), "sofa").Flat();
        At(760, 830, Covered(360, 170), "sofa-darkness").Flat().Hidden();
        foreach (var (name, x) in new[] { ("foregroundAnimatedDarkness", 380), ("darkness-animated", 560), ("shadow-chair-animation", 740) })
            At(x, 700, new Cut().Shade.Oval(0, 0, 80, 10), name).Flat();
        return hearth;
    }

    void Globe()
    {
        var globe = At(1330, 700, Globes.LiddedGlobe(), "GFX_GLOBE")
            .Size(1.2f)
            .States(("Closed", Globes.LiddedGlobe()), ("Opened", Globes.LiddedGlobe(open: true)));
        Over(1330, 700, 140, 300).UsedFrom(1200, 730).LeadsTo<ep6_globe>().Highlights(globe);
        Over(1330, 700, 140, 300)
            .Hotspot("INT_GLOBE", new ep6_library_envelop_react_Component { LookAt = globe, Image = FullImage(Ep6ManorItems.Envelope().Sized(6)) })
            .Highlights(globe)
            .Hidden();
        Over(1330, 700, 140, 300).Hotspot("INT_GLOBE2").Highlights(globe).TakesTurns().Hidden();
    }
}

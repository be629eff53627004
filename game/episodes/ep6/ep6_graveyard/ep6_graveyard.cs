namespace Lantern.Rooms;

/// <summary>The graveyard on the way to the cliff: four stones with initials, and one without, which the compass means.</summary>
public sealed class ep6_graveyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .2f;
        Backlight(620, 250, 1300, .85f);
        Moon(620, 200, 70);
        Clouds(190, .74f, 3);
        Hill(.62f, "0,460 ~500,420 ~1100,470 ~1600,400 1920,440");
        Hang(1330, 616, Church(720)).Tone(.38f);
        Fog(340, 620, .8f);
        Hang(960, 618, Fence(2900, 170)).Tone(.36f);
        Meadow();
        Fog(540, 740, .55f, 2);
        LeftEdge.LeadsTo<ep6_map>();
        RightEdge.LeadsTo<ep6_cliff>();
        AddGraves();
        AddBurial();
        Runs(new ep6_room_Graveyard_Component { SpawnPoints = Spawns });
    }

    void AddGraves()
    {
        var stone = Card("GFX_EPITAPH", new Cut().Tone(.2f).Box(-480, -540, 960, 940, 120)).Hidden().NotSaved();
        var words = ViewText(960, 480, 52, "FT_EPITAFIO").Fades("On", .1f, 0, 1).Fades("Off", .1f, 0, 0);
        AddGrave(340, "DECO_GRAVE1", "EPITAPH_1");
        AddGrave(600, "DECO_GRAVE2", "EPITAPH_2");
        AddGrave(1660, "DECO_GRAVE3", "EPITAPH_3");
        AddGrave(880, "GRAVE", "EPITAPH_EDDA").Hotspot("INT_GRAVE2").Hidden();
        At(880, 662, Ep6TownItems.Flowers().Sized(.7f), "GFX_FLOWERS").Flat().Hidden();

        ObjectBuilder AddGrave(float x, string name, string epitaph)
        {
            var grave = At(x, 655, Tomb(Grave.Stone, 170), $"GFX_STONE_{name}");
            grave.Hotspot(
                $"INT_{name}",
                new ep6_graveyard_grave_look_Component
                {
                    Sprite = stone,
                    Floating_Text_ = words,
                    Epitafh_Text = epitaph,
                }
            );
            grave.AcceptsItems($"CMB_{name}", ("INV_COMPASS", "GRAVE_WRONG"));
            return grave;
        }
    }

    // The area lies close before the stone, off the way to the cliff and off the place from which the stone is used.
    void AddBurial()
    {
        At(1290, 649, Hole().Sized(.5f)).Flat();
        var burial = At(1290, 650, Tomb(Grave.Cross, 200), "GFX_GRAVE").UsedFrom(1130, 690);
        var closer = Card("GFX_BURIAL_CLOSE", Tomb(Grave.Cross, 200).Sized(3).Raised(-260)).Hidden().NotSaved();
        burial.Hotspot("INT_BURIAL", new ep6_graveyard_grave_inspect_Component { Sprite = closer });
        burial.AcceptsItems("CMB_BURIAL");
        Spot("1220,500 1360,500 1360,650 1220,650").UsedFrom(1130, 690).Hotspot("INT_BURIAL2").Hidden();
        Point(1130, 690, "RP_BURIAL");
        var digging = new ep6_graveyard_trg_tomb_Component { LookAt = Point(1290, 650, "LOOK_BURIAL"), Half2 = FullImage(Ep6Items.HalfMedal().Sized(4)) };
        Area("TRG_TOMB", 1310, 690, 130, 44, digging);
        Hang(960, 1080, OpenGrave(), "graveyard_detail").FixedToCamera().Hidden();
    }

    static Cut OpenGrave() =>
        new Cut()
            .Tone(-.2f)
            .Box(-980, -20, 1960, 1120)
            .Put(Rock(900, 300, 2), -620, 200)
            .Put(Rock(900, 340, 5), 640, 200)
            .Put(Casket(open: true), 0, 290)
            .Put(Ep6Items.HalfMedal(), -30, 480, 1.6f)
            .Lamp(0, 560, 420, .6f);
}

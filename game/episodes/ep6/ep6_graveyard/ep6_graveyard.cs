namespace Lantern.Rooms;

/// <summary>Five graves in a row under one thorn, which the wind has combed right across the sky; the sunset leaks in by the gate to the cliff.</summary>
public sealed class ep6_graveyard : RoomScene
{
    const float Far = .58f;

    protected override void Build()
    {
        Mood = Ep6TownMoods.Thrift;
        Depth(back: 660, far: Far, near: .7f, tone: .08f);
        PaintHill();
        Paste(130, 668, GatePosts(220, 400), .06f, Far).UsedFrom(120, 764).LeadsTo<ep6_map>().StandsOpen();
        Paste(1800, 668, GatePosts(220, 400), .06f, Far).UsedFrom(1800, 764).LeadsTo<ep6_cliff>().StandsOpen();
        AddGraves();
        AddBurial();
        Front(200, 990, Grasses(700, 170, 2, -.7f));
        Front(1720, 1010, Grasses(600, 190, 5, -.7f));
        Walk = "80,684 1860,684 1860,835 80,835";
        Runs(new ep6_room_Graveyard_Component { SpawnPoints = Spawns });
    }

    void PaintHill()
    {
        Heavens(1800, 560, .44f, .92f);
        Gleam(1800, 520, 1700, 900, .7f, warm: true);
        Clouds(330, .8f, 6, 4);
        Sea(560, 700);
        Mass(.64f, "-9,470 ~200,490 ~480,550 760,600 760,700 -9,700");
        foreach (var i in Enumerable.Range(0, 9))
            Paste(40 + i * 58, 510 + i * 10 + i % 2 * 14, Ep6Square.Gable(220, 240).Silhouette(), .58f, .2f);
        Paste(300, 540, Ep6Square.Church().Silhouette(), .56f, .24f);
        Fog(500, 680, .7f);
        Mass(.68f, "-9,660 ~400,640 ~1000,632 ~1500,640 1929,650 1929,1080 -9,1080", low: .34f);
        foreach (var x in new[] { 340, 800, 1250, 1650 })
            Paste(x, 650, Grasses(480, 40, x, -.8f), .36f);
        Ray("1760,668 1860,668 1500,900 700,860", .4f, 0, warm: true);
        Paste(210, 664, Ep6Cliffs.DryWall(7), .4f, .7f);
        Shadow(1620, 664, Ep6Graves.Thorn(), 1, -.3f, depth: .4f);
        Murk(1250, 460, 1700, .6f);
        Paste(1620, 664, Ep6Graves.Thorn(), .04f);
        Spot("1500,330 1600,330 1660,600 1560,600").UsedFrom(1700, 770).Hotspot("INT_GRAVEYARD_THORN");
        FloorMaterial = "FS_GRASS";
    }

    void AddGraves()
    {
        var words = ViewText(960, 480, 52, "FT_EPITAFIO").Fades("On", .1f, 0, 1).Fades("Off", .1f, 0, 0);
        AddGrave(400, 770, "DECO_GRAVE1", "EPITAPH_1", Ep6Graves.Cooper().Leaning(-.08f), Ep6Graves.Close(Ep6Graves.Cooper(""), 6.4f, 0, -680));
        AddGrave(600, 664, "DECO_GRAVE2", "EPITAPH_2", Ep6Graves.Widow().Leaning(-.04f), Ep6Graves.Close(Ep6Graves.Widow(""), 8, 0, -1524));
        AddGrave(1500, 780, "DECO_GRAVE3", "EPITAPH_3", Ep6Graves.Infant(), Ep6Graves.Close(Ep6Graves.Infant(""), 6.8f, 0, -480));
        AddGrave(880, 680, "GRAVE", "EPITAPH_EDDA", Ep6Graves.Edda(), Ep6Graves.Close(Ep6Graves.Edda(""), 6.4f, -61, -1060)).Hotspot("INT_GRAVE2").Hidden();
        At(870, 690, new Cut().Put(Ep6TownItems.Flowers(), size: 1.2f, turn: -30), "GFX_FLOWERS").Flat().Hidden();

        ObjectBuilder AddGrave(float x, float y, string name, string epitaph, Cut look, Cut close)
        {
            var grave = At(x, y, look.Sized(1.25f), $"GFX_STONE_{name}").UsedFrom(x - 125, y + 26);
            grave.Hotspot(
                $"INT_{name}",
                new ep6_graveyard_grave_look_Component
                {
                    Sprite = CloseView($"GFX_EPITAPH_{name}", close),
                    Floating_Text_ = words,
                    Epitafh_Text = epitaph,
                }
            );
            grave.AcceptsItems($"CMB_{name}", ("INV_COMPASS", "GRAVE_WRONG"));
            return grave;
        }
    }

    /// <summary>Fills the view, and is drawn when it is looked at: all six together would take as much memory as the room.</summary>
    ObjectBuilder CloseView(string name, Cut picture)
    {
        var view = Hang(Scene.View / 2f, Scene.Height / 2f, new Cut().Box(0, 0, 1, 1), name).Tone(0).FixedToCamera().OverAll().Size(1 / Far);
        view.Prop!.Edge = 0;
        return view.State("Idle", .1f, [view.Cue.Looks(_ => picture)]).Hidden().NotSaved();
    }

    /// <summary>While the screen is dark, it is the dark of the grave: with every handful of earth the hole above grows.</summary>
    void Digging()
    {
        var hole = OverTheDark("GFX_DAYLIGHT", Ep6Graves.HoleFromBelow());
        var digger = OverTheDark("", Ep6Graves.DiggerFromBelow(), black: true);
        hole.State(
                "Falls in",
                4,
                [hole.Cue.Fades(time => Easing.Between(time, .3f, .5f)).Grows(Grown), digger.Cue.Fades(time => Easing.Between(time, .3f, .5f))]
            )
            .State("Off", .5f, [hole.Cue.Fades(Gone), digger.Cue.Fades(Gone)]);

        static float Gone(float time) => 1 - time * 2;

        static float Grown(float time)
        {
            var handful = MathF.Floor(time / .55f);
            return MathF.Min(1, .04f + .17f * (handful + Easing.Between(time - handful * .55f, .2f, .5f)));
        }
    }

    // Once the slab is gone, the same cross stands over a pit. The area lies beside it, off all ways: whoever only passes must not dig.
    void AddBurial()
    {
        At(1220, 668, Ep6Graves.Cross().Sized(1.25f)).Flat();
        Hang(1220, 702, Ep6Graves.Pit(), "INT_BURIAL2").Hidden().Within("1150,400 1290,400 1290,700 1150,700").UsedFrom(1080, 740).Hotspot();
        var burial = At(1220, 669, Shifted(0), "GFX_GRAVE").Flat().UsedFrom(1080, 740).State("Opens", 1.6f, [.. Enumerable.Range(0, 16).Select(Shifted)]);
        Digging();
        Lender("DIGGING", Ep6Cast.diggingDoctor);
        var closer = CloseView("GFX_BURIAL_CLOSE", Ep6Graves.Close(Ep6Graves.Cross(), 3.6f, 0, -900));
        burial.Hotspot("INT_BURIAL", new ep6_graveyard_grave_inspect_Component { Sprite = closer });
        burial.AcceptsItems("CMB_BURIAL");
        Point(1080, 740, "RP_BURIAL");
        var digging = new ep6_graveyard_trg_tomb_Component { LookAt = Point(1220, 670, "LOOK_BURIAL"), Half2 = FullImage(Ep6Items.HalfMedal().Sized(4)) };
        Area("TRG_TOMB", 1340, 704, 70, 28, digging);
        CloseView("graveyard_detail", new Cut().Tone(-1).Box(-960, -540, 1920, 1080).Put(Ep6Graves.OpenGrave()));

        static Cut Shifted(int step) =>
            new Cut()
                .Tone(-.3f)
                .Shape("-100,-46 100,-46 80,-10 -80,-10")
                .Put(Ep6Graves.Cross(), size: 1.25f)
                .Put(Ep6Graves.Slab(), step * 4.5f, -50 - step * .6f, turn: -step * .5f);
    }
}

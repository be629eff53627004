namespace Lantern.Rooms;

/// <summary>Rafters that run off into the black, where one lit cloth after another shows Zavavir's life; the last has nobody before it.</summary>
public sealed class ep8_attic : Ep8HouseSet
{
    protected override void Build()
    {
        BlackStage(Ep8HouseMoods.Rust, 690, .72f, .9f, light: 400);
        Boards(.34f);
        for (var truss = 0; truss < 4; truss++)
            Paste(1250, 690, new Cut().Line(30, "-620,0 -620,200 0,720 620,200 620,0"), .2f + truss * .05f, 1 + truss * .3f);
        Flat("150,690 150,330 500,60 520,690", .46f, .74f, Cover.Planks);
        Gleam(480, 750, 900, 200, .8f);
        Gleam(640, 560, 560, 680, .8f);
        Footlights();
        Spawn<ep8_office>(240, 790);
        At(150, 800, Hatchway(), "DOOR_ATTIC_OFFICE").Flat().Hidden().LeadsTo<ep8_office>().StandsOpen();
        var notice = new Cut().Accent.Taper(22, 16, "-110,-40 ~-20,-28 70,-40").Shape("54,0 126,-42 50,-78").Put(Lettering("Exibition", 42, dark: true), 0, 30);
        Paste(350, 380, notice, .04f).UsedFrom(200, 740).Hotspot("INT_ATTIC_ARROW");

        // all of the show is in view from where the area stops him; the shadow hangs to his right
        var (first, second) = (Act(1, 1370, 900, Ep8Tableaus.School()), Act(2, 1280, 1790, Ep8Tableaus.Society()));
        var (third, fourth) = (Act(3, 1240, 1660, Ep8Tableaus.Reader()), Act(4, 1420, 980, Ep8Tableaus.Upstairs()));
        first.Figure.Talks("ATTIC_PLAYWRIGHT_1", "ep8_playwright_attic");
        second.Figure.Speaks("Playwright2");
        third.Figure.Speaks("Playwright3");
        fourth.Figure.Speaks("Playwright4");
        var shadow = Piece(1250, 690, Ep8Tableaus.Beam(), "GFX_ZAVAVIR_SHADOW")
            .Within("1100,130 1400,130 1400,690 1100,690")
            .UsedFrom(900, 760)
            .NotSaved()
            .Hidden();
        var (wayDown, underIt) = (Point(150, 800, "ATTIC_WAY_ON").NotSaved(), Obstacle("", "1200,700 1300,700 1300,724 1200,724"));
        var touch = shadow
            .Hotspot("INT_ZAVAVIR_SHADOW", new ep8_attic_touch_zavavir_shade_Component { Zavavir_shade = shadow, DOOR_TO_HUB = wayDown })
            .RefusesOthers("SHADOW_WITH_ITEM");
        var shoes = Piece(1278, 130, Ep8Tableaus.Shoes(), "GFX_ZAVAVIR_SHOES").NotSaved().Hidden();
        Always(4.5f, shoes.Cue.Turns(time => 2.5f * MathF.Sin(time * MathF.Tau / 4.5f)));

        // he comes in left of the dark, and the area lies just inside it
        var dark = Darkness("GFX_ATTIC_BLACKMATTE", 560).NotSaved();
        var show = new ep8_attic_trg_cts_Component
        {
            PLAYWRIGHT_BG = first.Flat,
            PLAYWRIGHT_BG_2 = second.Flat,
            PLAYWRIGHT_BG_3 = third.Flat,
            PLAYWRIGHT_BG_4 = fourth.Flat,
            PLAYWRIGHT_ACT = first.Figure,
            PLAYWRIGHT_ACT_2 = second.Figure,
            PLAYWRIGHT_ACT_3 = third.Figure,
            PLAYWRIGHT_ACT_4 = fourth.Figure,
            POINT_LIGHT = first.Lamp,
            POINT_LIGHT_2 = second.Lamp,
            POINT_LIGHT_3 = third.Lamp,
            POINT_LIGHT_4 = fourth.Lamp,
            blackmatte = dark,
            WalkmapObstacle = underIt,
            Zavavir_Shadow = shadow,
            Zavavir_Interactive = touch,
            Zavavir_shade = shadow,
            DOOR_TO_HUB = wayDown,
            FadeOutDuration = 3,
            Pause_in_black = 1,
        };
        Area("TRG_ATTIC_SHOW", 660, 140, show).NotSaved();

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_attic_Component { SpawnPoints = Spawns, WalkmapZavavirObstacle = underIt });
    }

    (ObjectBuilder Flat, ObjectBuilder Figure, ObjectBuilder Lamp) Act(int number, float x, float showman, Cut tableau)
    {
        var flat = Piece(x, 690, tableau, $"GFX_ATTIC_FLAT_{number}", .9f).NotSaved().Hidden();
        var beam = new Cut().Flame.Shape("-20,800 20,800 130,0 ~0,-26 -130,0");
        var lamp = Piece(showman, 796, beam, $"GFX_ATTIC_LAMP_{number}").NotSaved().Hidden();
        lamp.Prop!.Opacity = .55f;
        var figure = Bystander(showman, 790, Regulars.Playwright, Facing.Left, name: $"ATTIC_PLAYWRIGHT_{number}").Flat().NotSaved().Hidden();
        return (flat, figure, lamp);
    }
}

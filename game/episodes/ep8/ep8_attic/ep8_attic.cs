namespace Lantern.Rooms;

/// <summary>The attic, where the playwright shows Zavavir's life in four lit scenes; behind the last is the beam.</summary>
public sealed class ep8_attic : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Rafters;
        Backlight(900, 380, 1200, .6f);
        Floor();
        Wall(Cover.Panels);
        Hang(960, 120, Beam(1900));

        Spawn<ep8_office>(260, 730);
        At(150, 800, Hatchway(), "DOOR_ATTIC_OFFICE").Flat().Hidden().LeadsTo<ep8_office>().StandsOpen();
        Hang(400, 470, new Cut().Put(Carvings.Arrow(), flip: true)).Hotspot("INT_ATTIC_ARROW");

        // all of the show is in view from where the area stops him; the shadow hangs to his right
        var (first, second) = (Act(1, 1000, SchoolDesk()), Act(2, 1240, Rostrum(300)));
        var (third, fourth) = (Act(3, 1460, Armchair()), Act(4, 1680, Chair()));
        first.Figure.Talks("ATTIC_PLAYWRIGHT_1", "ep8_playwright_attic");
        second.Figure.Speaks("Playwright2");
        third.Figure.Speaks("Playwright3");
        fourth.Figure.Speaks("Playwright4");

        var shadow = Hang(1500, 600, Ep8Shades.Hanging(), "GFX_ZAVAVIR_SHADOW").NotSaved().Hidden();
        var (wayDown, underIt) = (Point(150, 800, "ATTIC_WAY_ON").NotSaved(), Obstacle("", "1460,640 1540,640 1540,660 1460,660"));
        var touch = shadow.Hotspot("INT_ZAVAVIR_SHADOW", new ep8_attic_touch_zavavir_shade_Component { Zavavir_shade = shadow, DOOR_TO_HUB = wayDown });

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

    (ObjectBuilder Flat, ObjectBuilder Figure, ObjectBuilder Lamp) Act(int number, float x, Cut scenery) =>
        (
            Stand(x + 110, scenery, $"GFX_ATTIC_FLAT_{number}").NotSaved().Hidden(),
            Bystander(x, 700, Regulars.Playwright, Facing.Left, name: $"ATTIC_PLAYWRIGHT_{number}").Flat().NotSaved().Hidden(),
            Hang(x, 120, BareLamp(160), $"GFX_ATTIC_LAMP_{number}").NotSaved().Hidden()
        );
}

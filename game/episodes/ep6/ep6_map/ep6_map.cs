namespace Lantern.Rooms;

/// <summary>A surgeon's sea chart under a swinging lamp: two headlands like a claw, the town between them, and soundings that find no bottom.</summary>
public sealed class ep6_map : MapRoom
{
    const float Ink = .36f;

    protected override void Build()
    {
        (Mood, Glare) = (Ep6HouseMoods.Squall, 0);
        Backlight(960, 540, 1500);
        Outside(Ep6HouseMoods.Cabin, () => Mass(.7f, "0,0 1920,0 1920,1080 0,1080", low: .86f));
        Paste(960, 250, CompassRose(92, 1200), Ink);
        Shore(
            "0,200 ~200,250 ~380,230 ~560,290 ~590,410 ~500,500 ~620,590 ~800,540 ~960,500 ~1140,560 ~1330,570 ~1420,480 ~1350,380 ~1420,240 ~1620,210 ~1760,300 1920,280 1920,1080 0,1080"
        );
        Outside(Ep6HouseMoods.Cabin, () => Paste(0, 0, new Cut().Taper(3, 16, "1230,-980 ~1170,-890 ~1230,-800 ~1200,-690 ~1230,-620 1210,-566"), .74f));
        Engrave();
        Margin(150, 90, 1770, 970);
        Frame(.1f, 1080, "100,44 ~900,38 1820,46 ~1816,520 1824,1018 ~900,1024 96,1016 ~102,500");
        Paste(1850, 1000, new Cut().Put(Ep6Voyage.Lead(700), turn: 4, size: 1.5f), .03f);
        Paste(110, 700, new Cut().Put(Dividers(), turn: 14), .03f);
        Murk(900, 520, 1600, .6f);
        Gleam(600, 560, 1200, 900, .25f, warm: true);
        Runs(
            new ep6_room_map_Component
            {
                FRONTYARD_FT = Place<ep6_frontyard>("DOOR_MAP_FRONTYARD", 390, 420, Ep6Landmarks.Manor().Sized(.44f), "420,960 ~340,800 ~400,620 390,460")
                    .Hidden(),
                INNROOM_FT = Place<ep6_innRoom>("DOOR_MAP_INNROOM", 640, 810, Ep6Landmarks.Inn().Sized(.28f), "420,960 ~520,910 610,846").Hidden(),
                SQUARE_FT = Place<ep6_square>("DOOR_MAP_SQUARE", 980, 690, Ep6Landmarks.Square().Sized(.26f), "800,810 ~900,790 950,726").Hidden(),
                GRAVEYARD_FT = Place<ep6_graveyard>("DOOR_MAP_GRAVEYARD", 1370, 790, Ep6Landmarks.Graves().Sized(.56f), "1080,726 ~1140,776 1214,790").Hidden(),
                CLIFFHOUSEEXT_FT = Place<ep6_cliffHouseExt>(
                        "DOOR_MAP_CLIFFHOUSEEXT",
                        1560,
                        400,
                        Ep6Landmarks.Cottage().Sized(.46f),
                        "1530,780 ~1620,640 ~1540,520 1550,436"
                    )
                    .Hidden(),
            }
        );
    }

    void Engrave()
    {
        foreach (
            var (x, y, fathoms) in new[]
            {
                (700, 470, "4"),
                (860, 440, "7"),
                (1100, 460, "9"),
                (1270, 480, "31"),
                (680, 330, "12"),
                (1240, 370, "400"),
                (740, 170, "26"),
                (1500, 150, "no bottom"),
            }
        )
            Paste(x, y, Lettering(fathoms, 30).Silhouette(), Ink);
        foreach (var (x, y, width) in new[] { (250, 620, 130), (560, 690, 120), (1010, 900, 260), (1690, 560, 100) })
            Paste(x, y, Copse(width, width / 9, x).Leaning(.4f), Ink);
        Paste(0, 0, new Cut().Line(3, "150,-916 470,-916").Repeat(20, (rails, i) => rails.Box(156 + i * 16, -923, 3, 14)), Ink);
        Paste(270, 910, Train().Muted(), Ink, .16f);
        Paste(1580, 930, Fells(4, 3), Ink);
        Paste(780, 930, Fields(), Ink, .8f);
        Paste(1210, 260, Ship(lit: false).Muted(), Ink, .17f);
    }
}

namespace Lantern.Rooms;

/// <summary>A chart of the bay: the manor on one headland, the cliff house on the other, the town between them.</summary>
public sealed class ep6_map : MapRoom
{
    protected override void Build()
    {
        (Mood, Glare) = (Moods.Frost, 0);
        Backlight(960, 540, 1500);
        Mass(.8f, "0,0 1920,0 1920,1080 0,1080", low: .7f);
        Margin(150, 90, 1770, 990);
        Paste(960, 330, Ship(lit: false), .4f, .25f);
        Paste(1640, 880, CompassRose(56, 66), .3f);
        Runs(
            new ep6_room_map_Component
            {
                FRONTYARD_FT = Place<ep6_frontyard>("DOOR_MAP_FRONTYARD", 400, 400, Mansion().Sized(.2f), "560,960 ~400,700 400,470").Hidden(),
                INNROOM_FT = Place<ep6_innRoom>("DOOR_MAP_INNROOM", 700, 840, House().Sized(.22f), "560,960 ~600,930 640,900").Hidden(),
                SQUARE_FT = Place<ep6_square>("DOOR_MAP_SQUARE", 980, 660, Church().Sized(.25f), "800,840 ~900,800 940,720").Hidden(),
                GRAVEYARD_FT = Place<ep6_graveyard>("DOOR_MAP_GRAVEYARD", 1320, 780, Tomb(Grave.Cross), "1100,690 ~1150,760 1200,790").Hidden(),
                CLIFFHOUSEEXT_FT = Place<ep6_cliffHouseExt>("DOOR_MAP_CLIFFHOUSEEXT", 1530, 380, House(420, 380).Sized(.3f), "1420,740 ~1540,600 1530,450")
                    .Hidden(),
            }
        );
    }
}

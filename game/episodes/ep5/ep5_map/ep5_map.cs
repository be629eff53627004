namespace Lantern.Rooms;

/// <summary>A plan of the city, whose streets lie round the river's bend like rows round a stage; the asylum has the gallery.</summary>
public sealed class ep5_map : MapRoom
{
    protected override void Build()
    {
        (Mood, Glare) = (Moods.Tallow, 0);
        Backlight(960, 540, 1500);
        Mass(.97f, "0,0 1920,0 1920,1080 0,1080", low: .9f);
        Paste(820, 900, Ep5Plan.Quarters(), .62f);
        Outside(Moods.Mist, () => Paste(0, 0, new Cut().Taper(50, 130, "100,-930 ~500,-940 ~820,-900 ~1150,-930 ~1450,-820 1850,-780"), .68f));
        Paste(820, 900, Ep5Plan.Bridge(), .4f);
        Paste(1500, 290, Ep5Plan.Contours(), .55f);
        Paste(1660, 560, Copse(170, 20, 4), .3f);
        Paste(1640, 700, CompassRose(56, 66), .3f);
        Paste(1560, 850, Ship(lit: false), .3f, .12f);
        Paste(400, 170, Banderole("The City", 44).Muted(), .3f);
        Gleam(520, 450, 520, 400, 1);
        Gleam(1130, 740, 520, 380, 1);
        Margin(170, 90, 1750, 990);
        Shadow("700,0 740,0 704,1080 700,1080", .1f);
        Shadow("1240,0 1280,0 1244,1080 1240,1080", .1f);
        Outside(Moods.Verdigris, () => Frame(.24f, 1080, "120,44 700,52 1240,40 1800,50 1796,1030 1240,1040 700,1028 124,1036"));
        Murk(1000, 500, 1500, .7f);
        Runs(
            new ep5_room_map_Component
            {
                EAST_HILL_FT = Unknown(
                    Place<ep5_eastHillEntrance>(
                        "DOOR_MAP_EASTHILLENTRANCE",
                        1500,
                        320,
                        Ep5Hill.Asylum().Sized(.21f),
                        "820,966 820,800 ~860,600 ~1060,440 ~1240,420 1370,360",
                        graphs: new ep5_map_easthill_door_Component()
                    )
                ),
                STREET_FT = Unknown(Place<ep5_street>("DOOR_MAP_STREET", 520, 500, Church().Sized(.25f), "820,966 820,800 ~760,660 620,560")),
                DARKSTREET_FT = Unknown(Place<ep5_darkStreet>("DOOR_MAP_DARKSTREET", 1130, 770, DarkHouses(), "820,966 820,800 ~900,830 1000,800")),
            }
        );
    }

    static Cut DarkHouses() =>
        House(260, 520, 3, 0).Put(House(240, 380, 7, 0), -250).Put(House(220, 300, 2, 0), 240).Accent.Box(-30, 180, 60, 90, 20).Sized(.25f);

    /// <summary>Hidden at first. Once drawn in it is "Visible", which the archive asks for.</summary>
    static ObjectBuilder Unknown(ObjectBuilder place)
    {
        place.Object.Get<ObjectStates>()!.States = ["Disabled", "Transition", "Visible"];
        return place.State("Visible", place.Animations["Enabled"]).Then("Transition", "Visible").Hidden();
    }
}

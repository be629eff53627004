namespace Lantern.Rooms;

/// <summary>A plan of the city, with the asylum on its hill.</summary>
public sealed class ep5_map : MapRoom
{
    protected override void Build()
    {
        (Mood, Glare) = (Moods.Tallow, 0);
        Backlight(960, 540, 1500);
        Mass(.8f, "0,0 1920,0 1920,1080 0,1080", low: .7f);
        Margin(150, 90, 1770, 990);
        Paste(900, 700, Hamlet(), .4f, .5f);
        Paste(1640, 880, CompassRose(56, 66), .3f);
        Runs(
            new ep5_room_map_Component
            {
                EAST_HILL_FT = Unknown(
                    Place<ep5_eastHillEntrance>(
                        "DOOR_MAP_EASTHILLENTRANCE",
                        1400,
                        380,
                        Mansion().Sized(.2f),
                        "1000,600 ~1150,560 1300,420",
                        graphs: new ep5_map_easthill_door_Component()
                    )
                ),
                STREET_FT = Unknown(Place<ep5_street>("DOOR_MAP_STREET", 520, 440, Church().Sized(.25f), "820,600 ~700,560 600,480")),
                DARKSTREET_FT = Unknown(Place<ep5_darkStreet>("DOOR_MAP_DARKSTREET", 620, 860, House().Sized(.25f), "880,730 ~840,820 760,860")),
            }
        );
    }

    /// <summary>Hidden at first. Once drawn in it is "Visible", which the archive asks for.</summary>
    static ObjectBuilder Unknown(ObjectBuilder place)
    {
        place.Object.Get<ObjectStates>()!.States = ["Disabled", "Transition", "Visible"];
        return place.State("Visible", place.Animations["Enabled"]).Then("Transition", "Visible").Hidden();
    }
}

namespace Lantern.Rooms;

/// <summary>The yard before the theatre's door, in fog. The playwright is here three times.</summary>
public sealed class ep8_hub1 : RoomScene
{
    protected override void Build()
    {
        Width = 2600;
        Mood = Moods.Mist;
        Backlight(1600, 300, 1300);
        Floor(Ground.Slabs);
        Stand(1600, Facade(1000, 640));
        Hang(1330, 300, BracketLantern()).Hotspot("INT_HUB1_LANTERN");
        Fog(420, 740, .5f);

        Spawn<ep8_fogPath>(200, 740);
        Stand(1600, Curtained(), "DOOR_HUB1_THEATRE").Hidden().LeadsTo<ep8_theatre>().StandsOpen();
        Stand(1600, Planks(), "theatre_obstacle").Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "THEATRE_BOARDED" });
        RightEdge.LeadsTo<ep8_hub2>();

        // the area lies across the whole floor, before anything can be reached
        var mark = Point(840, 730);
        Area(
            "TRG_HUB1_ARRIVAL",
            520,
            140,
            new ep8_hub1_arrival_trigger_Component
            {
                WalkToPlayw = mark,
                PlaywLookAt = mark,
                Dialog = "ep8_playw_hub1_arrival",
            }
        );
        var host = Person(1020, 730, Regulars.Playwright.As("playwright", "PLAYW_HUB1_1"), name: "ACT_PLAYW_HOST").UsedFrom(860, 730);
        Group("PLAYW_HUB1_1", host.Talks("ACT_PLAYW_HOST", "ep8_playw_hub1_host"));

        var face = Hang(960, 1500, People.Playwright.Draw(Pose.Talk)).Size(5).FixedToCamera().Fades("fade_in", .6f, 0, 1).Fades("fade_out", .6f, 1, 0);
        var keeper = Bystander(1830, 680, Regulars.Playwright, Facing.Left, name: "INT_PLAYW_THEATRE").Speaks("Doorkeeper");
        Group("PLAYW_THEATRE", keeper.Hotspot(new ep8_playw_hub1_talk_Component { img = face, dialog_delay = .4f }));
        Group("PLAYW_HUB1_2", Bystander(2250, 670, Regulars.Playwright, Facing.Left, Pose.SittingOnFloor, "INT_PLAYW_RESTING").Hotspot());

        Runs(new ep8_room_hub1_Component { SpawnPoints = Spawns });
    }
}

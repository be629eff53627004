namespace Lantern.Rooms;

/// <summary>The road through rust-coloured woods: nearly black on his arrival, and by lamplight a dead deer lies on it.</summary>
public sealed class ep4_forest : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Width = 2600;
        Backlight(2300, 330, 1300, .5f);
        PictureGroup("background-no-lamp", () => Woods(Moods.Night, .3f));
        PictureGroup("background", () => Woods(Moods.Ember, .7f)).Hidden();
        Meadow();
        FloorMaterial = "FS_LEAVES";

        Spawn<ep4_entrance>(260, 740);
        At(420, 650, Post(420)).Hotspot("INT_FOREST_POST");

        // the area lies between the deer and the house; no entry lies in it or in the obstacle
        var deer = At(1100, 700, Stag().Sized(.6f).Fallen(), "dead-deer").Flat().Hidden();
        Spot("980,600 1240,600 1240,710 980,710").UsedFrom(1290, 730).Hotspot("INT_DEER").Highlights(deer).Hidden();
        Spot("980,600 1240,600 1240,710 980,710")
            .UsedFrom(1290, 730)
            .AcceptsItems("CMB_DEER", ("INV_VITRIOL", "VITRIOL_ON_DEER"), ("INV_LIGHTBULB_RED", "RED_BULB_ON_DEER"));
        Obstacle("NavObstacle", "980,660 1230,660 1230,708 980,708").Hidden();
        Area("trigger_deer", 1560, 80, new ep4_forest_trigger_deer_Component()).TriggeredOnlyBy("Player").Hidden();

        RightEdge.LeadsTo<ep4_frontyard>();
        LitBy(Ep4Cast.varazaLamp);
        Runs(new ep4_room_forest_Component { Spawpoints = Spawns });
    }

    void Woods(Mood mood, float light)
    {
        Mood = mood;
        Backlight(2300, 330, 1600, light);
        Hang(1300, 620, Grove(2500, 16, 50));
    }
}

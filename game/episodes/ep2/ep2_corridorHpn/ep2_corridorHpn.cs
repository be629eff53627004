namespace Lantern.Rooms;

/// <summary>The school's corridor as the hypnosis shows it: far too long, with the dead of the last house standing in it.</summary>
public sealed class ep2_corridorHpn : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 5200;
        Mood = Moods.Midnight;
        Backlight(2600, 300, 3200);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster, 150);
        for (var x = 500; x < 5200; x += 700)
            Stand(x, PanelDoor());

        // each figure is in view from the area before it, and goes at the area just short of it
        Vision("Trigger_1", 1200, new ep2_corridorHpn_trigger_1_Component());
        Vision("Trigger_2", 1620, new ep2_corridorHpn_trigger_2_Component());
        At(1850, 650, Chair().Put(People.Zavavir.Draw(Pose.Idle with { Nod = 24 }), 0, 100), "Zavavir").Flip().NotSaved();
        Vision("Trigger_3", 2700, new ep2_corridorHpn_trigger_3_Component());
        Vision("Trigger_4", 3100, new ep2_corridorHpn_trigger_4_Component());
        At(3380, 650, Ep2School.Cradle().Put(People.Anna.Draw(Pose.Reading), -170), "AnnaBaby").Flip().NotSaved();
        Vision("Trigger_5", 4300, new ep2_corridorHpn_trigger_5_Component());

        ScreenText("corridor_text_1", 960, 170, height: 260);
        ScreenText("corridor_text_2", 960, 170, height: 260);
        Hang(960, 540, Ep2School.CrowsEye(), "CrowEye").FixedToCamera().Fades("CrowEye", .05f, 0, 1).NotSaved();
        Flash();

        Spawn<ep2_opening>(300, 750);
        Runs(new ep2_room_corridorHpn_Component { Spawpoints = Spawns });
    }

    void Vision(string name, float x, GraphComponent graph) => Area(name, x, 60, graph).TriggeredOnlyBy("Player").NotSaved();
}

namespace Lantern.Rooms;

/// <summary>A shore path at dusk; Rizadavu has gone ahead, and waits below the hut.</summary>
public sealed class ep5_arrival : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 4600;
        Mood = Moods.Afterglow;
        Backlight(3600, 420, 3600, .9f);
        Floor();
        Stand(4250, House(420, 380, lit: 0), "ArrivalBackground");
        Stand(900, Rock());
        Stand(2300, Fence());
        ScreenText("ft", 960, 200);

        // more than two and a half seconds on foot lie between two lines
        for (var line = 1; line <= 3; line++)
            Area($"TRG_ARRIVAL_{line}", line * 900 - 300, 80, new ep5_arrival_title_triggers_Component { Text = $"ARRIVAL_{line}" }).TriggeredOnlyBy("Player");
        Area("TRG_ARRIVAL_HUSH", 3250, 80, new ep5_arrival_title_triggers_exit_Component()).TriggeredOnlyBy("Player");
        Area("TRG_ARRIVAL_END", 3400, 80, new ep5_arrival_final_trigger_Component { FinalWaypoint = Point(4250, 680) }).TriggeredOnlyBy("Player");
        Runs(new ep5_arrival_Component { ZizuvurazSP = Spawn<ep5_RizadavuHouse>(300, 720), RizadavuSP = Point(3650, 680) });
    }
}

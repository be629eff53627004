namespace Lantern.Rooms;

/// <summary>The doctor's dream: a corridor of doors, at whose end a man with one eye holds out his hand.</summary>
public sealed class ep5_zizuvuraznightmare : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 3600;
        Mood = Moods.Fever;
        Backlight(2600, 300, 2600);
        Floor(Ground.Tiles);
        Wall(Cover.Stripes);
        for (var x = 400; x < 3400; x += 480)
            Stand(x, PanelDoor(190, 470 + x / 20));

        // each area spans the whole depth and arms the next; the man waits out of sight
        var last = Area(
                "TRG_DREAM_3",
                2200,
                80,
                new ep5_zizuvuraznightmare_trg_deafcomes_Component
                {
                    Text = "WAKENIGHT_TXT_4",
                    Waypoint1 = Point(2900, 720),
                    Waypoint2 = Point(2420, 750),
                }
            )
            .TriggeredOnlyBy("Player")
            .Hidden()
            .NotSaved();
        var second = Area("TRG_DREAM_2", 1500, 80, new ep5_zizuvuraznightmare_trg_Component { Text = "WAKENIGHT_TXT_3", NextTrigger = last })
            .TriggeredOnlyBy("Player")
            .Hidden()
            .NotSaved();
        Area("TRG_DREAM_1", 800, 80, new ep5_zizuvuraznightmare_trg_Component { Text = "WAKENIGHT_TXT_2", NextTrigger = second })
            .TriggeredOnlyBy("Player")
            .NotSaved();
        Runs(new ep5_zizuvuraznightmare_Component { ZizuvurazSpawnPoint = Spawn<ep5_opening>(260, 750), SinisterManSpawnPoint = Point(3450, 720) });
    }
}

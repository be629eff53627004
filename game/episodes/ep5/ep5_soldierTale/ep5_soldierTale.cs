namespace Lantern.Rooms;

/// <summary>The soldier's memory: a long field by night, over which four men go forward.</summary>
public sealed class ep5_soldierTale : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 3800;
        Mood = Moods.Ember;
        Backlight(2400, 400, 2400);
        Meadow();
        for (var x = 500; x < 3800; x += 700)
            Stand(x, Tree(380, x, .3f, 2));
        Spawn<ep5_recreationWard>(200, 750);
        var officer = At(700, 640, Ep5Inmates.Officer.Draw(Pose.Reach), "Officer").AudibleWithin();

        // all areas span the whole depth, in this order
        Words(520, "TALE_ORDER");
        Beat(900, "", "FX_TALE_BEAT", officer);
        Words(1300, "TALE_FIRST");
        Words(2000, "TALE_SECOND");
        Beat(2300, "FX_TALE_BEAT", "FX_TALE_BEAT_2", officer);
        Words(2700, "TALE_THIRD");
        Area("TRG_TALE_END", 3200, 100, new ep5_soldierTale_trigger_cts_final_Component { Way_Point = Point(3450, 750), Stop_Audio = "FX_TALE_BEAT_2" })
            .TriggeredOnlyBy("Player");

        ScreenText("title_text", 960, 500).NotSaved();
        Runs(
            new ep5_room_soldierTale_Component
            {
                Spawn_Points = Spawns,
                ep5_walkingSoldier2 = Point(420, 690),
                ep5_walkingSoldier3 = Point(560, 800),
                ep5_walkingSoldier4 = Point(860, 720),
                Way_Point2 = Point(3600, 690),
                Way_Point3 = Point(3640, 800),
                Way_Point4 = Point(3700, 730),
            }
        );
    }

    void Words(float x, string text) =>
        Area(
                "TRG_" + text,
                x,
                80,
                new ep5_soldierTale_trigger_floatingText_Component { Text = text, FloatingTextBoxObject = Text(x + 300, 240, 40, autohide: true) }
            )
            .TriggeredOnlyBy("Player")
            .NotSaved();

    void Beat(float x, string stop, string play, SceneObject source) =>
        Area(
                "",
                x,
                80,
                new ep5_soldierTale_trigger_audio_Component
                {
                    Stop_Audio = stop,
                    Play_Audio = play,
                    Source = source,
                }
            )
            .TriggeredOnlyBy("Player");
}

namespace Lantern.Rooms;

/// <summary>Fog behind the gauze, Rirevezer waiting in it, and a night light far to the right.</summary>
public sealed class ep4_fog : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1600, 420, 1700, .9f);
        Meadow();
        Fog(380, 720, .9f);
        Hang(1780, 600, Items.Lantern()).Hotspot("INT_NIGHT_LIGHT").WithoutWalking();

        Spawn<ep4_veridovadeHouse>(220, 750);
        Person(1180, 720, Ep4Cast.Host, name: "ACT_RIREVEZERFOG").Flat().NotSaved();
        // It crosses the whole floor between the two men.
        var follow = new ep4_fog_trigger_fog_Component
        {
            wp_varaza1 = Point(900, 740),
            wp_rirevezer = Point(1860, 680),
            wp_varaza2 = Point(1840, 690),
        };
        Area("trigger_fog", 760, 120, follow).TriggeredOnlyBy("Player").NotSaved();

        Front(960, 1080, Ep4Upstairs.FogBank(), "fog2").Tone(.8f).Fades("Fog", 2.5f, .7f, .12f).NotSaved();
        Front(960, 1080, Ep4Upstairs.FogBank(), "fog1").Tone(.8f).Fades("Idle", 3, 0, .95f).Hidden().NotSaved();

        Runs(new ep4_room_fog_Component { Spawpoints = Spawns });
    }
}

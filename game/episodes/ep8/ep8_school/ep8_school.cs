namespace Lantern.Rooms;

/// <summary>The schoolroom by the sea, with the shadow of a small boy under a desk.</summary>
public sealed class ep8_school : Ep8SchoolSet
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        var set = Set("mirror-school");

        set.Front.LeadsTo<ep8_beach>().StandsOpen();
        set.Yard.LeadsTo<ep8_schoolBackyard>().StandsOpen();
        set.Board.Hotspot("INT_SCHOOL_BOARD");
        set.Mirror.LeadsTo<ep8_schoolMirror>().StandsOpen();
        ReflectionBeyond("MirrorCharacterEP8-school", "Zizuvuraz", set.Mirror);
        Spawn<ep8_f2Atelier>(1200, 690);

        // he crouches before it and to its left; the area belongs to the shade, and goes with it
        var shade = Hang(1340, 620, Ep8Shades.Boy(Pose.Crouch), "GFX_RORO_SHADOW")
            .UsedFrom(1220, 670)
            .Hotspot("INT_RORO_SHADOW", new ep8_school_touch_roro_shade_Component());
        var meeting = new ep8_school_shadow_trigger_Component { Cutscene_Waypoint = Point(1220, 670), ShadowObjetct = shade };
        Area("TRG_SHADOW_SCHOOL", 1130, 100, meeting).Object.SetParent(shade);

        Runs(new ep8_room_school_Component { SpawnPoints = Spawns });
    }
}

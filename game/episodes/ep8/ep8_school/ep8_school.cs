namespace Lantern.Rooms;

/// <summary>The schoolroom by the sea, with the shadow of a small boy under a desk.</summary>
public sealed class ep8_school : Ep8SchoolSet
{
    protected override void Build()
    {
        var set = Set("mirror-school");

        set.Front.LeadsTo<ep8_beach>().StandsOpen();
        set.Yard.LeadsTo<ep8_schoolBackyard>().StandsOpen();
        set.Board.Hotspot("INT_SCHOOL_BOARD")
            .Refuses(("INV_PIANOKEY", "PIANOKEY_WITH_BOARD"), ("INV_POSTER", "POSTER_WITH_BOARD"), ("INV_JAW", "JAW_WITH_BOARD"));
        set.Mirror.LeadsTo<ep8_schoolMirror>().StandsOpen();
        Reflected("MirrorCharacterEP8-school", set.Mirror).Hidden();
        Spawn<ep8_f2Atelier>(1150, 750);

        // he crouches before it and to its left; the area belongs to the shade, and goes with it
        var hiding = Pose.SittingOnFloor with { Nod = 26, NearFoot = new(84, 0), FarFoot = new(100, 0) };
        var looks = Noticing.Between(hiding, hiding with { Lean = -6, Nod = -6, NearHand = new(44, 30) }, Ep8Shades.Boy);
        var boy = Piece(1330, 722, looks[0], "GFX_RORO_SHADOW").Flip();
        var shade = boy.UsedFrom(1150, 750).Hotspot("INT_RORO_SHADOW", new ep8_school_touch_roro_shade_Component()).Notices(boy, looks);
        var meeting = new ep8_school_shadow_trigger_Component { Cutscene_Waypoint = Point(1150, 750), ShadowObjetct = shade };
        Area("TRG_SHADOW_SCHOOL", 1040, 100, meeting).Object.SetParent(shade);

        Runs(new ep8_room_school_Component { SpawnPoints = Spawns });
    }
}

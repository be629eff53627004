namespace Lantern.Rooms;

/// <summary>The schoolroom behind the mirror, where the boy's shadow stands and prompts, and his music waits on a stand.</summary>
public sealed class ep8_schoolMirror : Ep8SchoolSet
{
    protected override bool BehindGlass => true;

    protected override void Build()
    {
        var set = Set("mirror-schoolmirror");
        Mirrored();

        set.Yard.LeadsTo<ep8_schoolBackyardMirror>().StandsOpen();
        set.Front.Hotspot("INT_MIRRORED_FRONT_DOOR");
        Spot("380,20 1640,20 1640,170 380,170").UsedFrom(1200, 780).Hotspot("INT_HANGING_DESKS");
        set.Board.Hotspot("INT_MIRRORED_BOARD").Refuses(("INV_MUSICSHEET", "SHEET_WITH_BOARD"));
        set.Mirror.LeadsTo<ep8_school>(null, new ep8_mirrorMaze_door_school_open_logic_Component()).StandsOpen();
        Reflected("MirrorCharacterEP8-schoolmirror", set.Mirror).Hidden();
        var (x, y) = (set.Mirror.X, set.Mirror.Y);
        set.Mirror.State("LetDown", 3, [set.Mirror.Cue.Goes(time => new(x, y - 900 * (1 - Easing.Between(time, 1, 2.8f))))]);
        Spawn<ep8_f2LivingRoom>(860, 760, Left);

        // the area lies between the yard and the sheet, so that the memory can't be missed; he faces the shade from its right
        var waiting = Pose.Idle with { NearHand = new(70, 20) };
        var looks = Noticing.Between(waiting, waiting with { Lean = 12, Nod = 6, NearHand = new(48, 28) }, pose => Ep8Shades.Boy(pose).Inked());
        var shade = At(700, 750, looks[0], "INT_RORO_SHADOW_2").Flat().Hidden().Hotspot(new ep8_school_touch_roro_shade_2_Component());
        shade.Notices(shade, looks);
        var meeting = new ep8_schoolMirror_shadow_trigger_Component { Cutscene_Waypoint = Point(860, 760), ShadowObjetct = shade };
        Area("TRG_SHADOW_BEACH", 910, 100, meeting).Hidden().Object.SetParent(shade);

        var take = new ep8_schoolMirror_musicSheet_react_Component
        {
            Texture = FullImage(ep8_piano.Sheet().Sized(1.8f)),
            InspectInventorySentence = "MUSICSHEET_TAKEN",
        };
        Piece(540, 712, Ep8SeaSchool.MusicStand());
        Piece(540, 530, Items.MusicSheet(), "GFX_MUSICSHEET").UsedFrom(640, 740).Hotspot("INT_MUSICSHEET", take);

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_mirrorMaze_Component { SpawnPoints = Spawns, shadow_audio = Point(700, 600).AudibleWithin(1800) });
    }
}

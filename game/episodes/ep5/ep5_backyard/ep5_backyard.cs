namespace Lantern.Rooms;

/// <summary>The back yard: a patient draws under a tree hung with blots, beside the iron door of the lower wards.</summary>
public sealed class ep5_backyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Backlight(900, 300, 1200);
        Meadow();
        Stand(1500, GardenWall(900, 560));
        LeftEdge.LeadsTo<ep5_frontyard>();

        Stand(1600, ArchDoor(), "SCN_DOOR_BACKYARD_GALLERY")
            .Hotspot(new ep5_backyard_door_inspect_Component { InspectInventorySentence = "GALLERY_DOOR_DESC" })
            .AcceptsItems("CMB_DOOR_BACKYARD_GALLERY", ("INV_LOCKERKEY", "GALLERY_DOOR_WITH_KEY"));
        Stand(1600, ArchDoor(), "DOOR_BACKYARD_GALLERY").Hidden().LeadsTo<ep5_gallery>(OpenArch(), Locked("GALLERY_DOOR_LOCKED"));

        Stand(560, Tree(760));
        var blots = new Cut().Repeat(4, (cut, i) => cut.Put(Ep5AsylumItems.Blot(i + 1), i * 80 - 120, i % 2 * 50, .7f));
        Hang(560, 400, blots, "SCN_RORSCHACHPAPERS")
            .Hotspot(
                "INT_RORSCHACH",
                new ep5_backyard_rorschach_inspect_Component(),
                new ep5_backyard_rorschach_react_Component { FLOATING_TEXT = Text(1040, 360, 36, autohide: true) }
            );

        At(1060, 696, Stool()).Flat();
        var painter = Bystander(1040, 700, Ep5Cast.Painter, Facing.Left, Pose.Seated, "SCN_DRAWINGPATIENT")
            .Keeps(
                new("patient_drawing", 1.4f, Pose.Seated with { Nod = 20, Lean = 12 }, Pose.Seated with { Nod = 26, Lean = 16 }) { Loops = true },
                new("patient_talking", .4f, Pose.Seated)
            );
        painter.Talks("ACT_DRAWINGPATIENT", "ep5_talking_patient", new ep5_backyard_act_drawingpatient_Component());
        painter.AcceptsItems("CMB_DRAWINGPATIENT");

        Runs(new ep5_room_backyard_Component { Spawn_Points = Spawns, GetableObjectsList = ["INT_RORSCHACH"] });
    }
}

namespace Lantern.Rooms;

/// <summary>The wings of the puppet theatre, where the dragon has sat down at last.</summary>
public sealed class ep7_playRoomBack : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1200, 420, 1100);
        Floor();
        Stand(220, Curtained()).LeadsTo<ep7_playRoom>().StandsOpen();
        Stand(760, Canvases()).Hotspot("INT_BACKSTAGE_FLATS");
        Bystander(1050, 700, Regulars.Lord, Facing.Left).Talks("ACT_LORD_BACKSTAGE", "ep7_lord_playroom");

        // the area lies between the curtain and everything else
        Area("TRG_BACKSTAGE", 520, 80, new ep7_playRoomBack_trigger_Component()).TriggeredOnlyBy("Player");
        var head = FullImage(Ep7Villagers.DragonHead().Sized(4));
        var look = new ep7_playRoomBack_dragonmask_inspect_Component { DragonMask = head, InspectInventorySentence = "DRAGONMASK_INSPECT" };
        At(1510, 716, Stool()).Flat();
        At(1500, 720, Ep7Villagers.Dragon.Draw(Pose.Seated), "INT_DRAGONMASK")
            .Flip()
            .Hotspot(look, new ep7_playRoomBack_dragonmask_react_Component { DragonMask = head });
        At(1500, 720, Ep7Villagers.Dragon.Draw(Pose.Seated with { Lean = 30, Nod = 30 }), "INT_DRAGONMASK2").Flip().Hidden().Hotspot();
        Runs(new ep7_room_playRoomBack_Component { SpawnPoints = Spawns });
    }
}

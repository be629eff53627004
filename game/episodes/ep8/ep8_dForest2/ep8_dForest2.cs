namespace Lantern.Rooms;

/// <summary>Deeper in the forest: four doors, and the playwright before the path to the clearing.</summary>
public sealed class ep8_dForest2 : ForestRoom
{
    protected override void Build()
    {
        PaintForest(2300, 40);
        Point(560, 750, "sp_door1");
        Point(1250, 750, "sp_door3");

        RightDoor<ep8_dForest3>(SignDoor(260, Ep8Stagecraft.Bird, "DOOR_DFOREST2_BIRD"), "FROM_DOOR3", "FROM_DOOR4");
        WrongDoor(SignDoor(640, Ep8Stagecraft.Water, "DOOR_DFOREST2_WATER"));
        RightDoor<ep8_dForest3>(SignDoor(1020, Ep8Stagecraft.Flame, "DOOR_DFOREST2_FLAME"), "FROM_DOOR1", "FROM_DOOR2");
        WrongDoor(SignDoor(1400, Ep8Stagecraft.Eye, "DOOR_DFOREST2_EYE"));

        Stand(2080, Lancet(240, 520), "DOOR_DFOREST2_CLEARING").Hidden().LeadsTo<ep8_clearing>().StandsOpen();
        var thorns = Stand(2080, Bush(380), "INT_CLEARING_CLOSED").TakesTurns().Hotspot();
        Bystander(1780, 690, Regulars.Playwright, Facing.Left, name: "ACT_PLAYW_FOREST")
            .Talks("ACT_PLAYW_FOREST", "ep8_playw_forest", new ep8_dForest_actor_playw_Component { PLAYW_CLOSED = thorns });

        Runs(new ep8_room_dForest2_Component { SpawnPoints = Spawns, Camera = CameraObject });
    }
}

namespace Lantern.Rooms;

/// <summary>The back of the forest, where the trees are not yet painted: four more doors.</summary>
public sealed class ep8_dForest3 : ForestRoom
{
    protected override void Build()
    {
        PaintForest(2300, 70);
        Point(1750, 750, "sp_door2");
        Point(1050, 750, "sp_door4");

        Stand(220, Lancet(240, 520), "DOOR_DFOREST3_CLEARING").Hidden().LeadsTo<ep8_clearing>().StandsOpen();
        Stand(540, Canvases()).Hotspot("INT_FOREST_FLATS");
        WrongDoor(SignDoor(880, Ep8Stagecraft.Flame, "DOOR_DFOREST3_FLAME"));
        RightDoor<ep8_dForest1>(SignDoor(1260, Ep8Stagecraft.Eye, "DOOR_DFOREST3_EYE"), "FROM_DOOR4", "FROM_DOOR5");
        WrongDoor(SignDoor(1640, Ep8Stagecraft.Water, "DOOR_DFOREST3_WATER"));
        RightDoor<ep8_dForest2>(SignDoor(2020, Ep8Stagecraft.Bird, "DOOR_DFOREST3_BIRD"), "FROM_DOOR2", "FROM_DOOR3");

        Runs(new ep8_room_dForest3_Component { SpawnPoints = Spawns, Camera = CameraObject });
    }
}

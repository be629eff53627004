namespace Lantern.Graphs;

/// <summary>Leads on if the door before it in the order was the last one taken, and otherwise back to where the forest begins.</summary>
public sealed class ep8_forest_door : Graph
{
    public string Correct_Prev_Door_Flag = "FROM_DOORX";

    [Names(Named.Flag)]
    public string This_door_flag = "FROM_DOORY";

    [Names(Named.Room)]
    public string Next_Room_in_Sequence = "ep8_nextroom";

    public ep8_forest_door() => OnDoorOpen(Pass);

    async Chain Pass()
    {
        if (FlagBoolCheck(Correct_Prev_Door_Flag))
        {
            FlagBoolSet(Correct_Prev_Door_Flag, false);
            FlagBoolSet(This_door_flag, true);
            FlagNumberSet(ForestRoomGraph.RightDoors, This_door_flag == "RESET_FOREST" ? 0 : FlagNumberGet(ForestRoomGraph.RightDoors) + 1);
            LoadRoom(Next_Room_in_Sequence, fadeOut: true);
        }
        else
        {
            FlagBoolSet("WRONG_DOOR", true);
            FlagNumberSet(ForestRoomGraph.RightDoors, 0);
            LoadRoom("ep8_dForest1", fadeOut: true);
        }
    }
}

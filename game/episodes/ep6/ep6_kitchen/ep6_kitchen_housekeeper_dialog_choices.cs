namespace Lantern.Graphs;

/// <summary>The housekeeper can be asked about the latest thing that he has done, and no earlier one.</summary>
public sealed class ep6_kitchen_housekeeper_dialog_choices : Graph
{
    public void In()
    {
        if (FlagFirstTime("TIN_SOLDIER_GIVEN", true, "_HOUSEKEEPER_CHOICES"))
            Offer(1);
        if (FlagFirstTime("GLOBEPUZZLE_SOLVED", true, "_HOUSEKEEPER_CHOICES"))
            Offer(2);
        if (FlagFirstTime("CLOSED_ROOM_VISITED", true, "_HOUSEKEEPER_CHOICES"))
            Offer(3);
    }

    static void Offer(int topic)
    {
        FlagBoolSet("HOUSEKEEPER_CLUE_1", topic == 1);
        FlagBoolSet("HOUSEKEEPER_CLUE_2", topic == 2);
        FlagBoolSet("HOUSEKEEPER_CLUE_3", topic == 3);
    }
}

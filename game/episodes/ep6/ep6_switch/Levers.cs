namespace Lantern.Graphs;

static class Levers
{
    static readonly string[] rooms = ["ep6_attic", "ep6_basement", "ep6_frontyard", "ep6_closedRoom"];
    static readonly string[] pictures = ["INT_ATTIC_LEVER", "INT_HIDDEN_LEVER", "INT_FRONTYARD_LEVER", "GFX_CLOSEDROOM_SWITCH"];

    /// <summary>The number of the lever in that room, from 1; 0 where there is none.</summary>
    public static int In(string room) => Array.IndexOf(rooms, room) + 1;

    /// <summary>The room of the lever that he sees from close by: he has come from there or, when he goes on with a saved game, had the last time.</summary>
    public static string RoomOf(string previous, string last, string usual) => new[] { previous, last }.FirstOrDefault(name => In(name) > 0, usual);

    /// <summary>The thing that shows that lever in its own room.</summary>
    public static string Picture(int number) => pictures[number - 1];
}

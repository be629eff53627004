namespace Lantern.Graphs;

static class Levers
{
    static readonly string[] rooms = ["ep6_attic", "ep6_basement", "ep6_frontyard", "ep6_closedRoom"];

    /// <summary>The number of the lever in that room, from 1; 0 where there is none.</summary>
    public static int In(string room) => Array.IndexOf(rooms, room) + 1;
}

/*
 * Loads ep6_closedRoom on use without asking for a key, which is why the attribute keeps it
 * unplaced.
 */
namespace Lantern.Graphs;

[Unplaced("It would let him in without the red key.", Room = typeof(Rooms.ep6_upCorridor))]
public sealed class ep6_closedroom_secretdoor : Graph
{
    public ep6_closedroom_secretdoor() => OnReact(Enter);

    async Chain Enter()
    {
        CutsceneStart();
        LoadRoom("ep6_closedRoom", true);
    }
}

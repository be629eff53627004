namespace Lantern.Graphs;

[Unplaced("It turns the bust without asking for the letter's fourth line.", Room = typeof(Rooms.ep6_birdsRoom))]
public sealed class ep6_birdsRoom_bust_react : BustGraph
{
    public ep6_birdsRoom_bust_react() => OnReact(Move);

    async Chain Move()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Turn();
        await Think("BUST_REACT");
        DisableObject(Self);
        await LoosenLion();
    }
}

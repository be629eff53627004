namespace Lantern.Graphs;

[Unplaced("The dream would end twice.", Room = typeof(Rooms.ep5_zizuvuraznightmare))]
public sealed class ep5_zizuvuraznightmare_last_trg : DreamEnding
{
    public ep5_zizuvuraznightmare_last_trg() => OnTrigger(enter: _ => End());

    async Chain End()
    {
        CutsceneStart();
        AbortMovement();
        await ManComes();
    }
}

namespace Lantern.Graphs;

/// <summary>A note that is carried about, read over the lens.</summary>
[Unplaced("No note is carried about.", Room = typeof(Rooms.ep1_hall))]
public sealed class ep1 : Graph
{
    public ep1() => OnInvInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("NOTE_ON_TABLE");
        await ReadPaper("SERVANTS_NOTE");
        FlagBoolSet("NOTE_1_6", true);
        CutsceneEnd();
        InvInspectDone();
    }
}

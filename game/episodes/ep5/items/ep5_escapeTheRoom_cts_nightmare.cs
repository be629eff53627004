namespace Lantern.Graphs;

/// <summary>A shorter way from the window into the dream.</summary>
[Unplaced("the blanket carries ep5_inv_blanket, and both would ask for the same room", Room = typeof(Rooms.ep5_escapeTheRoom))]
public sealed class ep5_escapeTheRoom_cts_nightmare : Graph
{
    public ep5_escapeTheRoom_cts_nightmare() => OnCombine("CMB_WINDOW", Cover);

    async Chain Cover()
    {
        CutsceneStart();
        await FadeOut(.1f);
        CutsceneEnd();
        LoadRoom("ep5_escapeTheRoomNightmare", true);
    }
}

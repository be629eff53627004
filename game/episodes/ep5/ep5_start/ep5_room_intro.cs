namespace Lantern.Graphs;

[Unplaced("It has neither song nor title, and nothing leads to its room.", Room = typeof(Rooms.ep5_start))]
public sealed class ep5_room_intro : Graph
{
    public ep5_room_intro() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        PlaySong("", loop: true);
        await ShowTitleUI("", hideOnSkip: false);
        RoomStartDone();
    }
}

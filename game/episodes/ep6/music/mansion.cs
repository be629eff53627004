namespace Lantern.Graphs;

/// <summary>One zone for the whole house, which lets two seconds pass before its early music.</summary>
[Unplaced("Each room of the manor has a zone of its own.", Room = typeof(Rooms.ep6_hall))]
public sealed class mansion : Graph
{
    public event GraphEventHandler? OUT;

    public async Chain In()
    {
        if (FlagBoolCheck("RIZADAVU_1ST_DIALOGUE_DONE"))
            await Choose();
        Raise(OUT);
    }

    async Chain Choose()
    {
        if (FlagBoolCheck("INN_ROOM_1ST_DIALOGUE_DONE"))
            PlaySong("MAZE", loop: false);
        else if (FlagBoolCheck("BIRDSROOM_ENTER"))
            PlaySong("PLAYLIST_MANSION_2", loop: true);
        else if (!FlagBoolCheck("GLOBEPUZZLE_SOLVED"))
        {
            await Delay(2);
            PlaySongInmediate("PLAYLIST_MANSION", loop: true);
        }
        else if (FlagBoolCheck("TEAPOT_SOLVED"))
        {
            await Delay(2);
            PlaySong("PLAYLIST_PUZZLE_2", loop: true);
        }
        else
        {
            await Delay(2);
            PlaySong("PLAYLIST_PUZZLE_1", loop: true);
        }
    }
}

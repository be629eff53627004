namespace Lantern.Graphs;

/// <summary>The music of the front of the house.</summary>
public sealed class ep5_music_asylum_part_1 : Graph
{
    public void In()
    {
        if (!FlagStringCheck("_SCN_MACHINE_STATE", "stopped"))
            PlaySong("GAMEPLAY_1", loop: true);
        else
            PlaySong(FlagBoolCheck("SOLDIERTALE_COMPLETED") ? "GAMEPLAY_3" : "GAMEPLAY_2", loop: true);
    }
}

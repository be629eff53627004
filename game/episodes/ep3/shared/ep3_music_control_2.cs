namespace Lantern.Graphs;

/// <summary>The music of the house beyond the fog: the violinist's tune, once he has found its end.</summary>
public sealed class ep3_music_control_2 : Graph
{
    public event GraphEventHandler? Out;

    public void In()
    {
        if (FlagBoolCheck("VIOLINIST_MUSIC"))
            PlaySong("MUSIC_VIOLINIST_V9_FIRST_PART", loop: false);
        else
            PlaySong("MUSIC_ANOTHER_AMBIENT", loop: true);
        Raise(Out);
    }
}

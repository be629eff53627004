namespace Lantern.Graphs;

/// <summary>The music of the night town, which ends when the tree has grown.</summary>
public sealed class ep3_music_control_1 : Graph
{
    public event GraphEventHandler? Out;

    public void In()
    {
        if (!FlagBoolCheck("TREE_GROWTH"))
            PlaySong("PLAY_LIST_1", loop: true);
        Raise(Out);
    }
}

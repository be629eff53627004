namespace Lantern.Graphs;

/// <summary>The music of the house with its window open and its master gone.</summary>
public sealed class ep4_music_control_ambiental : Ep4Control
{
    public override void In()
    {
        if (!WasSetThenPassOn("PL_AMBIENTAL"))
            return;
        FlagBoolSet("PL_RIREVEZER", false);
        FlagBoolSet("PL_GAMEPLAY_3", false);
        FlagBoolSet("PL_GAMEPLAY_2", false);
        PlaySong("MUSIC_AMBIENTAL", loop: true);
    }
}

namespace Lantern.Graphs;

/// <summary>Rirevezer's music, which gives way to the second music of the house when it is heard out in one room.</summary>
public sealed class ep4_music_control_rirevezer : Ep4Control
{
    public override void In()
    {
        if (WasSetThenPassOn("PL_RIREVEZER"))
            _ = Play();
    }

    async Chain Play()
    {
        FlagBoolSet("PL_GAMEPLAY_1", false);
        PlaySong("PLAYLIST_RIREVEZER", loop: false);
        await Delay(130);
        FlagBoolSet("PL_RIREVEZER", false);
        FlagBoolSet("PL_GAMEPLAY_2", true);
        Nested<ep4_music_control_2>().In();
    }
}

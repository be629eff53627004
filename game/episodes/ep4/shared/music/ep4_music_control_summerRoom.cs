namespace Lantern.Graphs;

/// <summary>The song of the summer room, which gives way to the first music of the house when it is heard out in one room.</summary>
public sealed class ep4_music_control_summerRoom : Ep4Control
{
    public override void In()
    {
        if (WasSetThenPassOn("PL_SUMMER"))
            _ = Play();
    }

    async Chain Play()
    {
        PlaySong("MUSIC_SONG1", loop: false);
        FlagBoolSet("PL_GAMEPLAY_1", false);
        await Delay(130);
        FlagBoolSet("PL_GAMEPLAY_1", true);
        FlagBoolSet("PL_SUMMER", false);
        Nested<ep4_music_control_1>().In();
    }
}

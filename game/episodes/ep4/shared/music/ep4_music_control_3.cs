/*
 * When PL_GAMEPLAY_3 is set, loops MUSIC_SONG5 and clears PL_GAMEPLAY_1 and PL_GAMEPLAY_2, the
 * flags that the earlier songs wait for.
 */
namespace Lantern.Graphs;

/// <summary>The music after the scream.</summary>
public sealed class ep4_music_control_3 : Ep4Control
{
    public override void In()
    {
        if (!WasSetThenPassOn("PL_GAMEPLAY_3"))
            return;
        FlagBoolSet("PL_GAMEPLAY_1", false);
        FlagBoolSet("PL_GAMEPLAY_2", false);
        PlaySong("MUSIC_SONG5", loop: true);
    }
}

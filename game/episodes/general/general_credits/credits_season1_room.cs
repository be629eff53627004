/*
 * Adds looping rain to the song, and stops it on leaving, since the base stops the song alone.
 */
namespace Lantern.Graphs;

/// <summary>The first season ends in the rain.</summary>
public sealed class credits_season1_room : CreditsRoomGraph
{
    protected override void PlayMusic()
    {
        PlaySong("CREDITS_SEASON1", true);
        PlaySound("FX_RAIN", loop: true);
    }

    protected override void StopMusic()
    {
        base.StopMusic();
        StopSound("FX_RAIN", 0.5f);
    }
}

namespace Lantern.Graphs;

/// <summary>Chooses the music of episode 2 by the story's progress; until he has been in the house it leaves the music as it is.</summary>
public sealed class ep2_music_control : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        if (FlagBoolCheck("NIGHTMARE_FINISHED"))
            PlaySong("MUSIC_NIGHTMARE_WAKED", loop: true);
        else if (FlagBoolCheck("GAMEPLAY_MUSIC_ENABLED"))
            PlaySong("MUSIC_GAMEPLAY", loop: true);
        Raise(Out);
    }
}

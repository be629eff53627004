namespace Lantern.Graphs;

/// <summary>The music of the tower. It acts before it passes on, so any control behind it wins.</summary>
public sealed class ep4_music_control_4 : Ep4Control
{
    public override void In()
    {
        if (FlagBoolCheck("PL_GAMEPLAY_4"))
            PlaySong("MUSIC_SONG6", loop: true);
        PassOn();
    }
}

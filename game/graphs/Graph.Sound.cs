/*
 * Gives graph scripts their verbs for sound effects, songs and audio sources. The verbs that
 * return nothing, and the questions, fetch a node with The and call its In on the spot. Most of
 * those that return a Chain hand Run a new node and a delegate that calls In, while SongMade gives
 * Until a condition instead. A question calls In first and then takes the answer from the node or
 * from its out parameter.
 */
using System.Runtime.CompilerServices;

namespace Lantern.Graphs;

// What is heard.
public abstract partial class Graph
{
    /// <summary>Hardly ever awaited; where it is, <see cref="PlaySoundToEnd"/> says so.</summary>
    protected static void PlaySound([Names(Named.Sound)] string id, SceneObject? source = null, bool loop = false, AudioClip? clip = null) =>
        The<Act_QEVPlaySound>().In(id, clip, source, loop);

    /// <summary>
    /// Takes the same arguments as PlaySound but builds a node of its own for Run, so that the
    /// script gets a Chain it can wait for.
    /// </summary>
    protected Chain PlaySoundToEnd([Names(Named.Sound)] string id, SceneObject? source = null, bool loop = false, AudioClip? clip = null) =>
        Run(new Act_QEVPlaySound(), node => node.In(id, clip, source, loop));

    protected static void StopSound([Names(Named.Sound)] string id, float fade = 0) => The<Act_StopSound>().In(id, fade);

    /// <summary>One that is fading out counts as silent.</summary>
    protected static bool SoundPlaying([Names(Named.Sound)] string id)
    {
        // In works out the answer and leaves it on the node, so it has to run before True is read.
        var node = The<Node_CondIsPlayingSFX>();
        node.In(id);
        return node.True;
    }

    protected static void SetFloorMaterial([Names(Named.Floor)] string material) => The<Act_SetFloorMaterial>().In(material);

    protected static void PlaySong([Names(Named.Song)] string name, bool loop) => The<Act_PlaySong>().In(name, loop);

    protected static void PlaySongInmediate([Names(Named.Song)] string name, bool loop) => The<Act_PlaySongInmediate>().In(name, loop);

    /// <summary>Ends when the song has been made, for a picture that has to keep time with it.</summary>
    protected Chain SongMade([Names(Named.Song)] string name, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Until(() => GameManager.Instance.Audio.PrepareMusic(name), file, line);

    protected static void StopSong(float fade) => The<Act_StopSong>().In(fade);

    protected static void PauseSong(bool immediate) => The<Act_PauseSong>().In(immediate);

    protected static void ResumeSong(bool immediate, bool restart) => The<Act_ResumeSong>().In(immediate, restart);

    protected static bool IsPlayingMusic()
    {
        var node = The<Node_CondIsPlayingMusic>();
        node.In();
        return node.True;
    }

    /// <summary>None when it is silent.</summary>
    protected static string CurrentSong
    {
        get
        {
            The<Node_GetCurrentSong>().In(out var song);
            return song;
        }
    }

    /// <summary>A named thing of the room sounds on, unheard.</summary>
    protected Chain FadeOutAudioSource([Names(Named.Here), Has<AudioSource>] string name, float time) =>
        Run(new Act_FadeOutAudioSource(), node => node.In(name, time));

    /// <summary>
    /// The ObjectRef is taken apart into a name and an object, and at most one of them is filled: a
    /// script that passes a string gives that name and a null object, one that passes a SceneObject
    /// gives an empty name and that object.
    /// </summary>
    protected Chain FadeInQEVAudio([Names(Named.Here), Has<QEVAudioSource>] ObjectRef source, float time) =>
        Run(new Act_FadeInQEVAudio(), node => node.In(source.Name, source.Object, time));

    protected Chain FadeOutQEVAudio([Names(Named.Here), Has<QEVAudioSource>] ObjectRef source, float time) =>
        Run(new Act_FadeOutQEVAudio(), node => node.In(source.Name, source.Object, time));

    /// <summary>None while a single song plays.</summary>
    protected static string CurrentPlaylist
    {
        get
        {
            The<Node_GetCurrentPlaylist>().In(out var playlist);
            return playlist;
        }
    }
}

using static Lantern.AudioCatalog;

namespace Lantern.Tests;

/// <summary>One song after another, as rooms ask for them.</summary>
public sealed class MusicTests
{
    readonly AudioManager audio;
    readonly AudioCatalog catalog;

    public MusicTests()
    {
        TestWorld.Open();
        audio = GameManager.Instance.Audio;
        audio.StopSong(0);
        catalog = World.Current.Find<AudioCatalog>()!;
        catalog.Songs = [Song("A", 100), Song("B", 100), Song("SHORT", 6), Song("SILENCE_SONG", 20), Song("GAMEPLAY_PAUSE", 20)];
        catalog.Playlists = [new("LIST", ["SILENCE_SONG", "SHORT", "GAMEPLAY_PAUSE", "A"]), new("EMPTY", ["NOWHERE"]), new("OUTER", ["LIST"])];
        catalog.Initialize();
        GameManager.Instance.Options!.MusicVolume = .8f;
    }

    float Volume => catalog.Source.Volume;

    [Fact]
    public void Another_song_begins_when_the_last_has_faded_out()
    {
        audio.PlayMusic("A", true);
        Assert.Equal(0, Volume);
        World.Current.Run(2);
        Assert.Equal(.4f, Volume, .02f);
        World.Current.Run(3);
        Assert.Equal(.8f, Volume);

        audio.PlayMusic("B", true);
        World.Current.Run(3);
        Assert.Equal(("A", .2f), (audio.CurrentSongName, MathF.Round(Volume, 1)));
        World.Current.Run(5.2f);
        Assert.Equal(("B", .8f), (audio.CurrentSongName, Volume));

        audio.PlayMusicInmediate("A", false);
        Assert.Equal(("A", .8f), (audio.CurrentSongName, Volume));
    }

    [Fact]
    public void A_song_that_is_stopped_while_it_fades_in_gets_no_louder()
    {
        audio.PlayMusic("A", true);
        World.Current.Run(1);
        audio.StopSong(2);
        World.Current.Run(1);
        Assert.Equal(.1f, Volume, .02f);
    }

    [Fact]
    public void A_source_with_a_loudness_of_its_own_keeps_its_share_of_the_effects_volume()
    {
        var source = TestWorld.Load(new AudioSource());
        GameManager.Instance.Options.SfxVolume = 0;
        AudioManager.SetShare(source, .5f);
        Assert.Equal(0, source.Volume);
        audio.UpdateSfxVolume(.8f);
        Assert.Equal(.4f, source.Volume);
    }

    [Fact]
    public void Footsteps_are_as_loud_as_before_when_the_effects_volume_was_chosen_in_the_room()
    {
        SetSteps(10_000);
        GameManager.Instance.Options.SfxVolume = .5f;
        var before = TakeStep();
        audio.UpdateSfxVolume(.5f);
        Assert.Equal((true, before), (before > 0, TakeStep()));
    }

    [Fact]
    public void No_step_is_heard_twice_running()
    {
        SetSteps(1000, 2000, 3000);
        int[] heard = [.. Enumerable.Range(0, 30).Select(_ => TakeStep())];
        Assert.Equal(3, heard.Distinct().Count());
        Assert.DoesNotContain(heard.Zip(heard[1..]), pair => pair.First == pair.Second);
    }

    /// <summary>Steps that are told apart by their heights.</summary>
    void SetSteps(params short[] heights)
    {
        catalog.SoundEffects = [new("FS_STONE", [.. heights.Select(Step)])];
        catalog.Initialize();

        static AudioClip Step(short height)
        {
            short[] sound = [.. Enumerable.Repeat(height, 9600)];
            var made = Task.FromResult(new Sound.Clip("step", sound, 1, sound.Length, sound.Length));
            return new("step", () => made);
        }
    }

    int TakeStep()
    {
        var heard = new short[2 * 9600];
        audio.PlayFootstep(TestWorld.Load(new AudioSource()).Object, "FS_STONE");
        World.Current.Sound.Mixer.Mix(heard);
        return heard.Max();
    }

    /// <summary>Into the next room and back while the music changes: this room's song comes back and stays.</summary>
    [Theory]
    [InlineData("B")]
    [InlineData("")]
    [InlineData("pause")]
    public void A_song_that_was_making_way_comes_back(string next)
    {
        audio.PlayMusic("A", true);
        World.Current.Run(5);
        if (next == "")
            audio.StopSong(4);
        else if (next == "pause")
            audio.PauseMusic(immediate: false);
        else
            audio.PlayMusic(next, true);
        World.Current.Run(1);
        audio.PlayMusic("A", true);
        World.Current.Frame();
        Assert.Equal(.6f, Volume, .02f);
        World.Current.Run(10);
        Assert.Equal(("A", .8f, true), (audio.CurrentSongName, Volume, audio.IsPlayingMusic));
    }

    [Fact]
    public void It_plays_on_from_room_to_room_without_a_gap()
    {
        World.Current.Scenes.Add("next", () => []);
        audio.PlayMusicInmediate("A", true);
        GameManager.Instance.LoadRoom("next", doFadeOut: true);
        for (var frame = 0; frame < 120; frame++)
        {
            World.Current.Frame();
            Assert.Equal((true, .8f), (audio.IsPlayingMusic, Volume));
        }
        audio.PlayMusic("A", true);
        Assert.Equal("next", World.Current.ActiveScene);
        Assert.Equal(2, catalog.Source.Time, .05f);
    }

    [Fact]
    public void A_playlist_skips_its_pauses_at_first_and_remembers_its_place()
    {
        audio.PlayMusic("LIST", false);
        Assert.Equal("SHORT", audio.CurrentSongName);
        World.Current.Run(7);
        Assert.Equal("GAMEPLAY_PAUSE", audio.CurrentSongName);
        World.Current.Run(21);
        Assert.Equal("A", audio.CurrentSongName);
        audio.StopSong(0);
        audio.PlayMusic("LIST", false);
        Assert.Equal("SHORT", audio.CurrentSongName);
    }

    [Fact]
    public void A_playlist_may_begin_with_another()
    {
        audio.PlayMusic("OUTER", false);
        World.Current.Run(.1f);
        Assert.Equal("SHORT", audio.CurrentSongName);
    }

    [Fact]
    public void Music_pauses_and_goes_on_where_it_was()
    {
        audio.PlayMusicInmediate("A", true);
        World.Current.Run(3);
        audio.PauseMusic(immediate: true);
        World.Current.Run(60);
        Assert.False(audio.IsPlayingMusic);
        audio.ResumeMusic(immediate: true, restart: false);
        Assert.Equal(3, catalog.Source.Time, .1f);
        audio.PlayMusic("A", true);
        Assert.Equal(.8f, Volume);
    }

    /// <summary>Through one room and into the next while a song is about to begin: it begins, and the one that was paused before is not heard again.</summary>
    [Fact]
    public void A_paused_song_stays_silent_while_the_next_begins()
    {
        audio.PlayMusicInmediate("A", true);
        audio.PauseMusic(immediate: true);
        audio.PlayMusic("B", true);
        audio.ResumeMusic(immediate: false, restart: true);
        World.Current.Frame();
        Assert.Equal((false, true), (catalog.Source.IsPlaying, audio.IsPlayingMusic));
        World.Current.Run(5);
        Assert.Equal(("B", true), (audio.CurrentSongName, catalog.Source.IsPlaying));

        audio.PauseMusic(immediate: true);
        audio.PlayMusic("A", true);
        audio.PauseMusic(immediate: false);
        World.Current.Run(5);
        Assert.Equal(("A", true), (audio.CurrentSongName, catalog.Source.IsPlaying));
    }

    [Fact]
    public void Everything_can_be_silenced_whatever_is_begun_meanwhile()
    {
        audio.PlayMusic("EMPTY", false);
        TestWorld.StubSounds(1, "FX_ONCE");
        TestWorld.StubSounds(5, "FX_LOOP");
        audio.PlaySfx("FX_ONCE", finished: () => audio.PlaySfx("FX_LOOP", loop: true));
        var freeing = GameManager.Instance.StartRoutine(audio.FreeCatalog(.3f));
        World.Current.Run(2);
        Assert.True(freeing.IsDone);
        Assert.Null(audio.GetPlayingSfx("FX_LOOP"));
    }

    [Fact]
    public void Sounds_tell_their_end_once()
    {
        var ends = new List<string>();
        TestWorld.StubSounds(1, "FX_A", "FX_B");
        audio.PlaySfx("FX_A", finished: () => ends.Add("A"));
        audio.PlaySfx("FX_B", loop: true, finished: () => ends.Add("B"));
        audio.PlaySfx("FX_NOWHERE", finished: () => ends.Add("nowhere"));
        World.Current.Run(3);
        Assert.Equal(["A"], ends);

        audio.StopSfx("FX_B", 1);
        World.Current.Run(.5f);
        Assert.Equal(["A"], ends);
        World.Current.Run(.6f);
        Assert.Equal(["A", "B"], ends);
        Assert.Equal(["ERROR: No sfx clip in PlaySfx!"], TestWorld.Errors);
    }

    [Fact]
    public void What_is_paused_goes_on_in_the_loudness_chosen_meanwhile()
    {
        TestWorld.StubSounds(3, "FX_A");
        var ended = false;
        audio.PlaySfx("FX_A", finished: () => ended = true);
        var source = audio.GetPlayingSfx("FX_A")!.Source;
        World.Current.Run(1);
        audio.PauseSounds();
        World.Current.Run(10);
        Assert.False(ended);
        GameManager.Instance.Options!.SfxVolume = .5f;
        audio.ResumeSounds();
        Assert.Equal((true, .5f), (source.IsPlaying, source.Volume));
        World.Current.Run(2.1f);
        Assert.True(ended);
    }

    [Fact]
    public void A_source_fades_no_louder_than_sounds_may_be()
    {
        GameManager.Instance.Options!.SfxVolume = .4f;
        var fading = new SceneObject("ambience");
        var source = fading.Add(new AudioSource());
        var fader = fading.Add(new QEVAudioSource());
        World.Current.Load(fading);
        World.Current.Frame();
        var ends = 0;
        fader.Fade_OnCompleted += () => ends++;
        Assert.Equal(.4f, source.Volume);
        fader.FadeIn(0);
        Assert.Equal(1, ends);
        fader.FadeOut(1);
        World.Current.Run(.5f);
        Assert.Equal(.2f, source.Volume, .01f);
        World.Current.Run(.6f);
        audio.UpdateSfxVolume(.9f);
        Assert.Equal((0f, 2), (source.Volume, ends));
    }

    static IndexedClip Song(string id, float seconds) => new(id, AudioClip.Silence(id, seconds));
}

/*
 * Plays, stops and fades sounds through their nodes and checks when these report their end. The
 * constructor opens an episode and puts a stub in place of the bell, so time is moved by hand with
 * World.Current.Run. Nodes that end add "end" to the shared list heard, which shows both a missing
 * end and a second one.
 */
namespace Lantern.Tests;

public sealed class SoundNodeTests
{
    readonly List<string> heard = [];

    public SoundNodeTests()
    {
        TestWorld.Open("EP1");
        TestWorld.StubSounds(1, "SFX_BELL");
    }

    [Theory]
    [InlineData(false, "end")]
    [InlineData(true, "")]
    public void A_sound_ends_by_itself_and_a_loop_when_it_is_stopped(bool loops, string ends)
    {
        Play(loops);
        World.Current.Run(2);
        Assert.Equal(ends, string.Join(' ', heard));
        // For the bell that already ended this stop must add nothing; for the loop it brings the
        // first "end". Both rows therefore finish with exactly one.
        new Act_StopSound().In("SFX_BELL", .5f);
        World.Current.Run(1);
        Assert.Equal(["end"], heard);
    }

    /// <summary>One that fades counts as silent, and the next stop is for the other.</summary>
    [Fact]
    public void Each_stop_ends_one_sound()
    {
        Play(loops: true);
        Play(loops: true);
        var playing = new Node_CondIsPlayingSFX();
        // No time passes between the stops, so the fades of .5 are still under way. After the
        // first stop the other loop answers "True"; after the second both are fading and the
        // answer is "False".
        foreach (var expected in new[] { "True", "False" })
        {
            new Act_StopSound().In("SFX_BELL", .5f);
            playing.In("SFX_BELL");
            Assert.Equal(expected, NodeFixtures.Outputs(playing));
        }
    }

    /// <summary>The waltz goes on, piece by piece, until it is told to stop; told twice to begin, it is still one waltz.</summary>
    [Fact]
    public void A_waltz_is_played_in_pieces()
    {
        TestWorld.StubSounds(1, "SFX_VALS");
        var box = NodeFixtures.Place("GRAMOPHONE", new AudioSource(), new QEV_vals_audiosource_Component());
        StdSendCustomEvent.Broadcast("VALS_PLAY");
        StdSendCustomEvent.Broadcast("VALS_PLAY");
        var source = box.Get<AudioSource>()!;
        World.Current.Run(.5f);
        Assert.True(source.IsPlaying);
        // Half a second in, a piece is sounding; at 1.5 there is a pause, and at 3 the next piece
        // has begun without another call.
        World.Current.Run(1);
        Assert.False(source.IsPlaying);
        World.Current.Run(1.5f);
        Assert.True(source.IsPlaying);
        StdSendCustomEvent.Broadcast("VALS_STOP");
        // Long enough for a further piece to have begun, had the stop ended just the current one.
        World.Current.Run(5);
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData("in", 1)]
    [InlineData("out", 0)]
    [InlineData("out, as a plain source", 0)]
    public void A_sounding_thing_fades(string way, float volume)
    {
        var source = NodeFixtures.Place("wind", new AudioSource(), new QEVAudioSource()).Get<AudioSource>()!;
        // Halfway between silence and full, so that fading in to 1 and fading out to 0 are both
        // real changes.
        source.Volume = .5f;
        // One handler serves three node types, whose In methods take different arguments.
        GraphLogic.GraphEventHandler end = (_, _) => heard.Add("end");
        if (way == "in")
            NodeFixtures.Begun<Act_FadeInQEVAudio>(node => node.In("wind", null, 1)).Finished += end;
        else if (way == "out")
            NodeFixtures.Begun<Act_FadeOutQEVAudio>(node => node.In("wind", null, 1)).Finished += end;
        else
            NodeFixtures.Begun<Act_FadeOutAudioSource>(node => node.In("wind", 1)).Finished += end;
        // The fades last 1 second: at .5 no end may be heard, and at 1.1 it must have come.
        World.Current.Run(.5f);
        Assert.Empty(heard);
        World.Current.Run(.6f);
        Assert.Equal(volume, source.Volume, .01f);
        Assert.Equal(["end"], heard);
    }

    void Play(bool loops)
    {
        var node = new Act_QEVPlaySound();
        node.Finished += (_, _) => heard.Add("end");
        node.In("SFX_BELL", null, null, loops);
    }
}

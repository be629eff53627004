/*
 * Checks which track the radio plays for given dial positions, and how loud it is while tracks
 * change. Each test sets the radio's state flag before placing it, then reads the audio sources on
 * its children. A solved puzzle is heard through a custom event.
 */
namespace Lantern.Tests;

public sealed class RadioTests
{
    public RadioTests() => TestWorld.Open();

    /// <summary>
    /// Gives five clips numbered from 0 to 4, so "piano" yields piano0 to piano4 and a case can
    /// name the one it expects.
    /// </summary>
    static AudioClip[] Tracks(string name) => [.. Enumerable.Range(0, 5).Select(noise => AudioClip.Silence(name + noise, 60))];

    [Theory]
    [InlineData("On", 1, 2, "piano0", 1)]
    [InlineData("On", 1, 0, "piano2", 0)]
    [InlineData("On", 0, 0, "silence4", 0)]
    [InlineData("Off", 1, 2, null, 0)]
    public void The_dials_find_the_piano(string state, int right, int left, string? track, int solved)
    {
        var heard = 0;
        GameManager.Instance.Flags.SetFlagString("_GFX_RADIO_BG_STATE", state);
        // The listener has to stand before the radio does: no dial is turned and no time is run
        // afterwards, so the event must come while the radio is being placed.
        NodeFixtures.Place("listener", new StdCustomEvent()).Get<StdCustomEvent>()!.OnCustomEvent += (_, _) => heard++;
        var radio = new Ep6RadioPuzzle
        {
            PianoTracks = Tracks("piano"),
            SilenceTracks = Tracks("silence"),
            LeftDial = Dial("LEFT", left),
            RightDial = Dial("RIGHT", right),
        };
        var sources = NodeFixtures.Place("radio", radio).Children.Select(place => place.Get<AudioSource>()!);
        // Throws if two sources are audible at once, and gives null when none is, as the "Off"
        // case expects.
        var playing = sources.SingleOrDefault(source => source.IsPlaying && source.Volume > 0);
        Assert.Equal((track, solved), (playing?.Clip?.Name, heard));
    }

    /// <summary>From track to track it is never louder than the player wants his music.</summary>
    [Fact]
    public void A_change_of_track_keeps_the_volume()
    {
        GameManager.Instance.Flags.SetFlagString("_GFX_RADIO_BG_STATE", "On");
        GameManager.Instance.Options.MusicVolume = .2f;
        var radio = new Ep6RadioPuzzle { SilenceTracks = Tracks("silence") };
        var sources = NodeFixtures.Place("radio", radio).Children.Select(place => place.Get<AudioSource>()!).ToArray();
        radio.PlayRightTrack();
        // Samples at .7, 1.4, 2.1 and 2.8 seconds. The volumes are summed, so two sources at .05
        // and .15 in the middle of a change would still be right.
        for (var seconds = 0; seconds < 4; seconds++)
        {
            World.Current.Run(.7f);
            Assert.Equal(.2f, sources.Sum(source => source.Volume), .001f);
        }
    }

    /// <summary>
    /// The position goes in as the default frame, so a case begins with its dials already set.
    /// </summary>
    static Ep6RadioDial Dial(string name, int position)
    {
        var dial = new Ep6RadioDial { FramesOff = [.. Enumerable.Range(0, 8).Select(_ => new Sprite(new Cut()))], DefaultFrame = position };
        NodeFixtures.Place(name, dial);
        return dial;
    }
}

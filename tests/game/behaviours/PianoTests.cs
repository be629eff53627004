/*
 * Plays a small piano through pointer presses and checks both the melody puzzle and the sound of a
 * single key. The constructor opens a fresh world, then each test places the shared keys in it.
 * Success is read from a custom event and a slip from a flag, so the puzzle's inner state is not
 * touched.
 */
using static Lantern.PianoPuzzle.NOTES;

namespace Lantern.Tests;

public sealed class PianoTests
{
    /// <summary>
    /// xUnit builds a new instance for each case, so no key carries its state into the next one.
    /// </summary>
    readonly PianoKey[] keys = [new() { note = DO }, new() { note = RE }, new() { note = MI }];

    public PianoTests() => TestWorld.Open();

    /// <summary>The first note may be repeated; any other slip starts the melody over.</summary>
    [Theory]
    [InlineData("DO RE MI", true, false)]
    [InlineData("DO DO RE MI", true, false)]
    [InlineData("DO RE DO RE MI", false, true)]
    [InlineData("DO RE RE DO RE MI", true, true)]
    public void A_melody_is_heard(string notes, bool solved, bool slipped)
    {
        var heard = 0;
        NodeFixtures.Place("listener", new StdCustomEvent()).Get<StdCustomEvent>()!.OnCustomEvent += (_, _) => heard++;
        NodeFixtures.Place(
            "piano",
            [
                .. keys,
                new PianoPuzzle
                {
                    keys = keys,
                    sequence = [DO, RE, MI],
                    FlagWhenFail = "SLIPPED",
                },
            ]
        );
        GameManager.Instance.Logic.EndCutscene();
        // In "DO RE DO RE MI" the third note slips and does not count as a new beginning, so RE MI
        // leads nowhere. In "DO RE RE DO RE MI" the slip is the second RE, and the full melody
        // after it still solves.
        foreach (var note in notes.Split(' '))
            Press(keys.Single(key => key.note.ToString() == note));
        World.Current.Run(.2f);
        Assert.Equal((solved ? 1 : 0, slipped), (heard, GameManager.Instance.Flags.GetFlagBool("SLIPPED")));
    }

    /// <summary>A note rings on while the next sounds from another source; one pressed again without being let go begins anew.</summary>
    [Fact]
    public void A_key_rings_on_after_it_is_let_go()
    {
        var sound = new SceneObject("sound");
        var key = keys[0];
        key._audio = sound.Add(new AudioSource { Clip = AudioClip.Silence("note", 2) });
        World.Current.Load(sound);
        var place = NodeFixtures.Place("key", key);
        // Counts playing sources below the sound object, not the one on the object itself.
        int Sounding() => sound.Children.Count(copy => copy.Get<AudioSource>()!.IsPlaying);

        World.Current.Pointers.Down(place);
        World.Current.Pointers.Up(place);
        World.Current.Pointers.Down(place);
        Assert.Equal(2, Sounding());
        World.Current.Run(.4f);
        Assert.Equal(1, Sounding());
        Assert.Empty(TestWorld.Errors);
    }

    /// <summary>
    /// The keys share one object with the puzzle, so a press on it could reach them all; enabling
    /// one alone chooses the note.
    /// </summary>
    void Press(PianoKey key)
    {
        foreach (var other in keys)
            other.Enabled = other == key;
        World.Current.Pointers.Down(key.Object);
        World.Current.Pointers.Up(key.Object);
    }
}

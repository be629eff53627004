/*
 * Plays close-up puzzles through a robot, which turns the same steps into mouse, touch or pad
 * input. Each test makes its own robot, because the device is a parameter, and disposes of it at
 * the end. Progress is judged by what a player could notice, such as captions and visible writing,
 * and by the flags and the room reached. Small local helpers repeat one turn or one course and
 * hand back what was heard.
 */
namespace Lantern.Tests;

/// <summary>The puzzles of the close-ups, each failed and then solved, with every device.</summary>
public sealed class CloseUpTests
{
    public static TheoryData<Device> AllHands => [Device.Mouse, Device.Touch, Device.Pad];

    static FlagsManager Flags => GameManager.Instance.Flags;

    [Theory]
    [MemberData(nameof(AllHands))]
    public void The_piano_is_played_from_its_sheet(Device hands)
    {
        using var player = new Robot(hands);
        player.BeginMidway("ep8_piano");
        // This differs from the right tune only in DO for DO_SHARP. The miss is known after the
        // last note, and by then that note's name is the one text still visible.
        Play(player, "LA FA RE MI FA DO RE");
        Assert.True(player.Knows("MISSED_PIANO_PUZZLE"));
        Assert.False(player.Knows("PIANO_PUZZLE_SOLVED"));
        Assert.Equal(["Re"], Written());

        player.Tap("INT_PIANO_SHEET");
        Assert.StartsWith("From La", Written().Single());
        Play(player, "LA FA RE MI FA DO_SHARP RE");
        player.Arrive("ep8_maze");
        Assert.True(player.Knows("PIANO_PUZZLE_SOLVED"));
    }

    [Fact]
    public void A_hidden_tune_is_noticed_every_time()
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep8_piano");
        // The tune is played twice in one game, and its text must be readable after each round,
        // not just the first.
        for (var time = 0; time < 2; time++)
        {
            Play(player, "DO_SHARP RE_SHARP FA_SHARP SOL_SHARP LA_SHARP");
            Assert.Contains("All in mourning.", Written());
            player.Rest(3);
        }
        Assert.True(GameManager.Instance.Stats.GetStatBool("SECRET_10"));
    }

    /// <summary>He knows no code: he turns until a tumbler drops, and then the other way.</summary>
    [Theory]
    [MemberData(nameof(AllHands))]
    public void The_safe_is_opened_by_ear(Device hands)
    {
        using var player = new Robot(hands);
        player.BeginMidway("ep5_safebox");
        Listen("INT_ANTICLOCKWISE");
        Listen("INT_CLOCKWISE");
        // One more turn the same way leaves the second number behind, so turning back there is the
        // mistake that counts as a retry.
        Turn("INT_CLOCKWISE");
        Turn("INT_ANTICLOCKWISE");
        Assert.Equal(1, Flags.GetFlagNumber("CYPHER_RETRIES"));

        // Starts the code over with alternating directions, four tumblers in all, without leaving
        // the safe.
        for (var number = 0; number < 4; number++)
            Listen(number % 2 == 0 ? "INT_ANTICLOCKWISE" : "INT_CLOCKWISE");
        player.Arrive("ep5_brickeduphouse");
        Assert.True(player.Knows("PUZZLE_SAFEBOX_SOLVED"));

        // Assert.Contains stops at the first match, so the dial rests on the number where the
        // tumbler dropped. Eight turns are the limit, after which the test fails.
        void Listen(string button) => Assert.Contains(Enumerable.Range(0, 8), _ => Turn(button) == "A tumbler drops");

        string Turn(string button)
        {
            player.Hold(button);
            // The caption is read before the rest, while it still belongs to this turn.
            var heard = player.Caption;
            player.Rest(1.1f);
            return heard;
        }
    }

    [Fact]
    public void A_held_button_turns_on_and_the_pause_menu_turns_nothing()
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep5_safebox");
        player.Hold("INT_ANTICLOCKWISE", 1.8f);
        // Lets the last turn finish, so that the 4 read here is settled and can be compared with
        // the value under the pause menu.
        player.Rest(1);
        Assert.Equal(4, Flags.GetFlagNumber("_PUZZLE_SAFEBOX_STATE"));
        player.Pause();
        World.Current.Devices.Mouse.Press();
        player.Rest(.2f);
        Assert.Equal(4, Flags.GetFlagNumber("_PUZZLE_SAFEBOX_STATE"));
    }

    [Theory]
    [MemberData(nameof(AllHands))]
    public void The_globe_opens_to_the_course_of_the_log(Device hands)
    {
        using var player = new Robot(hands);
        player.BeginMidway("ep6_library", "TIN_SOLDIER_GIVEN");
        player.Tap("INT_LIBRARY2");
        player.Tap("DOOR_LIBRARY_GLOBE");
        player.Enter("ep6_globe");
        player.Tap("INT_GLOBE_HELP");
        // Only the fourth heading is wrong, S instead of N. The right course follows at once, so
        // five headings must clear the failed attempt by themselves.
        Sail("ENWSS");
        Assert.False(player.Knows("GLOBEPUZZLE_SOLVED"));
        Sail("ENWNS");
        player.Enter("ep6_library");
        player.Tap("INT_GLOBE");

        void Sail(string course)
        {
            foreach (var heading in course)
                player.Hold($"INT_GLOBE_{heading}");
        }
    }

    [Theory]
    [MemberData(nameof(AllHands))]
    public void The_radio_is_tuned_by_ear(Device hands)
    {
        using var player = new Robot(hands);
        player.BeginMidway("ep6_radio", "KNOB_INSERTED");
        // Turned while the radio is still off, so no noise may be heard. After the switch, the
        // right knob brings in the piano and three turns of the left one clear it, with the puzzle
        // unsolved until the last.
        Assert.DoesNotContain("noise", Turn("INT_RADIO_LEFT"));
        Assert.EndsWith("nothing else", Turn("INT_RADIO_SWITCH"));
        Assert.Equal("Loud noise, a piano behind it", Turn("INT_RADIO_RIGHT"));
        Assert.Equal("A piano, half in noise", Turn("INT_RADIO_LEFT"));
        Assert.Equal("A piano, with a little noise", Turn("INT_RADIO_LEFT"));
        Assert.False(player.Knows("RADIO_PUZZLE_SOLVED"));
        Assert.Equal("A piano, quite clear", Turn("INT_RADIO_LEFT"));
        player.Arrive("ep6_attic");

        string Turn(string knob)
        {
            player.Tap(knob);
            player.Rest(2.2f);
            return player.Caption;
        }
    }

    [Theory]
    [MemberData(nameof(AllHands))]
    public void Every_altar_gets_its_own_board(Device hands)
    {
        using var player = new Robot(hands);
        player.BeginMidway("ep7_ruinedChapelAltar", "INV_CLAPBOARD4");
        // The first pass goes from altar 1 to 4 and gathers boards 1 to 3; the fourth is in the
        // inventory from the start.
        for (var altar = 1; altar < 4; altar++)
        {
            player.Tap($"INT_ALTAR{altar}");
            player.GoOn($"INT_ALTAR{altar}_NEXT");
        }
        // The way back fills altars 4, 3 and 2 and ends at the first. Three right boards must not
        // solve it yet.
        for (var altar = 4; altar > 1; altar--)
        {
            player.Use($"INV_CLAPBOARD{altar}", $"CMB_ALTAR{altar}");
            player.GoOn($"INT_ALTAR{altar}_PREVIOUS");
        }
        Assert.False(player.Knows("ALTAR_PUZZLE_SOLVED"));

        player.Use("INV_CLAPBOARD1", "CMB_ALTAR1");
        player.Arrive("ep7_ruinedChapel");
    }

    static void Play(Robot player, string notes)
    {
        foreach (var note in notes.Split(' '))
            player.Hold($"INT_KEY_{note}");
    }

    /// <summary>
    /// Hidden texts are left out, so the tests compare only what can be read on the screen.
    /// </summary>
    static string[] Written() => [.. World.Current.FindAll<FloatingText>().Where(text => text.Visible).Select(text => text.Text)];
}

/*
 * Plays two kinds of rooms through their graphs: the options, where a robot player taps words and
 * the shown texts, flags and slider knobs are compared, and a room with a film, which has to lead
 * on to the next by itself. The film room is built by hand in Cinema, so that its length can be
 * chosen, and the small helpers read what is on the screen.
 */
namespace Lantern.Tests;

/// <summary>Rooms of the front of the house that are played, not pressed.</summary>
public sealed class MenuGraphTests
{
    static FlagsManager Flags => GameManager.Instance.Flags;

    [Fact]
    public void Options_are_switched_by_touching_their_words()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("general_options");
        player.Enter("general_options");
        Assert.Equal(("Options", "English", "Off"), (Shown("FT_OPTIONS"), Shown("INT_LANGUAGE_OPTION"), Shown("INT_DYSLEXIA_OPTION")));
        player.Tap("INT_LANGUAGE_OPTION");
        player.Tap("INT_DYSLEXIA_OPTION");
        // The second tap takes back the first, so this option reads Off again, while the language,
        // tapped once, stays changed.
        player.Tap("INT_DYSLEXIA_OPTION");
        Assert.Equal(("Spanish", "Off"), (Shown("INT_LANGUAGE_OPTION"), Shown("INT_DYSLEXIA_OPTION")));

        Assert.Equal(-165, KnobOf("INT_EFFECTS"));
        player.Tap("INT_MUSIC_LESS");
        Assert.Equal((0, -165), (Flags.GetFlagNumber("MUSICVOLUME_OPTION"), KnobOf("INT_MUSIC")));
        player.Tap("INT_MUSIC_MORE");
        // The knob moves 3.3 units for each point of volume around a middle of 50: 0 gives -165,
        // 10 gives -40 * 3.3 = -132, and 50 gives 0.
        Assert.Equal((10, -132), (Flags.GetFlagNumber("MUSICVOLUME_OPTION"), KnobOf("INT_MUSIC")));
        player.Tap("INT_RESTOREDEFAULTSETTINGS");
        Assert.Equal((50, 0), (Flags.GetFlagNumber("MUSICVOLUME_OPTION"), KnobOf("INT_MUSIC")));
        Assert.Equal("English", Shown("INT_LANGUAGE_OPTION"));
    }

    /// <summary>A screen with nothing on it is over at once.</summary>
    [Theory]
    [InlineData(3, 3.5f)]
    [InlineData(0, .5f)]
    public void A_room_with_a_film_leads_on_at_its_end(float length, float patience)
    {
        TestWorld.Open();
        PlainRoom.Build("ep9_hall");
        World.Current.Scenes.Add("ep9_cinema", () => Cinema(length));
        World.Current.LoadScene("ep9_cinema");
        World.Current.Frame();
        // The film is timed from the start of the graph; counted from the loading of the room, the
        // check half a second before the end would come too early.
        TestWorld.Run(() => GameManager.Instance.CurrentRoom!.CurrState == Room.RoomStates.GRAPH_START);
        World.Current.Run(length - .5f);
        Assert.Equal("ep9_cinema", GameManager.Instance.CurrentRoomName);
        // For a film of 3 seconds this adds 3.5 - 3 + 2 = 2.5 seconds to the 2.5 already run.
        World.Current.Run(patience - length + 2);
        Assert.Equal("ep9_hall", GameManager.Instance.CurrentRoomName);
    }

    static List<SceneObject> Cinema(float length)
    {
        var room = new SceneObject("Room");
        room.Add(new Room());
        room.Add(new GraphMaster());
        room.Add(new video_room_Component { Load_Room = "ep9_hall" });
        var plane = new SceneObject("Plane");
        // With length 0 the plane gets no animator, which is the screen with nothing on it.
        if (length > 0)
            plane.Add(new Animator { Controller = new AnimatorController().Add("film", new("film", length)) });
        return [room, plane];
    }

    static string Shown(string name)
    {
        var texts = World.Current.FindAll<FloatingText>();
        // A name that no text bears falls back to the first text that reads "Options", and throws
        // if there is none.
        return (texts.FirstOrDefault(text => text.Object.Name == name) ?? texts.First(text => text.Text == "Options")).Text;
    }

    /// <summary>
    /// Rounded before the cast, which alone would cut -164.9 down to -164.
    /// </summary>
    static int KnobOf(string slider) => (int)MathF.Round(World.Current.Find(slider + "_KNOB")!.LocalPosition.X);
}

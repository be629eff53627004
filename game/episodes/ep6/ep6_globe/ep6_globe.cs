using static Lantern.Art.Globes;

namespace Lantern.Rooms;

/// <summary>A close-up: the globe in the library, which opens to whoever sails the captain's course.</summary>
public sealed class ep6_globe : CloseUp
{
    const string Quarters = "NESW";

    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(760, 260, 1300, .95f);
        Wall(Cover.Paper);
        Hang(200, 1120, Bookcase(230, 440, 3)).Size(2.7f).Tone(.3f);
        Hang(1740, 1120, Bookcase(230, 440, 6)).Size(2.7f).Tone(.24f);
        Hang(960, 830, GlobePlinth());
        Hang(960, 364, Earth());

        for (var i = 0; i < Quarters.Length; i++)
        {
            var letter = Quarters[i..(i + 1)];
            var button = Button(705 + i * 170, 833, GlobeButton(letter), $"INT_GLOBE_{letter}");
            var looks = button.Pictures(2, pressed => GlobeButton(letter, pressed == 1));
            button.With(
                new Ep6GlobeButton
                {
                    ButtonIndex = i,
                    SpriteNormal = looks[0],
                    SpritePressed = looks[1],
                    CursorNormal = CursorPicture.Hand,
                    CursorClicked = CursorPicture.HandClicked,
                }
            );
        }

        Group("HELP", Hang(1620, 838, Items.Book(), "INT_GLOBE_HELP").Size(1.9f).Hidden().Hotspot(new ep6_globe_help_Component()));
        WayBack<ep6_library>();
        Runs(
            new ep6_room_globe_Component { SolvedSound = "SFX_GLOBE_SOLVED" },
            new Ep6GlobePuzzle { Solution = [.. "ENWNS".Select(letter => Quarters.IndexOf(letter))] }
        );
    }
}

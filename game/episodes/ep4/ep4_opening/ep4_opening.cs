namespace Lantern.Rooms;

/// <summary>The titles: a clock that never gets to three, under the maker's directions for its care.</summary>
public sealed class ep4_opening : TitlesRoom
{
    protected override void Build()
    {
        Backlight(960, 400, 900, .4f);
        Hang(960, 440, GreatDial());
        Caption("OPENING_1", 6, 16);
        Caption("OPENING_2", 20, 30);
        Caption("OPENING_3", 34, 44);
        Runs(
            new ep4_room_opening_Component
            {
                SkipFT = Hint(),
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = Sequence(),
            }
        );
    }
}

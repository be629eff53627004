namespace Lantern.Rooms;

public sealed class ep2_opening : TitlesRoom
{
    protected override void Build()
    {
        Backlight(960, 400, 900, .4f);
        Caption("OPENING_1", 6, 16);
        Caption("OPENING_2", 20, 30);
        Caption("OPENING_3", 34, 44);
        Runs(
            new ep2_room_opening_Component
            {
                SkipFT = Hint(),
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = Sequence(),
            }
        );
    }
}

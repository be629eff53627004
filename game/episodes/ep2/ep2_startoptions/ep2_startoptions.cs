namespace Lantern.Rooms;

public sealed class ep2_startoptions : RecapRoom
{
    protected override void Build()
    {
        Backlight(960, 400, 900, .2f);
        Labels(450);
        Runs(
            new ep2_previously_Component
            {
                FullImage1 = Page("Page1", Paper),
                FullImage2 = Page("Page2", Paper),
                FullImage3 = Page("Page3", Paper),
                cursor = CursorPicture.Normal,
            }
        );
    }

    void Paper() => Backlight(960, 400, 900, .4f);
}

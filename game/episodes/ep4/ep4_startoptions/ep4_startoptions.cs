namespace Lantern.Rooms;

/// <summary>The recap: the coffin, the town that is stuck, the mask and the telegram.</summary>
public sealed class ep4_startoptions : RecapRoom
{
    protected override void Build()
    {
        Backlight(960, 400, 900, .2f);
        Labels(450);
        Runs(
            new ep4_previously_Component
            {
                FullImage1 = Page("Page1", () => Show(Casket(open: true))),
                FullImage2 = Page("Page2", () => Show(Hamlet())),
                FullImage3 = Page("Page3", () => Show(Items.Mask().Sized(4))),
                cursor = CursorPicture.Normal,
            }
        );
    }

    void Show(Cut picture)
    {
        Backlight(960, 400, 900, .5f);
        Hang(960, 720, picture);
    }
}

/*
 * Builds three portrait pages and hands them, in order, to the recap graph as its full images.
 * Labels are laid after the pages.
 */
namespace Lantern.Rooms;

/// <summary>Three who went before, each in a pool of light. Nothing leads here.</summary>
public sealed class ep7_previously : RecapRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        var (first, second, third) = (Likeness(1, People.Varaza), Likeness(2, People.Rizadavu), Likeness(3, People.Roro));
        Labels(480);
        Runs(
            new ep7_previously_Component
            {
                FullImage1 = first,
                FullImage2 = second,
                FullImage3 = third,
            }
        );
    }

    /// <summary>
    /// Numbers the page and paints it with its own mood instead of the room's black; only the
    /// figure differs from page to page.
    /// </summary>
    ObjectBuilder Likeness(int number, Figure who) => Page($"page{number}", () =>
        {
            Mood = Ep7FrameMoods.Slate;
            Backlight(960, 460, 700, .4f);
            Ray("900,0 1020,0 1260,820 660,820", .9f, .6f);
            DarkBelow(820);
            Paste(960, 820, who.Draw(Pose.Idle), .03f, 1.5f);
        });
}

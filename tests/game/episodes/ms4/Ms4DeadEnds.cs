/*
 * Checks two rules of the parlour "ms4_startoptions": each relative gives one line of the book at
 * most, and the inventory bar stays hidden after a goodbye or a thought. Both scripts start with
 * nothing in hand and read the outcome from flags, visible objects and the state of the bar.
 */
namespace Lantern.Tests;

public sealed class Ms4DeadEnds : DeadEndTests
{
    const string Parlour = "ms4_startoptions";

    protected override DeadEnd[] Table =>
        [
            new("Nobody gives two lines, and the father may give the third", Parlour, "", OneLineEach),
            new("No goodbye and no thought brings the bar back", Parlour, "", StaysWithoutBar),
        ];

    static void OneLineEach(Robot player)
    {
        foreach (var relative in new[] { "ACT_COUSIN", "ACT_AUNT" })
        {
            player.Tap(relative);
            player.Say("how the book goes");
            // Once the line is given, the same relative answers under a name ending in 2, and this
            // tap must not add another line.
            player.Tap(relative + "2");
        }
        player.AwaitControl();
        Assert.False(player.Sees("ACT_NOTARY2"));

        player.Tap("INT_ZAVAVIRS_FATHER");
        player.Tap("INT_ZAVAVIRS_FATHER2");
        player.AwaitControl();
        // One line each from cousin, aunt and father makes 3; a repeat that counted would make it
        // 4 or more.
        Assert.Equal(3, GameManager.Instance.Flags.GetFlagNumber("MS4_BOOK_LINES_READ"));
        Assert.True(player.Sees("ACT_NOTARY2") && player.Shows("notaryLeft") && !player.Shows("notaryRight"));
    }

    static void StaysWithoutBar(Robot player)
    {
        player.Tap("ACT_AUNT");
        player.Say("be quiet");
        player.AwaitControl();
        Assert.Equal(UIManager.InventoryStates.Hidden, GameManager.Instance.GameUI.State);

        player.Tap("INT_CLOCK");
        player.AwaitControl();
        Assert.Equal(UIManager.InventoryStates.Hidden, GameManager.Instance.GameUI.State);
    }
}

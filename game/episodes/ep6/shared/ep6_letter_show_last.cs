/*
 * Turns the clue number kept as text in UNLOCKED_CLUE into a page name and shows that page. In
 * does not await Show, so Out does not wait for the page to end. Finish follows ShowLastPage, and
 * is not raised for values outside 1 to 6.
 */
namespace Lantern.Graphs;

/// <summary>Shows the letter's newest page, and leaves it on the screen.</summary>
public sealed class ep6_letter_show_last : Graph
{
    public event GraphEventHandler? Out;
    public event GraphEventHandler? Finish;

    public void In()
    {
        _ = Show();
        Raise(Out);
    }

    async Chain Show()
    {
        // An odd clue starts a page and the next even one completes it, so "4" shows CLUE3_CLUE4.
        var page = FlagStringGet("UNLOCKED_CLUE") switch
        {
            "1" => "CLUE1",
            "2" => "CLUE1_CLUE2",
            "3" => "CLUE3",
            "4" => "CLUE3_CLUE4",
            "5" => "CLUE5",
            "6" => "CLUE5_CLUE6",
            _ => "",
        };
        if (page == "")
            return;
        await ShowLastPage(page, PaperSound.None);
        Raise(Finish);
    }
}

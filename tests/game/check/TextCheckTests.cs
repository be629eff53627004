namespace Lantern.Tests;

public sealed class TextCheckTests
{
    [Fact]
    public void The_words_of_the_game_are_complete() => Assert.Empty(TextCheck.Complaints(AllRooms.Make()));

    [Fact]
    public void Names_that_are_worked_out_count_for_all_that_they_can_be() => Assert.Empty(Check(""));

    [Theory]
    [InlineData("shows SAY, which nobody wrote")]
    [InlineData("shows NO_PAGE_*, which nobody wrote")]
    [InlineData("shows CC_NOTHING, which nobody wrote")]
    [InlineData("holds the conversation DLG_SILENCE, which nobody wrote")]
    [InlineData("asks for NO_COUNT, which nobody sets")]
    public void A_planted_mistake_is_found(string complaint) => Assert.Contains(Check("needs GFX_NOWHERE here"), found => found.Contains(complaint));

    static IReadOnlyList<string> Check(string mistake)
    {
        var book = TextDatabase.Read([
            ("ep9/ep9_parlour/parlour.texts", "SEATS_1: One.\nSEATS_2: Two."),
            ("ui/lens.texts", "INV_LENS: Lens\nLENS_DESC: Round."),
        ]);
        return TextCheck.Complaints([new ep9_parlour(mistake).Make()], book);
    }
}
